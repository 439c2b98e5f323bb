import { inject, Service } from '@angular/core';
import { map, Observable } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { AppLanguage } from '../../configurations/model';
import type { CalendarEventEntry, EventCategory, EventRecord, EventsByDay } from '../../models/event-record';
import type { NumberOrText } from '../../models/number-or-text';
import { requireAnswer, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { SessionState } from '../utils/session/session-state.service';
import { storedHotel } from '../utils/session/stored-hotel';
import { HttpService } from './http.service';

export type SevenDays = ResultOf<EventsByDay>;
export type MajorEvents = ResultOf<readonly EventRecord[]>;
type Categories = ResultOf<readonly EventCategory[] | Readonly<Record<string, EventCategory>>>;

const inCategories = (url: string, categories?: string): string =>
  categories ? `${url}?categories=${encodeURIComponent(categories)}` : url;

/** Fetches the property's events, and holds those that the event screens share. */
@Service()
export class EventsService {
  private readonly http = inject(HttpService);

  allEvents: readonly CalendarEventEntry[] = [];
  sevenDayEvents?: SevenDays;
  majorEvents?: MajorEvents;

  constructor() {
    inject(SessionState).ofProperty(() => this.dispose());
  }

  getSevenDaysEvents(categories?: string, selectedHotelId?: NumberOrText | null): Observable<SevenDays> {
    const url = guestApi`public/event/sevendays/list/${selectedHotelId || storedHotel()}.json/${languageCode()}`;
    const allHotels = !!environment.hotelEnvironment.config.global.fetchEventsFromAllHotels && !selectedHotelId;
    return this.http.post<SevenDays>(inCategories(url, categories), { allHotels }).pipe(map(requireAnswer));
  }

  readonly getMajorEvents = (selectedHotelId?: NumberOrText | null) =>
    this.http.post<MajorEvents>(guestApi`public/event/futureevents/list/${selectedHotelId || storedHotel()}.json/${languageCode()}`, {});
  readonly getAllEvents = (categories?: string) =>
    this.http.get<Categories>(inCategories(guestApi`public/eventcategory/all/list/${storedHotel()}.json/${languageCode()}`, categories));
  readonly getEvent = (id: NumberOrText, date: string, locale: AppLanguage = 'en') =>
    this.http
      .post<ResultOf<EventRecord | null>>(guestApi`public/event/getevent/${languageCode(locale)}`, { id, date })
      .pipe(map(requireAnswer));

  setSevenDayEvents(events: SevenDays): void {
    this.sevenDayEvents = events;
  }

  setMajorEvents(events: MajorEvents): void {
    this.majorEvents = events;
  }

  setAllEvents(events: readonly CalendarEventEntry[]): void {
    this.allEvents = events;
  }

  dispose(): void {
    this.allEvents = [];
    this.sevenDayEvents = undefined;
    this.majorEvents = undefined;
  }
}
