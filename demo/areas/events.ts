/*
 * Turns a weekly programme and a list of major events into event records on real dates, counted
 * from today or from the day asked for. The records are built by eventOf. The seven-day list, the
 * major events and the calendar reach it through listerFor, which also filters by category and
 * hotel; the single event and the itinerary's choices call it directly. The calendar and the
 * single event then pass through respelled.
 */
import { addDays, format, getUnixTime, lightFormat, parseISO, setHours, startOfToday } from 'date-fns';
import type { Context } from 'hono';
import type { EventCategory, EventRecord, EventsByDay } from '../../src/app/models/event-record.ts';
import type { ReservationEvent } from '../../src/app/models/reservation-event.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import { timestampAt } from '../clock.ts';
import { lettered, namesInPictures } from '../resort/home.ts';
import { type Entry, EVENT_CATEGORIES, major, PLACES, weekly } from '../resort/programme.ts';
import { setOf } from '../resort/sets.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST } from './area.ts';

const SECONDS = 'yyyy-MM-dd HH:mm:ss';
const CALENDAR_DAYS = 60;

const fromToday = (days: number): Date => addDays(startOfToday(), days);
/**
 * An entry without days runs daily, because the optional chain gives undefined and falls back to
 * true. Weekdays count from Sunday as 0.
 */
const entriesOn = (day: Date) => weekly.filter(({ days }) => days?.includes(day.getDay()) ?? true);
const hasAreas = (property: string): boolean => !!setOf(property).global.eventFilterObject;

/** An entry on a day, as the lists by day give it. Its id stays the same from day to day. */
const eventOf = (property: string, hotelId: number, entry: Entry, day: Date) => {
  const { id, title, place, description, price, rsvp, bookinglinks, buttonlinks } = entry;
  // setHours keeps the minutes of the day it gets, so callers should pass midnight. An end hour of
  // 24 becomes 00:00 of the next day.
  const [start, end] = [setHours(day, entry.hours[0]), setHours(day, entry.hours[1])];
  const { lat, lon, area } = PLACES[place];
  // With areas, hotel_id names the area of the event's place; otherwise it repeats the id asked
  // for, so that the hotel filter in listerFor lets the event through.
  return {
    ...{ id, title, place, description, price, rsvp, bookinglinks, buttonlinks, lat, lon },
    hotel_id: hasAreas(property) ? area : hotelId,
    categoryName: EVENT_CATEGORIES[entry.category],
    totd: !!entry.featured?.includes(day.getDay()),
    image: `/bucket/${property}/events/${entry.image}`,
    date: lightFormat(start, SECONDS),
    enddate: lightFormat(end, SECONDS),
    dateTimestamp: getUnixTime(start),
    enddateTimestamp: getUnixTime(end),
  } satisfies EventRecord;
};

/** A home menu that shows no names needs them on its pictures. The event lists, which print them, differ from it only in the referrer. */
const needsLettering = (c: Context<Demo>): boolean =>
  namesInPictures(setOf(c.req.param('property') ?? '')) && !/\/events[12]/.test(c.req.header('referer') ?? '');

/** The calendar and a single event spell three members differently. */
const respelled = ({ enddate, bookinglinks, buttonlinks, ...event }: EventRecord): EventRecord => ({
  ...event,
  endDate: enddate,
  bookingLinks: bookinglinks,
  buttonLinks: buttonlinks,
});

/** Makes events of those entries that a list request asks for: of its categories, and of its hotel where a resort has several. */
const listerFor = (c: Context<Demo>, isForAll: boolean) => {
  // A missing or unreadable id becomes NaN, which equals no area, so the list isn't narrowed by
  // hotel.
  const [property = '', hotelId] = [c.req.param('property'), parseInt(c.req.param('id') ?? '')];
  // Residences without events of their own show the resort's.
  const allHotels = isForAll || !Object.values(PLACES).some(({ area }) => area === hotelId);
  // "3,5" becomes [3, 5]; without the query, no category is filtered out.
  const categories = c.req.query('categories')?.split(',').map(Number);
  // The hotel filter has to follow eventOf, since hotel_id is only worked out there.
  return (entries: readonly Entry[], day: Date) =>
    entries
      .filter(({ category }) => categories?.includes(category) ?? true)
      .map((entry) => eventOf(property, hotelId, entry, day))
      .filter(({ hotel_id }) => allHotels || hotel_id === hotelId);
};

/** The property's programme. */
export const events: Area = (server) => {
  server.post(`${GUEST}/public/event/sevendays/list/:id/:language`, async (c) => {
    const list = listerFor(c, (await c.req.json<{ allHotels: boolean }>()).allHotels);
    // The lettered picture is set on a copy, as the programme's entries are shared between
    // requests, and before eventOf puts the folder in front of the name.
    const eventsOn = (day: Date) =>
      list(
        entriesOn(day).map((entry) => (needsLettering(c) ? { ...entry, image: lettered(entry.image, entry.title) } : entry)),
        day,
      );
    // Keys run from 1 for today to 7 for six days on.
    const days = Array.from({ length: 7 }, (_, i) => [i + 1, eventsOn(fromToday(i))] as const);
    return c.json({ result: Object.fromEntries(days) } satisfies ResultOf<EventsByDay>);
  });

  server.post(`${GUEST}/public/event/futureevents/list/:id/:language`, (c) => {
    const coming = major.flatMap((entry) => listerFor(c, false)([entry], fromToday(entry.inDays)));
    // The timestamp is in seconds, and format takes milliseconds.
    const result = coming.map((event) => ({
      ...event,
      majorEventImage: event.image,
      description: `<p><strong>${format(event.dateTimestamp * 1000, 'EEEE d MMMM')}</strong></p><p>${event.description}</p>`,
    }));
    return c.json({ result } satisfies ResultOf<EventRecord[]>);
  });

  server.get(`${GUEST}/public/eventcategory/all/list/:id/:language`, (c) => {
    const list = listerFor(c, true);
    const all = Array.from({ length: CALENDAR_DAYS }, (_, i) =>
      list([...entriesOn(fromToday(i)), ...major.filter(({ inDays }) => inDays === i)], fromToday(i)),
    ).flat();
    // A category without events still gives a group with an empty list. Events are matched by
    // name, as eventOf keeps no category key.
    const result = Object.values(EVENT_CATEGORIES).map((name) => ({
      events: all.filter(({ categoryName }) => categoryName === name).map(respelled),
    }));
    return c.json({ result } satisfies ResultOf<EventCategory[]>);
  });

  server.post(`${GUEST}/public/event/getevent/:language`, async (c) => {
    const { id, date } = await c.req.json<{ id: string; date: string }>();
    const [property, day] = [c.req.param('property'), parseISO(date)];
    // An unreadable date has to stop here, since formatting it in eventOf would throw. Then, as
    // for an unknown id, result is undefined and drops out of the JSON.
    const entry = Number.isNaN(day.getTime()) ? undefined : [...weekly, ...major].find((candidate) => candidate.id === Number(id));
    const result = entry && {
      ...respelled(eventOf(property, 1, entry, day)),
      workingHoursDescription: `<p>${entry.hours.map((hour) => `${String(hour).padStart(2, '0')}:00`).join(' – ')}</p>`,
      entityTags: [
        { categoryName: 'Location', name: entry.place, imagePath: null, showImage: false },
        { categoryName: 'Facilities', name: 'For everyone', imagePath: `/bucket/${property}/icon/family.png`, showImage: true },
      ],
    };
    return c.json({ result } satisfies ResultOf<EventRecord | undefined>);
  });

  server.post(`${GUEST}/public/events/consolidated`, async (c) => {
    const { date, hotelId } = await c.req.json<{ date: string; hotelId: number }>();
    const [property, day] = [c.req.param('property'), parseISO(date)];
    // The working hours are cut from the formatted dates: "2030-05-01 19:00:00" gives "19:00".
    // Event timestamps are in seconds and are multiplied up to milliseconds for timestampAt.
    return c.json(
      entriesOn(day)
        .map((entry) => eventOf(property, hotelId, entry, day))
        .map(({ id, title, place, image, date: startDate, enddate, dateTimestamp, enddateTimestamp }): ReservationEvent => ({
          ...{ title, place, image, startDate },
          entityId: id,
          entityType: 'EVENTS',
          workingHoursDescription: `${startDate.slice(11, 16)} – ${enddate.slice(11, 16)}`,
          startDateTimestamp: timestampAt(property, dateTimestamp * 1000),
          endDateTimestamp: timestampAt(property, enddateTimestamp * 1000),
        })),
    );
  });
};
