import { subDays } from 'date-fns';
import type { OpeningTimes } from '../../../models/page-tree';
import { dateText, dayText } from '../../../services/utils/format/days';

export interface Opening {
  readonly status?: 'Currently Open' | 'Currently Closed';
  readonly hours?: string;
}

/** A row holds one weekday's hours, valid from the date in `startTimeDateTime` to the date in `endTimeDateTime`. */
const readRow = ({ theday, startTimeDateTime = '', endTimeDateTime = '' }: Partial<OpeningTimes>) => {
  const [[firstDay = '', from = ''], [lastDay = '', to = '']] = [startTimeDateTime.split(' '), endTimeDateTime.split(' ')];
  return { theday, firstDay, lastDay, from: from.slice(0, 5), to: to.slice(0, 5) };
};

type Row = ReturnType<typeof readRow>;

const appliesOn = ({ theday, firstDay, lastDay }: Row, day: Date): boolean =>
  theday === day.getDay() && firstDay <= dayText(day) && dayText(day) <= lastDay;

/** Hours that end before they begin go on past midnight. */
const isOpen = (row: Row, now: Date): boolean => {
  const [time, pastMidnight] = [dateText(now, 'HH:mm'), row.to < row.from];
  if (appliesOn(row, now) && row.from <= time && (pastMidnight || time <= row.to)) return true;
  return pastMidnight && appliesOn(row, subDays(now, 1)) && time <= row.to;
};

/** Whether a place is open, with the hours of today, or else the day from which it opens again. */
export const openingOf = (timetable: readonly OpeningTimes[], now = new Date()): Opening => {
  const rows = timetable.map(readRow).filter(({ from, to }) => from && to);
  const ofToday = rows.filter(({ theday }) => theday === now.getDay());
  const open = rows.filter((row) => isOpen(row, now));
  if (open.length) {
    const inSeason = rows.filter((row) => appliesOn(row, now));
    const hours = (inSeason.length ? inSeason : open).map(({ from, to }) => `${from} - ${to}`).join(' & ');
    return { status: 'Currently Open', hours: `TODAY: ${hours}` };
  }
  const next = rows
    .filter(({ theday, firstDay }) => theday !== now.getDay() && firstDay > dayText(now))
    .map(({ firstDay }) => firstDay)
    .sort()[0];
  return { status: ofToday.length ? 'Currently Closed' : undefined, hours: next && `Opens: ${next}` };
};
