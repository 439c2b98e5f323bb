import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { addDays, parseISO } from 'date-fns';
import { of } from 'rxjs';
import type { UserInfo } from '../../../models/login';
import { ReservationsService } from '../../../services/api/reservations.service';
import { UserService } from '../../../services/api/user.service';
import { reloadOnBookingChange } from '../../../services/data/booking-changes.service';
import { dayText, dayWithin, defaultDay } from '../../../services/utils/format/days';
import { injectToday } from '../../../services/utils/view/clock';
import { LoadStateComponent } from '../../page/load-state/load-state.component';
import { SkeletonComponent } from '../../page/skeleton/skeleton.component';
import { CalendarBarMenuComponent } from '../calendar-bar-menu/calendar-bar-menu.component';
import { HistoryListComponent } from '../history-list/history-list.component';

type Days = readonly [first: string, last: string];

/** The guest's reservations, one day at a time, under a bar of the stay's days. The day is the `date` query parameter. */
@Component({
  selector: 'app-itinerary',
  imports: [CalendarBarMenuComponent, HistoryListComponent, LoadStateComponent, SkeletonComponent],
  template: `
    @if (days(); as days) {
      <app-calendar-bar-menu [startDate]="days[0]" [endDate]="days[1]" [defaultDate]="date()" [key]="key()" />
    }
    <app-load-state ofGuest [resource]="events" [emptyText]="emptyText()" [emptyHint]="emptyHint()">
      @if (events.hasValue()) {
        <app-history-list [data]="events.value()" />
      }
      <app-skeleton slot="loading" [count]="2" />
    </app-load-state>
  `,
  styles: `
    :host {
      --placeholder-height: 0;
      --tile-height: 140px;

      display: block;
    }

    app-history-list,
    app-skeleton {
      margin: var(--app-gap) var(--app-side);
    }

    app-history-list {
      max-height: 82vh;
    }
  `,
})
export class ItineraryComponent {
  /** The kinds of reservations to list; all if empty. */
  readonly entityType = input<readonly string[]>([]);
  /** Offers today and the seven days after it instead of the stay. */
  readonly nextWeek = input(false);
  /** Requests the back end's test reservations. */
  readonly demo = input(false);
  /** Prefix of the day buttons' ids. */
  readonly key = input('');
  /** Translated texts for a day without reservations. */
  readonly emptyText = input<string>();
  readonly emptyHint = input<string>();

  private readonly reservations = inject(ReservationsService);
  private readonly guest = toSignal(inject(UserService).userInfo, { requireSync: true });
  private readonly today = injectToday();
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  /** A login that loses its stay dates keeps the days on screen; a logout doesn't. */
  private readonly stay = linkedSignal<UserInfo | null, Days | undefined>({
    source: this.guest,
    computation: (guest, last) => (guest?.checkin && guest.checkout ? [guest.checkin, guest.checkout] : guest ? last?.value : undefined),
  });
  protected readonly days = computed((): Days | undefined =>
    this.nextWeek() ? [this.today(), dayText(addDays(parseISO(this.today()), 7))] : this.stay(),
  );
  protected readonly date = computed(() => {
    const days = this.days();
    // The URL may still name a day of the stay before.
    return days && (dayWithin(this.query()?.get('date'), ...days) ?? defaultDay(...days, parseISO(this.today())));
  });

  protected readonly events = rxResource({
    params: () => ({ guest: this.guest(), date: this.date(), entityType: this.entityType(), demo: this.demo() }),
    stream: ({ params: { guest, date, entityType, demo } }) =>
      guest && date
        ? this.reservations.fetchHistory({ entityType, type: 'ITINERARY', date, resId: guest.reservationId, demo: demo ? '1' : '0' })
        : of([]),
  });

  constructor() {
    reloadOnBookingChange(this.events);
  }
}
