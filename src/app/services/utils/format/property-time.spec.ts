import { environment } from '../../../../environments/environment';
import { LocalStorage } from '../../../constants/local-storage';
import { hasPassed, propertyTime } from './property-time';

it.each([
  ['GMT+03:00', '2026-03-05 15:00'],
  ['GMT-02:30', '2026-03-05 09:30'],
])('noon in London is at %s %s', (offset, text) => {
  expect(propertyTime(Date.UTC(2026, 2, 5, 12) / 1000, 'yyyy-MM-dd HH:mm', offset)).toBe(text);
});

describe('A time that a guest has chosen', () => {
  const { global } = environment.hotelEnvironment.config;
  const { hotelTimezone } = global;

  afterEach(() => {
    vi.useRealTimers();
    Object.assign(global, { hotelTimezone });
    localStorage.clear();
  });

  it.each([
    ['2026-03-05 14:59', true],
    ['2026-03-05T15:00:00', false],
    ['2026-03-05 3 pm', false],
    ['', false],
  ])('"%s" has passed at 15:00 on the property’s clocks: %s', (time, isOver) => {
    vi.useFakeTimers({ now: Date.UTC(2026, 2, 5, 12, 0, 30), toFake: ['Date'] });
    Object.assign(global, { hotelTimezone: { 7: 'GMT+03:00' } });
    localStorage.setItem(LocalStorage.hotelId, '7');
    expect(hasPassed(time)).toBe(isOver);
  });

  it('may be the present minute, even if that ends as the guest presses the button', () => {
    expect(hasPassed('2026-03-05 15:00', new Date(2026, 2, 5, 15, 1, 1))).toBe(false);
  });
});
