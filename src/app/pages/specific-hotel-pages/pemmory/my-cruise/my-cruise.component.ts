/*
 * Shows the guest's itinerary as a numbered list. The card number leads to the myCruise request,
 * whose reply is a record with the stops as its values, and these become the lines of the list. A
 * failure is both reported through the outcomes and passed on to the resource that the load-state
 * element receives.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap, tap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../../models/analytics';
import { isRecord, textOf } from '../../../../models/records';
import { reasonOfRefusal } from '../../../../models/result-envelope';
import { PemmoryApiService } from '../../../../services/api/pemmory-api.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { Outcomes } from '../../shared/outcomes';
import { injectCardNumber } from '../card-number';

/** The itinerary of the guest's cruise. */
@Component({
  selector: 'app-my-cruise',
  imports: [IonContent, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="caption() || ('Pemmory.MyCruise.Title' | translate)" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="routes">
        @if (routes.hasValue()) {
          <ol tabindex="0">
            @for (route of routes.value(); track $index) {
              <li>{{ route }}</li>
            }
          </ol>
        }
        <app-skeleton slot="loading" shape="row" [count]="6" />
      </app-load-state>
    </ion-content>
  `,
  styleUrl: './my-cruise.component.css',
})
export class MyCruiseComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly cruise = inject(PemmoryApiService);
  private readonly cardNumber = injectCardNumber();
  private readonly outcomes = new Outcomes();

  /**
   * The keys are dropped and the values keep the record's own order, in which JavaScript puts
   * whole-number keys first, ascending: { "2": "Bergen", "1": "Oslo" } lists Oslo before Bergen.
   * Empty texts are filtered out, and a reply that is no record gives an empty list. tap stands
   * last, so it also hears a failure of the card number, and it lets the error through, so the
   * resource still ends in its error state.
   */
  protected readonly routes = rxResource({
    stream: () =>
      this.cardNumber.pipe(
        switchMap(this.cruise.myCruise),
        map((reply) => (isRecord(reply) ? Object.values(reply).map(textOf).filter(Boolean) : [])),
        tap({ error: (failure) => this.outcomes.error(reasonOfRefusal(failure)) }),
      ),
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.My_Cruise);
  }
}
