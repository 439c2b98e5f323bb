import { differenceInCalendarDays, parseISO } from 'date-fns';
import { guestOf, guestsOf, reservation } from '../guests.ts';
import type { Session } from '../session.ts';

/** A child's age in years stands for the child. */
export interface Party {
  readonly adults: number;
  readonly children?: readonly number[];
}

export interface Stay {
  readonly arrival: string;
  readonly departure: string;
  readonly rooms: readonly Party[];
}

const LONGEST_STAY = 30;
const FIRST_RESERVATION = 30481;

export const CARD_REFUSED = 'Your card was declined. Please try another one.';
export const isRefusedCard = (number: string): boolean => number.endsWith('0002');

export const nightsOf = ({ arrival, departure }: Pick<Stay, 'arrival' | 'departure'>): number =>
  differenceInCalendarDays(parseISO(departure), parseISO(arrival));

export const isAvailable = (stay: Stay): boolean => nightsOf(stay) > 0 && nightsOf(stay) <= LONGEST_STAY;

const isInfant = (age: number): boolean => age <= 2;

/** The price of one room for the stay. `nightly` is that for two adults; a further adult adds a quarter, a child a tenth, an infant nothing. */
export const priceOf = (nightly: number, stay: Stay, { adults, children = [] }: Party): number =>
  Math.round(nightly * (100 + 25 * (adults - 2) + 10 * children.filter((age) => !isInfant(age)).length) * nightsOf(stay)) / 100;

/** Books a stay for the guest who is logged in, or else for the one with that e-mail address, if any. Returns the reference. */
export const bookStay = (session: Session, hotelName: string, email: string, { arrival, departure, rooms }: Stay): string => {
  const id = FIRST_RESERVATION + session.of('room bookings', () => ({ count: 0 })).count++;
  const reference = `CR-${id}`;
  const guests = guestsOf(session);
  const guest = guestOf(session) ?? guests.find((known) => known.email.toLowerCase() === email.toLowerCase());
  if (guest) {
    const fromToday = (day: string) => differenceInCalendarDays(parseISO(day), new Date());
    const ages = rooms.flatMap(({ children = [] }) => children);
    const booked = {
      ...reservation(id, reference, '', fromToday(arrival), fromToday(departure)),
      hotelName,
      adults: rooms.reduce((sum, { adults }) => sum + adults, 0),
      children: ages.filter((age) => !isInfant(age)).length,
      infants: ages.filter(isInfant).length,
    };
    guests[guests.indexOf(guest)] = { ...guest, reservations: [...guest.reservations, booked] };
  }
  return reference;
};
