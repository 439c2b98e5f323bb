import type { Booking, NewBooking, Provider } from './booking.ts';
import { type Guest, guestOf } from './guests.ts';
import { seedBookingsOf } from './seed-bookings.ts';
import type { Session } from './session.ts';

const FIRST_ID = 9001;

const add = (bookings: Booking[], booking: NewBooking): Booking => {
  const added: Booking = { id: FIRST_ID + bookings.length, status: 'confirmed', ...booking };
  bookings.push(added);
  return added;
};

const initialBookings = (guest: Guest): Booking[] => {
  const bookings: Booking[] = [];
  seedBookingsOf(guest).forEach((booking) => add(bookings, booking));
  return bookings;
};

/** The logged-in guest's bookings, shared by all areas. Empty without a login. */
export const bookingsOf = (session: Session): Booking[] => {
  const guest = guestOf(session);
  return guest ? session.of(`bookings ${guest.customerId}`, () => initialBookings(guest)) : [];
};

/** What one provider holds of the logged-in guest. */
export const bookingsAt = (session: Session, provider: Provider): Booking[] =>
  bookingsOf(session).filter((booking) => booking.provider === provider || booking.alsoAt === provider);

/** Cancels a booking of the logged-in guest; false if the provider holds none of that id. */
export const cancelBooking = (session: Session, provider: Provider, id: unknown): boolean => {
  const booking = bookingsAt(session, provider).find((candidate) => candidate.id === Number(id));
  if (booking) booking.status = 'cancelled';
  return !!booking;
};

/** Adds a booking for the logged-in guest, confirmed by default. */
export const addBooking = (session: Session, booking: NewBooking): Booking => add(bookingsOf(session), booking);
