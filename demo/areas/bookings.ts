/*
 * Shows the guest's bookings in two forms, as itinerary entries for one day and as a list of
 * requests with their status, and lets the guest cancel a booking or answer a proposed new time.
 * Two pure mappers turn a Booking into the client's records, and the handlers select, sort and
 * change the bookings held in the session. A change of status or time is made on the booking
 * object itself, so later lists show it.
 */
import { addHours, lightFormat } from 'date-fns';
import type { GuestRequestRecord } from '../../src/app/models/my-bookings/guest-request-record.ts';
import type { ReservationEvent, ReservationEventsRequest } from '../../src/app/models/reservation-event.ts';
import type { CancelBookingReply, CancelBookingRequest } from '../../src/app/models/restaurants/didoraz-reservation.ts';
import type { ResultEnvelope, ResultOf } from '../../src/app/models/result-envelope.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import type { Booking } from '../booking.ts';
import { bookingsAt, bookingsOf, cancelBooking } from '../bookings.ts';
import { timestampAt } from '../clock.ts';
import { activeStay, dateOf, type Guest, guestOf } from '../guests.ts';
import { type Area, GUEST, guestsOnly, type ReplyOf } from './area.ts';
import { orderIdOf, providerLists } from './provider-lists.ts';
import { stayLists } from './stay-lists.ts';

/**
 * The date-fns pattern for times sent as text. lightFormat writes them in the server's local time
 * zone.
 */
const SECONDS = 'yyyy-MM-dd HH:mm:ss';

/**
 * Without an end the start serves for both timestamps. Without a guest the name, e-mail and room
 * fields are undefined, and JSON leaves them out.
 */
const itineraryEntry = (property: string, guest: Guest | undefined, booking: Booking): ReservationEvent => ({
  entityId: booking.id,
  entityType: booking.entity?.type,
  entityImage1: `/bucket/${property}/events/${booking.entity?.image}`,
  integrationType: booking.provider === 'iHost' ? 'ihost' : booking.provider,
  leistacc: orderIdOf(booking),
  title: booking.title,
  persons: booking.persons,
  startDate: lightFormat(booking.start, SECONDS),
  startDateTimestamp: timestampAt(property, booking.start),
  endDateTimestamp: timestampAt(property, booking.end ?? booking.start),
  reservationFirstName: guest?.name,
  reservationLastName: guest?.surname,
  reservationEmail: guest?.email,
  room: guest && activeStay(guest)?.room,
});

/**
 * Status codes in the request list. A confirmed booking that is over gets DONE in place of its 2.
 */
const REQUEST_STATUSES = { pending: '', proposed: 8, confirmed: 2, cancelled: 7 } as const;
const DONE = 1;

/**
 * A title "Massage" with the place "Spa" gives "Massage, Spa" and the faculty "(Spa)"; without a
 * place the title stays bare. A confirmed booking without an end never turns to DONE. The proposed
 * time is one hour after the start, 20:00 for a start at 19:00, and must agree with the shift in
 * the newtime handler.
 */
const requestEntry = ({ id, title, place, start, end, status, request }: Booking): GuestRequestRecord => ({
  id,
  class: request?.class ?? 'Reservation',
  title: place ? `${title}, ${place}` : title,
  titleOnly: title,
  faculty: place && `(${place})`,
  executedAt: lightFormat(start, SECONDS),
  status: status === 'confirmed' && end && end < new Date() ? DONE : REQUEST_STATUSES[status],
  statusName: status === 'proposed' ? `We can offer ${lightFormat(addHours(start, 1), 'HH:mm')} instead` : status,
  withContact: request?.class !== 'FacilityFoodService',
  withoutContactMessage: 'Please speak to your waiter about this order.',
});

/** The guest's itinerary and requests, with the external providers' lists and the room bookings. */
export const bookings: Area = (server) => {
  providerLists(server);
  stayLists(server);

  // Hono runs handlers in the order of registration, so the guard has to come before the requests
  // routes below. It doesn't cover the cancel, newtime and show routes, whose paths lie elsewhere.
  server.use(`${GUEST}/requests/*`, guestsOnly);
  server.post(`${GUEST}/requests/consolidated`, async (c) => {
    const session = c.get('session');
    const { date, entityType = [] } = await c.req.json<ReservationEventsRequest>();
    // The first filter compares calendar days as text. The second drops bookings without an entity
    // even when no type is asked for; an empty entityType admits every type.
    const dayBookings = bookingsOf(session)
      .filter(({ status, start }) => status !== 'cancelled' && dateOf(start) === date)
      .filter(({ entity }) => entity && (!entityType.length || entityType.includes(entity.type)))
      .sort((a, b) => a.start.getTime() - b.start.getTime());
    return c.json(dayBookings.map((booking) => itineraryEntry(c.req.param('property'), guestOf(session), booking)));
  });
  server.post(`${GUEST}/consolidation/booking/cancel`, async (c) => {
    const { bookingId, integrationType } = await c.req.json<CancelBookingRequest>();
    // Any integration type other than 'ihost' is looked up among the golf bookings.
    const isCancelled = cancelBooking(c.get('session'), integrationType === 'ihost' ? 'iHost' : 'golfClubManager', bookingId);
    return c.json({ messageId: isCancelled ? 'SUCCESS_CANCEL_BOOKING' : 'ERROR_BOOKING_NOT_FOUND' } satisfies CancelBookingReply);
  });

  server.get(`${GUEST}/requests/all/:language`, (c) => {
    const requests = bookingsAt(c.get('session'), 'property').sort((a, b) => b.start.getTime() - a.start.getTime());
    return c.json({ result: requests.map(requestEntry) } satisfies ResultOf<GuestRequestRecord[]>);
  });
  server.get(`${GUEST}/roomreservations/:id/newtime/:answer`, (c) => {
    const request = bookingsAt(c.get('session'), 'property').find(({ id }) => id === Number(c.req.param('id')));
    // Covers an unknown id as well as an offer already answered, so an answer counts once.
    if (request?.status !== 'proposed') return c.json({ result: { nor: '0', msg: 'This offer has ended.' } } satisfies ResultEnvelope);
    const isAccepted = c.req.param('answer') === 'yes';
    request.status = isAccepted ? 'confirmed' : 'cancelled';
    if (isAccepted) {
      // Start and end move together to keep the length: 19:00 to 21:00 becomes 20:00 to 22:00. A
      // missing end stays missing.
      request.start = addHours(request.start, 1);
      request.end &&= addHours(request.end, 1);
    }
    const msg = isAccepted ? 'Thank you. We will see you at the new time.' : 'We have cancelled your request.';
    return c.json({ result: { nor: '1', msg } } satisfies ResultEnvelope);
  });
  for (const service of ['roomservice', 'facilityfoodservice']) {
    server.get(`${GUEST}/${service}/:id/show`, (c) => {
      const { request } = bookingsOf(c.get('session')).find(({ id }) => id === Number(c.req.param('id'))) ?? {};
      // The id alone isn't enough: the booking's request class must match the service in the path.
      // Otherwise order is undefined and the reply is an empty object.
      const order = request?.class.toLowerCase() === service ? request.order : undefined;
      return c.json({ order } satisfies ReplyOf<GuestRecords['viewRoomServiceOrder']>);
    });
  }
};
