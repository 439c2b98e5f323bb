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

/** A moment as the back end, a picker or the guest's form writes it, without a time zone in the phone's; null where it can't be read. */
export const readMoment = (moment: Moment): Date | null => {
  const date = typeof moment === 'string' ? parseISO(moment.trim()) : new Date(moment ?? NaN);
  return isValid(date) ? date : null;
};

/** A moment by a pattern such as "dd/MM/yy - HH:mm", with English names unless a locale is given; empty where it can't be read. */
export const dateText = (moment: Moment, pattern: string, locale?: Locale): string => {
  const date = readMoment(moment);
  return date ? format(date, pattern, { locale }) : '';
};

/** The forms in which days and times travel. */
export const dayText = (moment: Moment): string => dateText(moment, 'yyyy-MM-dd');
export const minuteText = (moment: Moment): string => dateText(moment, 'yyyy-MM-dd HH:mm');

/** Whole calendar days, or nights, from one day to another; NaN where one can't be read. */
export const daysBetween = (from: Moment, to: Moment): number => differenceInCalendarDays(readMoment(to) ?? NaN, readMoment(from) ?? NaN);

const FROM_MONDAY = { weekStartsOn: 1 } as const;

/** The weeks that a month touches, each from Monday to Sunday. */
export const monthWeeks = (month: Date): Date[][] =>
  eachWeekOfInterval({ start: startOfMonth(month), end: endOfMonth(month) }, FROM_MONDAY).map((start) =>
    eachDayOfInterval({ start, end: endOfWeek(start, FROM_MONDAY) }),
  );
