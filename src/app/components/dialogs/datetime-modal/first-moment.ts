import { addHours, endOfDay, isAfter, max as latest, parseISO, startOfHour } from 'date-fns';

export interface Bounds {
  /** A bound without a time means its whole day. */
  readonly min?: string;
  readonly max?: string;
  /** The selectable hours of the day; all by default. */
  readonly hourValues?: readonly number[];
}

/** The earliest time from now on within the bounds, or the upper bound if none is left. */
export const firstMoment = (now: Date, { min, max, hourValues }: Bounds): Date => {
  const start = min ? latest([now, parseISO(min)]) : now;
  const hours = [start, ...Array.from({ length: 24 }, (_, i) => addHours(startOfHour(start), i + 1))];
  const first = hours.find((moment) => !hourValues?.length || hourValues.includes(moment.getHours())) ?? start;
  const end = max && (max.includes('T') ? parseISO(max) : endOfDay(parseISO(max)));
  return end && isAfter(first, end) ? end : first;
};
