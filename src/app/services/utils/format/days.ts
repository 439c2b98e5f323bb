import {
  differenceInCalendarDays,
  eachDayOfInterval,
  eachWeekOfInterval,
  endOfMonth,
  endOfWeek,
  format,
  isValid,
  type Locale,
  parseISO,
  startOfMonth,
} from 'date-fns';

export type Moment = Date | string | number | null | undefined;

/** Parses a date from the back end, a picker or a form, as local time unless it has a time zone; null if invalid. */
export const readMoment = (moment: Moment): Date | null => {
  const date = typeof moment === 'string' ? parseISO(moment.trim()) : new Date(moment ?? NaN);
  return isValid(date) ? date : null;
};

/** Formats a date with a pattern such as "dd/MM/yy - HH:mm", in English unless a locale is given; empty if invalid. */
export const dateText = (moment: Moment, pattern: string, locale?: Locale): string => {
  const date = readMoment(moment);
  return date ? format(date, pattern, { locale }) : '';
};

/** The wire formats of dates and times. */
export const dayText = (moment: Moment): string => dateText(moment, 'yyyy-MM-dd');
export const minuteText = (moment: Moment): string => dateText(moment, 'yyyy-MM-dd HH:mm');
export const secondText = (moment: Moment): string => dateText(moment, 'yyyy-MM-dd HH:mm:ss');

/** Whole calendar days, or nights, between two dates; NaN if either is invalid. */
export const daysBetween = (from: Moment, to: Moment): number => differenceInCalendarDays(readMoment(to) ?? NaN, readMoment(from) ?? NaN);

/** The day, if it lies within a range. */
export const dayWithin = (day: string | null | undefined, first: string, last: string): string | undefined =>
  day && dayText(first) <= day && day <= dayText(last) ? day : undefined;

/** The day that a list by days opens on: today if it lies within the range, else the first day. */
export const defaultDay = (first: string, last: string, now = new Date()): string => dayWithin(dayText(now), first, last) ?? first;

const FROM_MONDAY = { weekStartsOn: 1 } as const;

/** The weeks that a month touches, each from Monday to Sunday. */
export const monthWeeks = (month: Date): Date[][] =>
  eachWeekOfInterval({ start: startOfMonth(month), end: endOfMonth(month) }, FROM_MONDAY).map((start) =>
    eachDayOfInterval({ start, end: endOfWeek(start, FROM_MONDAY) }),
  );
