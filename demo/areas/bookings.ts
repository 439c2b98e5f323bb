import { getUnixTime, lightFormat } from 'date-fns';
import type { ReservationEvent, ReservationEventsRequest } from '../../src/app/models/reservation-event.ts';
import { type Booking, bookingsOf } from '../bookings.ts';
import { dateOf } from '../guests.ts';
import { type Area, GUEST } from './area.ts';

const itineraryEntry = (property: string, { title, persons, start, end = start, entity }: Booking): ReservationEvent => ({
  entityId: entity?.id,
  entityType: entity?.type,
  entityImage1: `/bucket/${property}/events/${entity?.image}`,
  title,
  persons,
  startDate: lightFormat(start, 'yyyy-MM-dd HH:mm:ss'),
  startDateTimestamp: getUnixTime(start),
  endDateTimestamp: getUnixTime(end),
});

/** The lists of the guest's bookings. */
export const bookings: Area = (server) => {
  server.post(`${GUEST}/requests/consolidated`, async (c) => {
    const { date } = await c.req.json<ReservationEventsRequest>();
    const dayBookings = bookingsOf(c.get('session'))
      .filter(({ entity, status, start }) => entity && status !== 'cancelled' && dateOf(start) === date)
      .sort((a, b) => a.start.getTime() - b.start.getTime());
    return c.json(dayBookings.map((booking) => itineraryEntry(c.req.param('property'), booking)));
  });
};
