import { recordsOf, textOf } from '../../models/records';
import type { RentalData, VillaUse } from '../../models/rental';

/** A stretch of nights, with its dates as "yyyy-MM-dd", which compare as texts in any locale and time zone. */
export interface DateGroup {
  readonly use: VillaUse;
  readonly checkIn: string;
  readonly checkOut: string;
}

/** A part of the ring; `start` and `length` are in percent of the full circle. */
export interface Segment {
  readonly use: VillaUse;
  readonly start: number;
  readonly length: number;
}

/** Of two stays that begin on the same day, the earlier in this list counts. */
const PRECEDENCE: readonly VillaUse[] = ['rentals', 'owner', 'vacancies'];
const RING_ORDER: readonly VillaUse[] = ['owner', 'rentals', 'vacancies'];

const isoDay = (date: unknown): string => /^(\d\d)\/(\d\d)\/(\d{4})/.exec(textOf(date))?.slice(1).reverse().join('-') ?? '';

/** The stays with readable dates, earliest first. */
export const dateGroupsOf = ({ reservations }: RentalData): DateGroup[] =>
  PRECEDENCE.flatMap((use) =>
    recordsOf(reservations?.[use]).map((stay) => ({ use, checkIn: isoDay(stay.checkInDate), checkOut: isoDay(stay.checkOutDate) })),
  )
    .filter(({ checkIn, checkOut }) => checkIn && checkOut)
    .sort((a, b) => Date.parse(a.checkIn) - Date.parse(b.checkIn));

/** How the night after a day is used; the day of the check-out isn't part of a stay. */
export const useOn = (groups: readonly DateGroup[], day: string): VillaUse =>
  groups.find(({ checkIn, checkOut }) => checkIn <= day && day < checkOut)?.use ?? 'vacancies';

/** The year's share in percent, if the reply has it. */
export const shareOf = (data: RentalData | undefined, use: VillaUse): number | undefined => {
  const share = parseFloat(textOf(data?.occupationPercentage?.[use]));
  return share >= 0 ? share : undefined;
};

/** The ring's segments, clockwise from the top; none unless the shares add up to something. */
export const ringOf = (data: RentalData | undefined): Segment[] => {
  const sumOf = (uses: readonly VillaUse[]) => uses.reduce((sum, use) => sum + (shareOf(data, use) ?? 0), 0);
  const total = sumOf(RING_ORDER);
  const part = (uses: readonly VillaUse[]) => (100 * sumOf(uses)) / total;
  return total ? RING_ORDER.map((use, i) => ({ use, start: part(RING_ORDER.slice(0, i)), length: part([use]) })) : [];
};
