/*
 * Checks the offer functions on small hand-made offers, where the position of a price decides
 * which room of the party it fills. Most cases mix priced and unpriced slots.
 */
import type { BookingAvailabilityModel, BookingRoom } from './booking';
import { calculateTotalPrice, findMinRoomPrice, findOffer, offersForSlot, sortOffers } from './offers';

/**
 * The first price becomes `rateRoom1`, the second `rateRoom2` and so on; a slot beyond the list
 * has no member at all.
 */
const offer = (name: string, ...prices: (string | number | null)[]): BookingRoom => ({
  id: name,
  name,
  board: { id: 'BB', label: '' },
  discount: 0,
  photos: [''],
  ...Object.fromEntries(prices.map((price, i) => [`rateRoom${i + 1}`, price])),
});
const names = (offers: readonly BookingRoom[]) => offers.map(({ name }) => name).join(' ');

it('a slot lists the offers that have a price for it', () => {
  // In slot 0 the text '0.00' is truthy and becomes 0, while 0, '', null and 'n/a' all end as NaN
  // and drop out.
  const offers = [offer('free', '0.00'), offer('zero', 0, 5), offer('empty', '', '7'), offer('null', null), offer('words', 'n/a')];
  expect([0, 1, 2].map((slot) => names(offersForSlot(offers, slot)))).toEqual(['free', 'zero empty', '']);
});

it('an offer is found by its id as text, and only in a slot that it can fill', () => {
  const offers = [offer('DBL-1', '10'), { ...offer('numbered', '10'), id: 7 }];
  expect([findOffer(offers, 'DBL-1', 0), findOffer(offers, '7', 0), findOffer(offers, 'DBL-1', 1)]).toEqual([...offers, undefined]);
});

// 301 / 2 = 150.5 rounds to 151. In the second case 100 / 3 gives 33, as the '1' stands in the
// fourth slot and isn't read.
it.each([
  [[offer('a', '301')], 2, 151],
  [[offer('a', '400', ''), offer('b', '', '250', '100', '1')], 3, 33],
  [[offer('a', '', '')], 1, undefined],
])('the starting price is the lowest of the first three slots, per night (%#)', (rooms, nights, price) => {
  expect(findMinRoomPrice({ rooms } as Partial<BookingAvailabilityModel> as BookingAvailabilityModel, nights)).toBe(price);
});

it.each([
  [1, 'Z a b'],
  [2, 'b a Z'],
  [3, 'Z a b'],
  [4, 'b a Z'],
])('sort option %i compares prices as numbers and names by character code', (sortId, order) => {
  // '100' and '100.00' tie, so the stable sort keeps a before b; descending reverses the whole
  // list, ties included.
  expect(names(sortOffers([offer('a', '100'), offer('b', '100.00'), offer('Z', '95')], sortId))).toBe(order);
});

it('offers without a first price are sorted by the next that both have', () => {
  // Slot 0 gives NaN - 300, which is skipped; slot 1 gives 200 - 150 = 50, so b comes first.
  expect(names(sortOffers([offer('a', '', '200'), offer('b', '300', '150')], 1))).toBe('b a');
});

it('the total takes each offer in its own slot, reads plain decimals and is rounded to cents', () => {
  // 100.1 from slot 0, 150.2 from slot 1 and 3 × 0.1 make 250.6; the extra without a price adds 0.
  const offers = [offer('a', '100.100', '1'), offer('b', '1', '150.2')];
  expect(
    calculateTotalPrice(offers, [
      { extra: { id: 1, price: '0.1' }, quantity: 3 },
      { extra: { id: 2 }, quantity: 1 },
    ]),
  ).toBe(250.6);
});
