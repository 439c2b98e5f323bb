/*
 * Pins down the opening status at given moments, each passed in as `now`, so the results don't
 * depend on the day of the run. The times have no zone and are read as local time, like the
 * weekdays they are compared with.
 */
import { openingOf } from './opening';

/**
 * `theday` counts like `Date.getDay()`, so 1 is Monday. The dates limit the season and the times
 * give the daily hours, not one long span from start to end.
 */
const row = (theday: number, from: string, to: string, first = '2030-05-01', last = '2030-10-31') => ({
  theday,
  startTimeDateTime: `${first} ${from}`,
  endTimeDateTime: `${last} ${to}`,
});

// 6 May 2030 is a Monday.
const at = (time: string, day = '06') => new Date(`2030-05-${day}T${time}`);
const monday = [row(1, '09:00', '12:00'), row(1, '18:00', '22:00')];
/**
 * Ends before it begins, so Monday's hours reach into Tuesday: 01:30 on the 7th is open, 02:30
 * isn't. At 01:30 on the 6th, Sunday's row would have to apply, and there is none.
 */
const late = [row(1, '18:00', '02:00')];

describe('openingOf', () => {
  it.each([
    ['open, with all hours of the day', monday, at('10:15'), 'Currently Open', 'TODAY: 09:00 - 12:00 & 18:00 - 22:00'],
    [
      'open, without another season’s hours',
      [...monday, row(1, '10:00', '11:00', '2030-11-01', '2031-04-30')],
      at('10:15'),
      'Currently Open',
      'TODAY: 09:00 - 12:00 & 18:00 - 22:00',
    ],
    ['closed at noon', monday, at('13:00'), 'Currently Closed', undefined],
    ['of another weekday', monday, at('10:15', '07'), undefined, undefined],
    ['of a season that is over', [row(1, '09:00', '12:00', '2029-05-01', '2029-10-31')], at('10:00'), 'Currently Closed', undefined],
    [
      'of the season’s first day, just after midnight',
      [row(1, '00:00', '12:00', '2030-05-06')],
      at('00:30'),
      'Currently Open',
      'TODAY: 00:00 - 12:00',
    ],
    [
      'before the season',
      [row(3, '09:00', '12:00', '2030-06-01'), row(2, '09:00', '12:00', '2030-05-20')],
      at('10:00'),
      undefined,
      'Opens: 2030-05-20',
    ],
    ['open late in the evening', late, at('23:30'), 'Currently Open', 'TODAY: 18:00 - 02:00'],
    ['open past midnight', late, at('01:30', '07'), 'Currently Open', 'TODAY: 18:00 - 02:00'],
    ['closed after that', late, at('02:30', '07'), undefined, undefined],
    ['not open in the night before', late, at('01:30'), 'Currently Closed', undefined],
    ['without hours', [], at('10:00'), undefined, undefined],
  ])('%s', (_what, timetable, now, status, hours) => expect(openingOf(timetable, now)).toEqual({ status, hours }));
});
