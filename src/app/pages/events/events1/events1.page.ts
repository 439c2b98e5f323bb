import { Component, computed, inject, input, type OnDestroy } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays } from 'date-fns';
import { chevronUp } from 'ionicons/icons';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import { EventsService } from '../../../services/api/events.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { dateLocale } from '../../../services/utils/format/date-locale';
import { dateText } from '../../../services/utils/format/days';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { CategoryFilter } from '../core/category-filter';
import { injectEventQuery } from '../core/event-query';
import { highlightOf, readEvents, sortByDate, weekOf } from '../core/hotel-event';
import { WeekEvents } from '../core/week-events';
import { EventsHeaderComponent } from '../shared/events-header.component';
import { EventCardComponent } from './event-card.component';

const DAY_TITLES: Readonly<Record<number, string>> = { 1: 'Events.Today', 2: 'Events.Tomorrow' };

/** What's on: a card for each day of the week below the major event, or all events of one day. */
@Component({
  selector: 'app-events1',
  imports: [
    EventCardComponent,
    EventsHeaderComponent,
    FailureNoteComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    LoadStateComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './events1.page.html',
  styleUrl: '../shared/list.css',
})
export class Events1Page implements OnDestroy {
  /** The page-tree node whose categories are listed. */
  readonly id = input<string>();
  /** The number of the day to list, "1" being today; without it, the week. */
  readonly day = input<string>();

  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly cache = inject(EventsService);
  private readonly screens = inject(ScreenService);
  private readonly tree = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });

  private readonly query = injectEventQuery(this.id);
  protected readonly events = new WeekEvents(this.query, true);
  private readonly dayEvents = computed(() => sortByDate(readEvents(this.events.days()?.[Number(this.day())])));
  protected readonly filter = new CategoryFilter(this.dayEvents);

  protected readonly majorEvent = computed(() => (this.day() ? undefined : highlightOf(sortByDate(this.events.majorEvents()))));
  protected readonly cards = computed(() => {
    const day = this.day();
    if (day) return this.filter.filterByCategory().map((event, i) => ({ day, event, hasMore: false, isWide: i === 0 }));
    return weekOf(this.events.days()).map((card) => ({ ...card, isWide: card.day === '1' }));
  });

  /** A day after tomorrow is titled with its date; the other titles are translation keys. */
  protected readonly date = computed(() => {
    const [number, today, locale] = [Number(this.day()), this.query()?.today, dateLocale()];
    // "1. Januar" and "1er janvier", but "1 January".
    const pattern = ['de', 'fr'].includes(locale.code) ? 'do MMMM' : 'd MMMM';
    return today && number > 2 ? dateText(addDays(`${today}T12:00`, number - 1), pattern, locale) : '';
  });
  protected readonly titleKey = computed(() => DAY_TITLES[Number(this.day())] ?? 'WhatsOn');
  protected readonly calendarVisible = computed(() => !!this.tree()?.globals.calendarVisible);
  protected readonly chevronUp = chevronUp;
  protected readonly dateText = dateText;

  ionViewWillEnter(): void {
    this.analytics.setScreenName(ScreenName.Events_List);
  }

  /** The next visit to the week fetches it afresh. */
  ngOnDestroy(): void {
    if (!this.day()) this.cache.dispose();
  }

  protected goToCalendar(): void {
    void this.screens.open('/tabs/home/calendar');
  }
}
