import { addDays, differenceInCalendarDays, setHours } from 'date-fns';
import type { GuestRequestRecord, RequestOrder } from '../src/app/models/my-bookings/guest-request-record.ts';
import type { EntityType } from '../src/app/models/reservation-event.ts';
import { type Guest, guestOf } from './guests.ts';
import type { Session } from './session.ts';

/** The system that holds a booking: the property's own or an external one. Each has its own list in the app. */
export type Provider =
  | 'property'
  | 'aleno'
  | 'didoraz'
  | 'iHost'
  | 'merrowe'
  | 'mindbody'
  | 'morvayne'
  | 'pemmory'
  | 'restaurantBookings'
  | 'timeslots'
  | 'vidaZeduro';

/** A guest's booking, order or request. Each list endpoint maps it to its provider's format. */
export interface Booking {
  readonly id: number;
  readonly provider: Provider;
  readonly title: string;
  readonly start: Date;
  readonly end?: Date;
  /** "proposed": the property has offered another time. */
  status: 'pending' | 'proposed' | 'confirmed' | 'cancelled';
  readonly persons?: number;
  /** The facility or event. Only a booking that has one shows in the itinerary. */
  readonly entity?: { readonly id: number; readonly type: EntityType; readonly image: string };
  /** For a guest request: its `class`, such as "RoomService", and the order. */
  readonly request?: Pick<GuestRequestRecord, 'class'> & { readonly order?: RequestOrder };
}

type NewBooking = Omit<Booking, 'id' | 'status'> & Partial<Pick<Booking, 'status'>>;

const FIRST_ID = 9001;

const add = (bookings: Booking[], booking: NewBooking): Booking => {
  const added: Booking = { id: FIRST_ID + bookings.length, status: 'confirmed', ...booking };
  bookings.push(added);
  return added;
};

const seedBookingsOn = (day: Date): NewBooking[] => {
  const at = (hour: number) => ({ provider: 'property', start: setHours(day, hour), end: setHours(day, hour + 1), persons: 2 }) as const;
  const massage: NewBooking = { ...at(11), title: 'Olive oil massage', entity: { id: 201, type: 'SPA', image: 'spa-massage-oil.jpg' } };
  const dinner: NewBooking = {
    ...at(20),
    title: 'Dinner at Thalassa',
    entity: { id: 101, type: 'RESTAURANT', image: 'restaurant-terrace-sea.jpg' },
  };
  return day.getDate() % 2 ? [massage, dinner] : [dinner];
};

/** Seed data: a table on each evening of a stay, and a treatment on every second day. */
const initialBookings = ({ reservations }: Guest): Booking[] => {
  const bookings: Booking[] = [];
  for (const { checkInDateTimestamp, checkOutDateTimestamp } of reservations) {
    const arrival = new Date(checkInDateTimestamp * 1000);
    const nights = differenceInCalendarDays(checkOutDateTimestamp * 1000, arrival);
    for (let day = 0; day <= nights; day++) seedBookingsOn(addDays(arrival, day)).forEach((booking) => add(bookings, booking));
  }
  return bookings;
};

/** The logged-in guest's bookings, shared by all areas. Empty without a login. */
export const bookingsOf = (session: Session): Booking[] => {
  const guest = guestOf(session);
  return guest ? session.of(`bookings ${guest.customerId}`, () => initialBookings(guest)) : [];
};

/** Adds a booking for the logged-in guest, confirmed by default. To cancel one, set its `status`. */
export const addBooking = (session: Session, booking: NewBooking): Booking => add(bookingsOf(session), booking);
