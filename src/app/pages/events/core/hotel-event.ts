import { formatDuration, intervalToDuration, type Locale } from 'date-fns';
import type { EventRecord, EventsByDay } from '../../../models/event-record';
import { positionOf } from '../../../models/position';
import { recordsOf, textOf } from '../../../models/records';
import { dateText, readMoment } from '../../../services/utils/format/days';

const fromSeconds = (seconds: unknown): Date | null => readMoment((Number(seconds) || NaN) * 1000);

/** Gives the events of all replies one form, in which no text and no list is missing. */
export const readEvent = (record: EventRecord) => {
  const date = textOf(record.date);
  const start = fromSeconds(record.dateTimestamp) ?? readMoment(date);
  return {
    id: textOf(record.id),
    hotelId: Number(record.hotel_id),
    title: textOf(record.title),
    place: textOf(record.place),
    categoryName: textOf(record.categoryName),
    isFeatured: !!record.totd,
    image: textOf(record.image),
    majorEventImage: textOf(record.majorEventImage),
    categoryImage: textOf(record.categoryImage),
    /** The start and the end on the property's clock, as text. */
    date,
    endDate: textOf(record.enddate ?? record.endDate),
    start,
    end: fromSeconds(record.enddateTimestamp),
    /** Such as "9:30 PM". */
    time: dateText(start, 'h:mm a'),
    price: textOf(record.price || ''),
    description: textOf(record.description),
    details: textOf(record.details),
    workingHoursDescription: textOf(record.workingHoursDescription),
    rsvp: !!record.rsvp,
    position: positionOf(record.lat, record.lon) && { latitude: record.lat, longitude: record.lon },
    entityTags: recordsOf(record.entityTags),
    bookingLinks: recordsOf(record.bookinglinks ?? record.bookingLinks),
    buttonLinks: recordsOf(record.buttonlinks ?? record.buttonLinks),
  };
};

export type HotelEvent = Readonly<ReturnType<typeof readEvent>>;

/** Reads a list. An event whose id is missing or already taken, as that of a weekly one is, gets its position added to it. */
export const readEvents = (records: readonly EventRecord[] | null | undefined): HotelEvent[] => {
  const taken = new Set(['']);
  return recordsOf(records).map((record, i) => {
    const event = readEvent(record);
    const id = taken.has(event.id) ? `${event.id}~${i}` : event.id;
    taken.add(id);
    return { ...event, id };
  });
};

/** Earliest first; events of the same time keep their order. */
export const sortByDate = (events: readonly HotelEvent[]): HotelEvent[] =>
  [...events].sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date));

/** The first featured event of a list, else its earliest. */
export const highlightOf = (events: readonly HotelEvent[]): HotelEvent | undefined =>
  events.find(({ isFeatured }) => isFeatured) ?? sortByDate(events)[0];

/** The days that have events, each with its number ("1" is today) and the event that stands for it. */
export const weekOf = (days: EventsByDay | undefined) =>
  Object.entries(days ?? {}).flatMap(([day, records]) => {
    const events = readEvents(records);
    const event = highlightOf(events);
    return event && Number(day) > 0 ? [{ day, event, hasMore: events.length > 1 }] : [];
  });

/** How long an event lasts, in words; empty if it has no end, or ends before it starts. */
export const durationOf = ({ date, endDate }: Pick<HotelEvent, 'date' | 'endDate'>, locale: Locale): string => {
  const [start, end] = [readMoment(date), readMoment(endDate)];
  if (!start || !end || end < start) return '';
  return (
    formatDuration(intervalToDuration({ start, end }), { locale, delimiter: ', ' }) ||
    formatDuration({ seconds: 0 }, { locale, zero: true })
  );
};
