import { Component, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronDown, search } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { daysBetween } from '../../../services/utils/format/days';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { CategoryFilter } from '../core/category-filter';
import { injectEventQuery } from '../core/event-query';
import { type HotelEvent, readEvents, sortByDate } from '../core/hotel-event';
import { WeekEvents } from '../core/week-events';
import { EventMenuPage } from '../event-menu/event-menu.page';
import { EventsHeaderComponent } from '../shared/events-header.component';
import { EventTileComponent } from './event-tile.component';

const { events, global } = environment.hotelEnvironment.config;

type Area = NonNullable<typeof global.eventFilterObject>[number];

const isElsewhere = ({ hotelId }: HotelEvent): number => Number(!!global.fetchEventsFromAllHotels && hotelId !== Number(storedHotel()));

/** The events of one of the next seven days, with filters by area and by category. */
@Component({
  selector: 'app-events2',
  imports: [
    EventMenuPage,
    EventsHeaderComponent,
    EventTileComponent,
    FailureNoteComponent,
    IonContent,
    IonFab,
    IonFabButton,
    IonIcon,
    LoadStateComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './events2.page.html',
  styleUrls: ['../shared/list.css', './events2.page.css'],
})
export class Events2Page {
  /** The page-tree node whose categories are listed. */
  readonly id = input<string>();
  protected readonly caption = injectUrlText('caption');
  /** The chosen day, and the position that its chip had then. */
  readonly date = input<string>();
  readonly index = input<string>();

  private readonly screens = inject(ScreenService);

  protected readonly areas = global.eventFilterObject;
  protected readonly selectedHotel = signal<Area | undefined>(undefined);
  protected readonly filtersOpened = signal(false);

  protected readonly query = injectEventQuery(this.id, () => this.selectedHotel()?.value ?? null);
  protected readonly events = new WeekEvents(this.query, false);
  protected readonly selectedIndex = computed(() => {
    const [date, index = ''] = [this.date(), this.index()];
    // The chips move on at midnight. Without a position, the day is another page's.
    const position = date && index ? String(daysBetween(this.query()?.today ?? new Date(), date)) : index;
    return /^[0-6]$/.test(position) ? Number(position) : 0;
  });
  protected readonly day = computed(() => String(this.selectedIndex() + 1));
  protected readonly selectedDayEvents = computed(() =>
    sortByDate(readEvents(this.events.days()?.[this.day()])).sort((a, b) => isElsewhere(a) - isElsewhere(b)),
  );
  protected readonly filter = new CategoryFilter(this.selectedDayEvents);

  protected readonly cssClassName = events?.eventsCssClass ?? '';
  protected readonly icons = { chevronDown, search };

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Events_List);
  }

  protected onSelectFilter(area: Area): void {
    this.selectedHotel.set(area);
    this.filtersOpened.set(false);
  }

  protected goToCalendar(): void {
    void this.screens.open('/tabs/home/calendar', {}, { queryParamsHandling: 'preserve' });
  }
}
