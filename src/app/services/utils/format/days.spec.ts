import { dateText, daysBetween, minuteText } from './days';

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

  it('have English names', () => expect(dateText('2026-09-05', 'EEE d MMM')).toBe('Sat 5 Sep'));
});
