/*
 * Lists a guest's room reservations and changes which are connected and which is active. Every
 * route reads the guest from the session; changes go through one helper that puts a new guest
 * object in place of the old. Reservations are stored without the property's hotel name and noon
 * timestamps, which are added while listing. Ids leave for the app with a "PMS" prefix in the full
 * list and are matched in that form when one is activated.
 */
import type { ConnectBookingReply, ConnectBookingRequest } from '../../src/app/models/connect-booking.request.ts';
import type { ReservationSegment, RoomReservations } from '../../src/app/models/my-bookings/room-reservation.ts';
import type { ConnectBookingService } from '../../src/app/services/api/connect-booking.service.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import type { HotelGroupService } from '../../src/app/services/api/hotel-group.service.ts';
import { activeStay, type Guest, guestOf, guestsOf, type Reservation, unconnectedBooking } from '../guests.ts';
import { brand } from '../pictures/brand.ts';
import { setOf } from '../resort/sets.ts';
import type { Session } from '../session.ts';
import { type Area, GUEST, guestsOnly, type ReplyOf } from './area.ts';
import { groupPropertyName } from './group.ts';

/** The hotels of a property or a group. The seed reservations are at the first. */
const hotelsOf = (property: string) => {
  const { hasLandingPage, checkInMapHotelName = {} } = setOf(property).global;
  // A landing page means a group, whose ids 1 to 9 are asked for their names. For a single
  // property the names are the keys of its check-in map.
  const names = hasLandingPage ? Array.from({ length: 9 }, (_, i) => groupPropertyName(property, i + 1)) : Object.keys(checkInMapHotelName);
  // Ids are given before the nameless entries drop out: if a group has no name for 2, its third
  // hotel still has id 3.
  const hotels = names.flatMap((name, i) => (name ? [{ id: i + 1, name }] : []));
  // A property with neither source still has one hotel, so the first entry, which other code here
  // relies on, exists.
  return hotels.length ? hotels : [{ id: 1, name: brand(property).name.join(' ') }];
};

/** Noon UTC, so that the day is the same in UTC, at the property and on the phone. */
const noonOf = (day: string): number => Date.parse(`${day}T12:00:00Z`) / 1000;

/**
 * The spread comes first so that the noon timestamps replace the stored ones. Reservations under
 * any other hotel name keep it.
 */
const listed = (property: string, reservation: Reservation) => ({
  ...reservation,
  hotelName: reservation.hotelName === 'Calverin Resort' ? hotelsOf(property)[0]?.name : reservation.hotelName,
  checkInDateTimestamp: noonOf(reservation.checkInDate),
  checkOutDateTimestamp: noonOf(reservation.checkOutDate),
});

/**
 * Listing and activating both use this, so the two forms of the id cannot drift apart.
 */
const pmsIdOf = ({ reservationId }: Reservation): string => `PMS${reservationId}`;

/**
 * Uses the stored timestamps, in seconds, hence the division by 1000. Any segment other than
 * "past" and "upcoming" means the current stays, with both ends included, so a reservation falls
 * into exactly one of the three as long as its checkout is not before its check-in.
 */
const inSegment = (segment: string, { checkInDateTimestamp, checkOutDateTimestamp }: Reservation): boolean => {
  const now = Date.now() / 1000;
  if (segment === 'past') return checkOutDateTimestamp < now;
  return segment === 'upcoming' ? checkInDateTimestamp > now : checkInDateTimestamp <= now && now <= checkOutDateTimestamp;
};

/**
 * The guest is found by identity, so it has to be the very object in the session's list and not a
 * copy. The caller's own reference still shows the old values afterwards.
 */
const update = (session: Session, guest: Guest, changes: Partial<Guest>): void => {
  const guests = guestsOf(session);
  guests[guests.indexOf(guest)] = { ...guest, ...changes };
};

/** The guest's room bookings: listing, connecting, activating and unlinking them. */
export const stayLists: Area = (server) => {
  // Hono runs handlers in the order they are registered, so these two guards must stay above the
  // routes they protect.
  server.use(`${GUEST}/customer/activereservations/*`, guestsOnly);
  server.use(`${GUEST}/public/customer/allreservations`, guestsOnly);
  server.get(`${GUEST}/customer/activereservations/:segment`, (c) => {
    const { property, segment } = c.req.param();
    const reservations = guestOf(c.get('session'))?.reservations.filter((reservation) => inSegment(segment, reservation)) ?? [];
    // The segment from the route is also the key of the reply: "past" answers with { past: [...]
    // }.
    return c.json({
      [segment]: reservations.map((reservation) => listed(property, reservation)),
    } satisfies RoomReservations<ReservationSegment>);
  });
  server.post(`${GUEST}/public/customer/allreservations`, async (c) => {
    const { ignorePast } = await c.req.json<ConnectBookingRequest>();
    const guest = guestOf(c.get('session'));
    // The active stay is recognised by identity, which is why the original reservation is compared
    // and not the listed copy.
    const data = guest?.reservations
      .filter((reservation) => !ignorePast || !inSegment('past', reservation))
      .map((reservation) => ({
        ...listed(c.req.param('property'), reservation),
        pmsReservationId: pmsIdOf(reservation),
        confirmationNo: reservation.confirmation,
        activeBooking: reservation === activeStay(guest),
      }));
    return c.json({ data: data ?? [] } satisfies ReplyOf<ConnectBookingService['getAllReservations']>);
  });
  server.get(`${GUEST}/customer/getbookinginfo/:id`, (c) => {
    const guest = guestOf(c.get('session'));
    return c.json({ data: { reservationSurname: guest?.surname } } satisfies ReplyOf<GuestRecords['getBookingInfo']>);
  });

  // Id 0 stands before the real hotels, whose ids start at 1.
  server.get(`${GUEST}/hotels`, (c) =>
    c.json({ result: [{ id: 0, name: 'Generic' }, ...hotelsOf(c.req.param('property'))] } satisfies ReplyOf<
      HotelGroupService['fetchHotels']
    >),
  );
  server.post(`${GUEST}/customer/connectbooking`, async (c) => {
    const { bookingNumber, lastName, hotelId, checkIn, checkOut } = await c.req.json<ConnectBookingRequest>();
    const guest = guestOf(c.get('session'));
    const { surname, reservation } = unconnectedBooking();
    // A booking number, when given, decides alone, after trimming and in upper case. Without one,
    // the hotel must be the property's first and both dates must equal the reservation's.
    const matches = bookingNumber
      ? bookingNumber.trim().toUpperCase() === reservation.confirmation
      : hotelId === hotelsOf(c.req.param('property'))[0]?.id &&
        checkIn === reservation.checkInDate &&
        checkOut === reservation.checkOutDate;
    // The surname is required either way, whatever its case. All failures share one message, so
    // the reply does not tell which detail was wrong.
    if (!guest || !matches || lastName?.trim().toLowerCase() !== surname.toLowerCase()) {
      return c.json({ messageDescription: 'ERROR_BOOKING_NOT_FOUND' } satisfies ConnectBookingReply);
    }
    // Removing the same reservation first means that connecting it twice leaves one entry, which
    // moves to the front.
    const others = guest.reservations.filter(({ reservationId }) => reservationId !== reservation.reservationId);
    update(c.get('session'), guest, { reservations: [reservation, ...others] });
    return c.json({ messageDescription: 'SUCCESS_BOOKING_FOUND' } satisfies ConnectBookingReply);
  });
  server.post(`${GUEST}/customer/setactivebooking`, async (c) => {
    const { reservationId } = await c.req.json<ConnectBookingRequest>();
    const guest = guestOf(c.get('session'));
    // The app sends the prefixed id: reservation 7 is matched as "PMS7", but its plain id is what
    // gets stored.
    const chosen = guest?.reservations.find((reservation) => pmsIdOf(reservation) === reservationId);
    if (guest && chosen) update(c.get('session'), guest, { activeReservationId: chosen.reservationId });
    return c.json({ success: !!chosen });
  });
  server.post(`${GUEST}/customer/unlinkbooking`, (c) => {
    const guest = guestOf(c.get('session'));
    // Only the active marker is cleared; the reservation stays in the guest's list.
    if (guest) update(c.get('session'), guest, { activeReservationId: null });
    return c.json({ success: !!guest });
  });
};
