/*
 * Answers for one cabin's cruise account: who may ask, which port falls on which day, and the
 * bill. The bill joins fixed sales with those in the session's own list, so a sale added to that
 * list counts in the totals, the passenger rows and the sales rows alike. Booked tours come from
 * the bookings shared with other areas and find their tour code by title. Days are offsets from
 * today, so the voyage is in progress whenever it is read.
 */
import { addDays, format } from 'date-fns';
import type { CruiseStatement } from '../../src/app/models/cruise.ts';
import { bookingsAt } from '../bookings.ts';
import { dateOf, guestOf } from '../guests.ts';
import type { Session } from '../session.ts';
import { excursions } from './excursions.ts';

/** Ada Marlow's cabin; the first card is her own. */
export const CABIN = [
  { passno: 1, cardno: 'PMS20714', firstname: 'Ada', lastname: 'Marlow', share: 1 },
  { passno: 2, cardno: 'PMS20715', firstname: 'Jonas', lastname: 'Marlow', share: 1 },
  { passno: 3, cardno: 'PMS20716', firstname: 'Lily', lastname: 'Marlow', share: 0.5 },
] as const;

/** Whether a card number is Ada's, and she is the one who asks. */
export const isCardHolder = (session: Session, cardno: unknown): boolean => cardno === CABIN[0].cardno && guestOf(session)?.name === 'Ada';

const day = (offset: number): Date => addDays(new Date(), offset);

/**
 * Position sets the date: the first port lies two days back and the third is today. Thermia, The
 * Blue Islets and Kastrelli thus fall one, two and three days ahead, which agrees with the days of
 * their excursions. Moving an entry breaks that match.
 */
const PORTS = [
  'Port Calverin, sailing at 17:00',
  'A day at sea',
  'Anemoussa, 08:00 – 22:00',
  'Thermia, 07:00 – 19:00',
  'The Blue Islets, at anchor 09:00 – 17:00',
  'Kastrelli, 08:00 – 23:00',
  'A day at sea',
  'Port Calverin, arriving at 07:00',
];

/**
 * Keys run from 1, so key 3 is today's port.
 */
export const itinerary = (): Record<number, string> =>
  Object.fromEntries(PORTS.map((port, i) => [i + 1, `${format(day(i - 2), 'EEE d MMM')} · ${port}`]));

/** A negative amount is a credit; `day` counts from today. */
type Sale = readonly [passno: number, location: string, day: number, amount: number];

const SALES: readonly Sale[] = [
  [1, 'Sun Deck Bar', -2, 18.5],
  [1, 'Boutique', -2, 64],
  [1, 'Spa', -1, 95],
  [1, 'Compass Lounge', -1, 27],
  [1, 'Boutique', -1, -24],
  [1, 'Photo shop', 0, 15],
  [1, 'Excursions', 0, 70],
  [2, 'Drinks package', -2, 189],
  [2, 'Laundry', -1, 12.5],
  [3, 'Ice cream bar', -1, 4.5],
];
const PAYMENTS = [
  ['On-board credit', -50],
  ['Card payment', -200],
] as const;

/** What the guest has been charged since the session began. */
export const newSales = (session: Session): Sale[] => session.of('cruise sales', () => []);

/**
 * The sign turns into a suffix: -24 gives "24.00CR", 64 gives "64.00".
 */
const amountText = (amount: number): string => Math.abs(amount).toFixed(2) + (amount < 0 ? 'CR' : '');
const dayText = (offset: number): string => dateOf(day(offset));
const sum = (sales: readonly Sale[]): number => sales.reduce((total, [, , , amount]) => total + amount, 0);

export const statement = (session: Session): CruiseStatement => {
  // A new array, so that the shared SALES stay as they are.
  const sales = [...SALES, ...newSales(session)];
  // Payments are negative and therefore added: fixed sales of 471.50 and payments of -250 leave
  // 221.50 due.
  const paid = PAYMENTS.reduce((total, [, amount]) => total + amount, 0);
  return {
    StementViewResp: {
      ttheader: [{ chargesttl: amountText(sum(sales)), balancedue: amountText(sum(sales) + paid) }],
      ttpassenger: CABIN.map(({ passno, firstname, lastname }) => ({
        passno,
        firstname,
        lastname,
        total: amountText(sum(sales.filter(([owner]) => owner === passno))),
      })),
      ttsales: sales.map(([passno, location, offset, amount]) => ({
        passno,
        location,
        saledate: dayText(offset),
        totalamt: amountText(amount),
      })),
      ttpayment: PAYMENTS.map(([pmttyp, amount]) => ({ paydate: dayText(-2), pmttyp, payamt: amountText(amount) })),
    },
    ViewBookedToursResp: {
      pxlutour: bookingsAt(session, 'pemmory').map(({ title, start, status }) => ({
        tourcd: excursions.find(({ name }) => name === title)?.foreignId,
        abbrv: title,
        startdate: dateOf(start),
        bookstat: status === 'cancelled' ? 'Cancelled' : 'Booked',
      })),
    },
    ViewBookedDrinkPkgResp: { pxludrinkpkg: [{ pkgcd: 'DRK07', pkgdescr: 'Wine and soft drinks, seven days' }] },
  };
};
