/*
 * Checks which entry and range each day's row gets, with the current time fixed at twenty past a
 * chosen hour on 20 January 2030.
 */
import type { ForecastEntry } from '../../../models/weather';
import { fiveDays } from './five-days';

/**
 * Day and hour need two digits: nothing pads them here, and the hour is later cut from fixed
 * positions of the text.
 */
const entry = (day: number, hour: number, temp: number): ForecastEntry => ({
  dt_txt: `2030-01-${day} ${hour}:00:00`,
  main: { temp },
  weather: [{ description: `at ${hour}` }],
});
const daysOf = (list: ForecastEntry[], hour = 12) => fiveDays({ list }, new Date(2030, 0, 20, hour, 20));

describe('The five days', () => {
  // 13 lies between 12 and 15, so the entry at 15 counts. 9, 15 and 23 lie strictly inside no
  // interval and fall back to the first entry.
  it.each([
    [9, 'at 12'],
    [13, 'at 15'],
    [15, 'at 12'],
    [16, 'at 18'],
    [23, 'at 12'],
  ])('describe today at %i:20 by the entry %s', (hour, description) => {
    expect(daysOf([entry(20, 12, 1), entry(20, 15, 3), entry(20, 18, 2)], hour)).toMatchObject([{ description }]);
  });

  it.each([
    [[-7.5, -2.5, -2.5], '-8° - -3°', 'at 11'],
    [[-0.4, 2.5, 0], '0° - 3°', 'at 11'],
    [[NaN, 4, 9], '4° - 9°', 'at 12'],
  ])('describe a later day of %j as %s, by its first warmest entry', (temperatures, range, description) => {
    expect(daysOf(temperatures.map((temp, i) => entry(21, 10 + i, temp)))).toMatchObject([{ range, description }]);
  });

  it('leave out days without entries, and those outside the five', () => {
    const list = [entry(19, 12, 1), entry(21, 12, 1), {}, entry(24, 12, 1), entry(25, 12, 1)];
    expect(daysOf(list).map(({ offset }) => offset)).toEqual([1, 4]);
  });
});
