/*
 * Plays a booking engine's online check-in and a points lookup. Reservations are copied from a
 * constant into the session, and each check-in route finds its reservation through the same two
 * helpers, so a registration is written to that copy. Failures are told by the status code in the
 * body, not by the HTTP status.
 */
import { addDays } from 'date-fns';
import type { Context } from 'hono';
import type {
  BookwizeCheckInState,
  BookwizeReservation,
} from '../../src/app/pages/specific-hotel-pages/quellis/bookwize-fast-checkin.service.ts';
import { dateOf, guestOf } from '../guests.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST, SECOND } from './area.ts';

/** Ada Marlow's id at Quellis's booking engine. */
export const ENGINE_CUSTOMER = 88214;

/** `from` and `to` count the days from today. */
const RESERVATIONS = [
  { code: 'QL-5820', from: 40, to: 47, roomAllocation: [2, 1], persons: 3, registered: [] },
  { code: 'QL-4417', from: -2, to: 5, roomAllocation: [2], persons: 2, registered: [{ FirstName: 'Ada' }, { FirstName: 'Jonas' }] },
];

const PLAYER = { id: '770142', points: 1520 };

/**
 * The date is worked out at each call, so the reservations move along with the calendar: the one
 * from -2 to 5 is under way whatever the day.
 */
const day = (offset: number): string => dateOf(addDays(new Date(), offset));
const FAILED = { status: { code: 1 } };
const success = <T>(data: T) => ({ status: { code: 0 }, data });

const reservationsOf = (c: Context<Demo>) => {
  const session = c.get('session');
  // Both the signed-in guest and the customer id in the route have to match; otherwise the list is
  // empty and no code can be found.
  const isAda = guestOf(session)?.name === 'Ada' && c.req.param('customer') === String(ENGINE_CUSTOMER);
  // The clone matters because check-in assigns to `registered`: without it, one session's guests
  // would be written into the shared constant.
  return isAda ? session.of('engine reservations', () => structuredClone(RESERVATIONS)) : [];
};
const reservationOf = (c: Context<Demo>) => reservationsOf(c).find(({ code }) => code === c.req.param('code'));

/** The booking-engine check-in and casino points. */
export const specificHotelPages: Area = (server) => {
  server.get(`${SECOND}/getReservations/mozaik/:customer`, (c) =>
    c.json(
      success<BookwizeReservation[]>(reservationsOf(c).map(({ code, from, to }) => ({ code, checkin: day(from), checkout: day(to) }))),
    ),
  );
  server.get(`${SECOND}/getOnlineCheckIn/mozaik/:customer/:code`, (c) => {
    const found = reservationOf(c);
    if (!found) return c.json(FAILED);
    return c.json(
      success<BookwizeCheckInState>({ persons: found.persons, roomGuests: found.registered, roomAllocation: found.roomAllocation }),
    );
  });
  server.post(`${SECOND}/onlineCheckIn/mozaik/:customer/:code`, async (c) => {
    const found = reservationOf(c);
    // A reservation can be registered once. QL-4417 already lists two guests, so it is refused
    // from the start, while QL-5820 accepts its first registration.
    if (!found || found.registered.length) return c.json(FAILED);
    found.registered = await c.req.json();
    return c.json(success(null));
  });

  server.post(`${GUEST}/public/nexioapi/getplaypoints`, async (c) => {
    const { id } = await c.req.json<{ id?: string }>();
    // Spaces around the id are ignored, and an unknown or absent id gives an empty list instead of
    // an error.
    return c.json({ data: id?.trim() === PLAYER.id ? [{ CURRENT_POINTS_VALID: PLAYER.points }] : [] });
  });
};
