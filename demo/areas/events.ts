import type { EventsByDay } from '../../src/app/models/event-record.ts';
import type { ReservationEvent } from '../../src/app/models/reservation-event.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import { timestampAt } from '../clock.ts';
import { dateOf } from '../guests.ts';
import { lettered, namesInPictures } from '../resort/home.ts';
import { setOf } from '../resort/sets.ts';
import { type Area, GUEST } from './area.ts';

interface Entry {
  readonly title: string;
  readonly place: string;
  readonly image: string;
  readonly description: string;
  /** Hours of the day. */
  readonly from: number;
  readonly to: number;
  /** Weekdays, with Sunday as 0; all by default. */
  readonly days?: readonly number[];
}

const entries: readonly Entry[] = [
  { title: 'Sunrise yoga', place: 'Pier', image: 'yoga-pier-sunrise.jpg', description: 'Mats and tea are there.', from: 7, to: 8 },
  {
    title: 'Bread with Eleni',
    place: 'The Olive Press',
    image: 'breakfast-table.jpg',
    description: 'Knead, wait, eat.',
    from: 10,
    to: 12,
    days: [1, 3, 5],
  },
  {
    title: 'Garden walk',
    place: 'Garden',
    image: 'garden-olive.jpg',
    description: 'Manos shows his 212 olive trees.',
    from: 10,
    to: 11,
    days: [2, 4],
  },
  {
    title: 'Rock-pool safari',
    place: 'Bay Beach',
    image: 'sea-rocks.jpg',
    description: 'For small explorers and their parents.',
    from: 11,
    to: 12,
    days: [0, 2, 4, 6],
  },
  { title: 'Sailing for beginners', place: 'Bay Beach', image: 'sailing-bay.jpg', description: 'You steer.', from: 15, to: 17 },
  {
    title: 'Wine and cheese',
    place: 'Salt Bar',
    image: 'bar-pier-sunset.jpg',
    description: 'Six glasses from the hills behind us.',
    from: 18,
    to: 19,
    days: [1, 4],
  },
  {
    title: 'Music under the pines',
    place: 'Garden',
    image: 'music-evening.jpg',
    description: 'Two guitars and a voice.',
    from: 21,
    to: 23,
  },
];

const DAY = 24 * 3600 * 1000;

const at = (day: Date, hour: number): number => new Date(day).setHours(hour, 0, 0, 0) / 1000;

/** The events of a day, with an id that stays the same from day to day. */
const eventsOf = (property: string, hotelId: number, day: Date) =>
  entries.flatMap(({ image, from, to, days, ...entry }, i) =>
    days && !days.includes(day.getDay())
      ? []
      : [
          {
            ...entry,
            id: 700 + i,
            hotel_id: hotelId,
            image: `/bucket/${property}/events/${namesInPictures(setOf(property)) ? lettered(image, entry.title) : image}`,
            date: `${dateOf(day)} ${String(from).padStart(2, '0')}:00:00`,
            enddate: `${dateOf(day)} ${String(to).padStart(2, '0')}:00:00`,
            dateTimestamp: at(day, from),
            enddateTimestamp: at(day, to),
          },
        ],
  );

const dayOf = (text: string): Date => new Date(`${text}T12:00:00`);

/** The property's programme. */
export const events: Area = (server) => {
  server.post(`${GUEST}/public/event/sevendays/list/:id/:language`, (c) => {
    const { property, id } = c.req.param();
    const days = Array.from({ length: 7 }, (_, i) => new Date(Date.now() + i * DAY));
    return c.json({
      result: Object.fromEntries(days.map((day, i) => [i + 1, eventsOf(property, parseInt(id), day)])),
    } satisfies ResultOf<EventsByDay>);
  });

  server.post(`${GUEST}/public/events/consolidated`, async (c) => {
    const { date, hotelId } = JSON.parse(await c.req.text()) as { date: string; hotelId: number };
    const property = c.req.param('property');
    const dayEvents = eventsOf(property, hotelId, dayOf(date));
    return c.json(
      dayEvents.map(({ id, date: startDate, dateTimestamp, enddateTimestamp, ...event }): ReservationEvent => ({
        ...event,
        entityId: id,
        entityType: 'EVENTS',
        workingHoursDescription: `${startDate.slice(11, 16)} – ${event.enddate.slice(11, 16)}`,
        startDate,
        startDateTimestamp: timestampAt(property, dateTimestamp * 1000),
        endDateTimestamp: timestampAt(property, enddateTimestamp * 1000),
      })),
    );
  });
};
