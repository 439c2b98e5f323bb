import { dateText, daysBetween, minuteText } from './days';
import { kilometres } from './distances';
import { propertyTime } from './property-time';

describe('days', () => {
  it.each([
    ['2026-03-05', '2026-03-05 00:00'],
    ['2026-03-05 14:30', '2026-03-05 14:30'],
    ['2026-03-05T14:30:59', '2026-03-05 14:30'],
    [new Date(2026, 2, 5, 9), '2026-03-05 09:00'],
    ['05/03/2026', ''],
    ['', ''],
    [null, ''],
  ])('%j travels as %j', (moment, text) => expect(minuteText(moment)).toBe(text));

  it('count calendar days, not hours', () => {
    expect(daysBetween('2026-03-28 23:00', '2026-03-30 01:00')).toBe(2);
    expect(daysBetween('2026-03-05', '2026-03-04')).toBe(-1);
    expect(daysBetween('', '2026-03-04')).toBeNaN();
  });

  it.each([
    ['GMT+03:00', '2026-03-05 15:00'],
    ['GMT-02:30', '2026-03-05 09:30'],
  ])('show noon in London at %s as %s', (offset, text) => {
    expect(propertyTime(Date.UTC(2026, 2, 5, 12) / 1000, 'yyyy-MM-dd HH:mm', offset)).toBe(text);
  });

  it('have English names', () => expect(dateText('2026-09-05', 'EEE d MMM')).toBe('Sat 5 Sep'));
});

describe('distances', () => {
  it.each([
    [['37.9755', '23.7348'], [40.6264, 22.9484], 302.4],
    [[10, 10], [10, 10], 0],
    [[10, 10], ['', 'x'], NaN],
    [[0, 179.95], [0, -179.95], 11.1],
  ] as const)('from %j to %j', (from, to, expected) => expect(kilometres(from, to)).toBe(expected));
});
