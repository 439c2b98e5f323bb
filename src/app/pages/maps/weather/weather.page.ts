/*
 * Fetches the forecast and turns it into day rows for the template. The request waits for the page
 * tree, and its answer lands in a resource. From there computed signals derive the city name and
 * the rows, so a new answer updates both. The rows themselves are worked out by `fiveDays`, which
 * gets null as long as there is no answer.
 */
import { TitleCasePipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, switchMap, take } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import { textOf } from '../../../models/records';
import { WeatherService } from '../../../services/api/weather.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { dateLocale } from '../../../services/utils/format/date-locale';
import { dateText } from '../../../services/utils/format/days';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { injectToday } from '../../../services/utils/view/clock';
import { fiveDays, type WeatherDay } from './five-days';

/** The forecast for the property: today in detail, and the four following days. */
@Component({
  selector: 'app-weather',
  imports: [IonContent, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TitleCasePipe, TranslatePipe],
  templateUrl: './weather.page.html',
  styleUrl: './weather.page.css',
})
export class WeatherPage {
  protected readonly caption = injectUrlText('caption');

  private readonly trees = inject(ZelmarService);
  private readonly weather = inject(WeatherService);

  protected readonly secondaryDays = environment.hotelEnvironment.config.global.secondaryForecastDays;

  /**
   * The resource fetches again whenever the value of `params` changes.
   */
  protected readonly forecast = rxResource({
    params: injectToday(),
    // The request starts once the first non-empty configuration is there. Without `take(1)`, each
    // later configuration would cancel the running request and start another.
    stream: () =>
      this.trees.zelmarConfig.pipe(
        filter(Boolean),
        take(1),
        switchMap(() => this.weather.get()),
      ),
  });
  /**
   * `hasValue()` has to come first, because reading `value()` of a failed resource throws. Loading
   * and failure both give null here.
   */
  private readonly reply = computed(() => (this.forecast.hasValue() ? this.forecast.value() : null));
  protected readonly cityName = computed(() => textOf(this.reply()?.city?.name));
  /**
   * The clock is no signal, so the rows move on to a new time only when the reply changes.
   */
  protected readonly days = computed(() => fiveDays(this.reply(), new Date()));

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Weather);
  }

  /**
   * Only offset 1 gets the fixed word; any other offset gets the name of its weekday.
   */
  protected nameOf({ offset, date }: WeatherDay): string {
    return offset === 1 ? 'Tomorrow' : dateText(date, 'cccc', dateLocale());
  }
}
