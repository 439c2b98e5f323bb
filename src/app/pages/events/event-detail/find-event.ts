import type { EventsService } from '../../../services/api/events.service';
import { type HotelEvent, readEvents } from '../core/hotel-event';

type Cache = Pick<EventsService, 'allEvents' | 'majorEvents' | 'sevenDayEvents'>;

/** An event, with the title under which it enters the phone's calendar. */
export type FoundEvent = HotelEvent & { readonly calendarTitle?: string };

/** An event of the month calendar has no map and no contact button, lasts an hour in the phone's calendar, and shows no zero duration. */
const calendarEvents = ({ allEvents }: Cache): FoundEvent[] =>
  readEvents(allEvents.map(({ event }) => event)).map((event, i) => ({
    ...event,
    calendarTitle: allEvents[i]?.title,
    position: undefined,
    rsvp: false,
    end: null,
    endDate: event.endDate === event.date ? '' : event.endDate,
  }));

const eventsIn = (cache: Cache, type: string, day: string): FoundEvent[] => {
  if (type === 'sevenday') return readEvents(cache.sevenDayEvents?.result?.[day]);
  if (type === 'category') return readEvents(cache.majorEvents?.result);
  return type === 'all' ? calendarEvents(cache) : [];
};

/** Finds the event that a detail URL names among those that the lists have handed over. */
export const findEvent = (cache: Cache, type: string, day: string, id: string): FoundEvent | undefined =>
  eventsIn(cache, type, day).find((event) => event.id === id);
