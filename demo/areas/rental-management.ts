/*
 * Answers a request for one year and month with the month's reservations and the whole year's
 * totals. Nothing is stored: the year's stays are built again for each request, with dice made
 * from the year, so the reservations, revenue and percentages in one reply all come from the same
 * list.
 */
import { addDays, getDaysInYear, lightFormat } from 'date-fns';
import type { RentalData, RentalRequest, VillaUse } from '../../src/app/models/rental.ts';
import { guestOf } from '../guests.ts';
import { diceOf } from '../pictures/dice.ts';
import { type Area, GUEST } from './area.ts';

/** The stays that follow each other all year, with their least and most nights. One round fits into any month. */
const ROUND: readonly (readonly [VillaUse, number, number])[] = [
  ['rentals', 4, 7],
  ['vacancies', 1, 4],
  ['owner', 2, 5],
  ['rentals', 3, 7],
  ['vacancies', 1, 3],
];
const PRICE_PER_NIGHT = 240;

/** A year of a villa: the same for the same year. */
const staysOf = (year: number) => {
  const [dice, start] = [diceOf(String(year)), new Date(year, 0)];
  const stays: { use: VillaUse; from: Date; nights: number }[] = [];
  // The day advances by the nights just added, so each stay begins on the checkout day of the one
  // before it.
  for (let day = 0; day < getDaysInYear(start);) {
    const [use, least, most] = ROUND[stays.length % ROUND.length]!;
    // The last stay is cut at the year's end: with 3 days left, a draw of 5 becomes 3 and the
    // checkout falls on 1 January.
    const nights = Math.min(Math.round(dice.between(least, most)), getDaysInYear(start) - day);
    stays.push({ use, from: addDays(start, day), nights });
    day += nights;
  }
  return stays;
};

const byUse = <T>(value: (use: VillaUse) => T) => ({ rentals: value('rentals'), owner: value('owner'), vacancies: value('vacancies') });

/** A villa's occupancy and revenue. Of the guests, only one of the type "Villa" has any. */
export const rentalManagement: Area = (server) => {
  server.post(`${GUEST}/owner/rentalmanagement/info`, async (c) => {
    const guest = guestOf(c.get('session'));
    if (!guest) return c.json({ message: 'Please log in.' }, 403);
    const { selectedOccupancyMonth: month, selectedOccupancyIncomeYear: year } = await c.req.json<RentalRequest>();
    // Other guests get no stays, which leaves their lists empty, the revenue blank and the
    // percentages at 0.00.
    const stays = guest.customerType === 'Villa' ? staysOf(Number(year)) : [];
    const nightsOf = (use: VillaUse) => stays.reduce((sum, stay) => sum + (stay.use === use ? stay.nights : 0), 0);

    // A stay is listed when its first or its checkout day lies in the month, so one from 29
    // January to 2 February shows in both. Revenue and percentages count the whole year.
    const data: RentalData = {
      reservations: byUse((use) =>
        stays
          .filter((stay) => stay.use === use)
          .map(({ from, nights }) => [from, addDays(from, nights)] as const)
          .filter((dates) => dates.some((date) => lightFormat(date, 'yyyy-MM') === month))
          .map(([from, to]) => ({ checkInDate: lightFormat(from, 'dd/MM/yyyy'), checkOutDate: lightFormat(to, 'dd/MM/yyyy') })),
      ),
      totalRentalRevenues: stays.length ? (nightsOf('rentals') * PRICE_PER_NIGHT).toLocaleString('en') : '',
      occupationPercentage: byUse((use) => ((100 * nightsOf(use)) / getDaysInYear(new Date(Number(year), 0))).toFixed(2)),
    };
    return c.json({ data, status: 200 });
  });
};
