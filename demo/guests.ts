import { addDays, format, startOfDay } from 'date-fns';
import type { Session } from './session.ts';

/** In seconds. */
const DAY = 24 * 3600;

/** The start of a day, counted from today. */
const day = (offset: number): Date => startOfDay(addDays(new Date(), offset));
export const dateOf = (date: Date): string => format(date, 'yyyy-MM-dd');
const seconds = (date: Date): number => date.getTime() / 1000;

export const reservation = (reservationId: number, confirmation: string, room: string, from: number, to: number) => ({
  reservationId,
  confirmation,
  hotelName: 'Calverin Resort',
  room,
  checkInDate: dateOf(day(from)),
  checkOutDate: dateOf(day(to)),
  checkInDateTimestamp: seconds(day(from)),
  checkOutDateTimestamp: seconds(day(to)),
  adults: 2,
  children: 0,
  infants: 0,
});

export type Reservation = ReturnType<typeof reservation>;

/** A guest account in the back end. */
export interface Guest {
  readonly customerId: string;
  /** Some properties let only villa guests log in. */
  readonly customerType: 'Hotel' | 'Villa';
  readonly name: string;
  readonly surname: string;
  readonly email: string;
  readonly password: string;
  readonly mobile: string;
  readonly gender: string;
  readonly nationality: string;
  readonly country: string;
  /** Has given the consent that the property asks for after login. */
  readonly hasConsent: boolean;
  /** Has confirmed the e-mail address. */
  readonly verified: boolean;
  readonly reservations: readonly Reservation[];
  /** The reservation that the guest has activated; null after unlinking. Until then the present stay is the active one. */
  readonly activeReservationId?: number | null;
}

/** The seed guests: one in the middle of a stay, one who arrives next month and one who has just signed up. */
export const knownGuests = (): readonly Guest[] => [
  {
    customerId: '5014',
    customerType: 'Villa',
    name: 'Ada',
    surname: 'Marlow',
    email: 'ada@marlow.example',
    password: 'seabreeze',
    mobile: '+447700900142',
    gender: 'Female',
    nationality: 'British',
    country: 'United Kingdom',
    hasConsent: true,
    verified: true,
    reservations: [reservation(20714, 'CR-20714', '214', -2, 5), reservation(18022, 'CR-18022', '108', -370, -363)],
  },
  {
    customerId: '5077',
    customerType: 'Hotel',
    name: 'Theo',
    surname: 'Lindqvist',
    email: 'theo@lindqvist.example',
    password: 'harbour',
    mobile: '+46701740605',
    gender: 'Male',
    nationality: 'Swedish',
    country: 'Sweden',
    hasConsent: false,
    verified: true,
    reservations: [reservation(21930, 'CR-21930', '', 30, 37)],
  },
  {
    customerId: '5102',
    customerType: 'Hotel',
    name: 'Iris',
    surname: 'Okafor',
    email: 'iris@okafor.example',
    password: 'lagoon',
    mobile: '+353850000017',
    gender: 'Female',
    nationality: 'Irish',
    country: 'Ireland',
    hasConsent: false,
    verified: false,
    reservations: [],
  },
];

/** The guest accounts of a browser session; a sign-up adds to them. */
export const guestsOf = (session: Session): Guest[] => session.of('guests', () => [...knownGuests()]);

/** The guest who is logged in. */
export const guestOf = (session: Session): Guest | undefined => {
  const customerId = session.of<string | null>('login', () => null);
  return guestsOf(session).find((guest) => guest.customerId === customerId);
};

export const presentStay = ({ reservations }: Guest): Reservation | undefined =>
  reservations.find(({ checkInDateTimestamp, checkOutDateTimestamp }) => {
    const now = Date.now() / 1000;
    return checkInDateTimestamp <= now && now < checkOutDateTimestamp + DAY;
  });

/** The reservation that the login is bound to. */
export const activeStay = (guest: Guest): Reservation | undefined =>
  guest.activeReservationId === undefined
    ? presentStay(guest)
    : guest.reservations.find(({ reservationId }) => reservationId === guest.activeReservationId);

/** A booking made outside the app, which no account holds until a guest connects it. */
export const unconnectedBooking = () => ({ surname: 'Lindqvist', reservation: reservation(22481, 'CR-22481', '305', 10, 14) });
