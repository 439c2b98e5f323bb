import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { isSameDay, parseISO } from 'date-fns';
import { CalendarComponent } from '../../../components/fields/calendar/calendar.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { CalendarEventEntry, EventCategory } from '../../../models/event-record';
import { recordsOf } from '../../../models/records';
import { EventsService } from '../../../services/api/events.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { injectToday } from '../../../services/utils/view/clock';
import { eventsResource, injectEventQuery } from '../core/event-query';
import { type HotelEvent, readEvent, readEvents, sortByDate } from '../core/hotel-event';

/** An entry for each event that has a start, in the order of the reply. */
const entriesOf = (categories: readonly EventCategory[]): CalendarEventEntry[] =>
  recordsOf(categories)
    .flatMap(({ events }) => recordsOf(events))
    .flatMap((event) => {
      const { id, title, place, start } = readEvent(event);
      return start ? [{ id, title: `${title} - ${place}`, startTime: start, endTime: start, date: start, allDay: false, event }] : [];
    });

/** All coming events in a month grid, with those of the marked day below it. */
@Component({
  selector: 'app-events-calendar',
  imports: [CalendarComponent, IonContent, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './events-calendar.page.html',
  styleUrl: './events-calendar.page.css',
})
export class EventsCalendarPage {
  /** The page-tree node whose categories are listed. */
  readonly id = input<string>();

  private readonly api = inject(EventsService);
  private readonly screens = inject(ScreenService);

  protected readonly answer = eventsResource(injectEventQuery(this.id), ({ categories }) => this.api.getAllEvents(categories));
  protected readonly entries = computed(() => entriesOf(this.answer.hasValue() ? Object.values(this.answer.value().result) : []));
  private readonly today = injectToday();
  protected readonly currentDate = linkedSignal(() => parseISO(this.today()));
  protected readonly data = computed(() => ({ currentDate: this.currentDate(), events: this.entries() }));

  private readonly events = computed(() => readEvents(this.entries().map(({ event }) => event)));
  protected readonly dailyEvents = computed(() =>
    sortByDate(this.events().filter(({ start }) => start && isSameDay(start, this.currentDate()))),
  );

  protected goToDetails({ id }: HotelEvent): void {
    this.api.setAllEvents(this.entries());
    void this.screens.open(['/tabs/home/event-detail/all/1', id]);
  }
}
