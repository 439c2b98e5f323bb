import { afterRenderEffect, Component, computed, ElementRef, inject, viewChildren } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { parseISO } from 'date-fns';
import { tap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { BarMenuComponent } from '../../../components/stay/bar-menu/bar-menu.component';
import { CalendarBarMenuComponent } from '../../../components/stay/calendar-bar-menu/calendar-bar-menu.component';
import { FacilityTileComponent } from '../../../components/stay/facility-tile/facility-tile.component';
import { HistoryListComponent } from '../../../components/stay/history-list/history-list.component';
import { LocalStorage } from '../../../constants/local-storage';
import type { ReservationEvent } from '../../../models/reservation-event';
import { ReservationsService } from '../../../services/api/reservations.service';
import { UserService } from '../../../services/api/user.service';
import { reloadOnBookingChange } from '../../../services/data/booking-changes.service';
import { conditionHolds } from '../../../services/utils/account/stay-conditions';
import { onReturn } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { injectToday } from '../../../services/utils/view/clock';
import { scrollToNext } from '../../../services/utils/view/motion';
import { firstToCome, timeline } from './timeline';

const { global, homepage } = environment.hotelEnvironment.config;

/** The guest's timeline: bookings and the property's events. The view and the day are query parameters. */
@Component({
  selector: 'app-my-stay-main',
  imports: [BarMenuComponent, CalendarBarMenuComponent, FacilityTileComponent, HistoryListComponent, LoadStateComponent, SkeletonComponent],
  templateUrl: './my-stay-main.page.html',
  styleUrls: ['./my-stay-main.page.css', '../../../components/stay/next-line.css'],
})
export class MyStayMainPage {
  private readonly reservations = inject(ReservationsService);
  private readonly screens = inject(ScreenService);
  private readonly guest = toSignal(inject(UserService).userInfo, { requireSync: true });
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);
  private readonly today = injectToday();
  private readonly column = viewChildren<ElementRef<HTMLElement>>('event');

  protected readonly menu = homepage.myStayMenuItems;
  protected readonly hasStay = computed(() => conditionHolds('loggedInWithStayDates', this.guest()));
  /** The query is renewed by every page that opens above this one, but the list must load anew only for another choice. */
  private readonly type = computed(() => this.query()?.get('type'));
  private readonly date = computed(() => this.query()?.get('date'));
  protected readonly timeline = computed(() =>
    timeline(this.guest(), { type: this.type(), date: this.date() }, parseISO(this.today()), global.customWeek),
  );

  protected readonly events = rxResource({
    params: this.timeline,
    stream: ({ params: { view, request } }) => {
      const full = { ...request, hotelId: Number(storedHotel()), demo: '0' } as const;
      const events = view === 'ITINERARY' ? this.reservations.fetchHistory(full) : this.reservations.fetchWeek(full);
      return events.pipe(tap(() => sessionStorage.setItem(LocalStorage.secondLoaderPath, 'true')));
    },
  });
  protected readonly data = computed(() => (this.events.hasValue() ? this.events.value() : []));
  protected readonly separatorIndex = computed(() => firstToCome(this.data(), Date.now()));

  constructor() {
    reloadOnBookingChange(this.events);
    onReturn(() => this.events.error() && this.events.reload());
    afterRenderEffect(() => {
      if (!this.hasStay()) scrollToNext(this.column(), this.separatorIndex());
    });
  }

  protected goToNextPage({ entityId: id, startDate }: ReservationEvent): void {
    void this.screens.open('/tabs/home/event-final', {}, { queryParams: { id, date: startDate?.split(' ')[0] } });
  }
}
