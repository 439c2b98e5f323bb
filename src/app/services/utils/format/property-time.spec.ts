import { propertyTime } from './property-time';

it.each([
  ['GMT+03:00', '2026-03-05 15:00'],
  ['GMT-02:30', '2026-03-05 09:30'],
])('noon in London is at %s %s', (offset, text) => {
  expect(propertyTime(Date.UTC(2026, 2, 5, 12) / 1000, 'yyyy-MM-dd HH:mm', offset)).toBe(text);
});
