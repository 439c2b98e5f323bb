import { computed, inject, type Signal } from '@angular/core';
import { type Observable, of, tap } from 'rxjs';
import { loadable } from '../../../components/page/load-state/loadable';
import type { ResultOf } from '../../../models/result-envelope';
import { EventsService } from '../../../services/api/events.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { type EventQuery, eventsResource, isSameQuery } from './event-query';
import { type HotelEvent, readEvents } from './hotel-event';

/** The query that each answer was fetched for: a cached answer serves no other. */
const queries = new WeakMap<object, EventQuery>();

/** The events of the next seven days and the coming major ones, for a list page. Create it in an injection context. */
export class WeekEvents {
  private readonly api = inject(EventsService);
  private readonly screens = inject(ScreenService);

  private readonly week;
  private readonly major;

  readonly days = computed(() => (this.week.hasValue() ? this.week.value().result : undefined));
  readonly majorEvents = computed(() => readEvents(this.major.hasValue() ? this.major.value().result : []));
  /** If the days have failed too, their failure stands for both. */
  readonly hasMajorFailed = computed(() => !!this.major.error() && !!this.days());
  readonly state = loadable({
    value: this.days,
    isLoading: () => this.week.isLoading(),
    error: () => this.week.error(),
    reload: () => this.retry(),
  });

  /** With `usesCache`, events that another list has fetched for the same query are shown without a request. */
  constructor(
    query: Signal<EventQuery | null>,
    private readonly usesCache: boolean,
  ) {
    const { api } = this;
    this.major = eventsResource(query, (asked) => this.answer(asked, api.majorEvents, api.getMajorEvents(asked.area)));
    this.week = eventsResource(query, (asked) =>
      this.answer(asked, api.sevenDayEvents, api.getSevenDaysEvents(asked.categories, asked.area)),
    );
    onReturn(() => this.retry());
  }

  /** Fetches again what has failed. */
  retry(): void {
    for (const resource of [this.major, this.week]) if (resource.error()) resource.reload();
  }

  openDay(day: string, nodeId?: string): void {
    this.handOver();
    void this.screens.open(['/tabs/home/events1', day], {}, { queryParams: { id: nodeId } });
  }

  openEvent(type: 'sevenday' | 'category', day: string, { id }: HotelEvent): void {
    this.handOver();
    void this.screens.open(['/tabs/home/event-detail', type, day, id]);
  }

  /** The next page reads the cache, which another list may have filled since this one was fetched. */
  private handOver(): void {
    if (this.week.hasValue()) this.api.setSevenDayEvents(this.week.value());
    if (this.major.hasValue()) this.api.setMajorEvents(this.major.value());
  }

  private answer<T extends ResultOf<object>>(query: EventQuery, cached: T | undefined, request: Observable<T>): Observable<T> {
    const isUsable = this.usesCache && cached && isSameQuery(queries.get(cached), query);
    if (isUsable && Object.values(cached.result).flat().length) return of(cached);
    return request.pipe(tap((answer) => queries.set(answer, query)));
  }
}
