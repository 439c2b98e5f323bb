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
    ['2026-03-05 14:59', 0, true],
    ['2026-03-05T15:00:00', 0, false],
    ['2026-03-05 14:59', 1, true],
    ['2026-03-05 15:30', 1, false],
    ['2026-03-05 14:30', -1, false],
    ['2026-03-05 3 pm', 0, false],
    ['', 0, false],
  ])('"%s" has passed at 15:00 on the phone, where the property is %i hours ahead: %s', (time, ahead, isOver) => {
    const now = new Date(2026, 2, 5, 15, 0, 30);
    vi.useFakeTimers({ now, toFake: ['Date'] });
    const minutes = ahead * 60 - now.getTimezoneOffset();
    const clock = [Math.trunc(Math.abs(minutes) / 60), Math.abs(minutes) % 60].map((part) => String(part).padStart(2, '0')).join(':');
    Object.assign(global, { hotelTimezone: { 7: `GMT${minutes < 0 ? '-' : '+'}${clock}` } });
    localStorage.setItem(LocalStorage.hotelId, '7');
    expect(hasPassed(time)).toBe(isOver);
  });

  it('may be the present minute, even if that ends as the guest presses the button', () => {
    expect(hasPassed('2026-03-05 15:00', new Date(2026, 2, 5, 15, 1, 1))).toBe(false);
  });
});
