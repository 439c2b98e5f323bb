import type { FoodCharGroup, FoodCharValue, MenuFood } from '../../models/in-room-dining/food-menu';
import { choiceOf } from '../../services/data/food-order';
import { hasPassed } from '../../services/utils/format/property-time';
import { exceedsLimit, type FoodChoice, orderLineOf, orderRequestOf, orderTimeOf, roomOrderOf, tableOrderOf } from './order-rules';

const [cheese, bacon, fries] = [
  { name: 'Cheese', price: '1.5' },
  { name: 'Bacon', price: 2 },
  { name: 'Fries', price: 'ask' },
];
const [toppings, side] = [{ id: 1 }, { id: 2 }];
const [gluten, nuts] = [{ id: 1 }, { id: 2 }];
const extras = (...groups: [FoodCharGroup, FoodCharValue[]][]) => ({ extras: new Map(groups) });
const both = extras([toppings, [cheese, bacon]], [side, [fries]]);

const line = (choice: Partial<FoodChoice> = {}, food: Partial<MenuFood> = {}, showExtrasPrice = false) =>
  orderLineOf(
    { id: 7, price: '10', ...food },
    { quantity: 1, extras: new Map(), allergies: [], comments: '', ...choice },
    { showExtrasPrice },
  );

describe('A food order', () => {
  it.each([
    ['10', true, 13.5, 27],
    ['10', false, 10, 20],
    ['on request', true, 3.5, 7],
  ])('prices two of a food at %s, with priced extras %s', (price, showExtrasPrice, unitPrice, total) => {
    expect(line({ ...both, quantity: 2 }, { price }, showExtrasPrice)).toMatchObject({ unitPrice, price: total });
  });

  it.each<[string, Partial<FoodChoice>, Partial<FoodChoice>, boolean]>([
    ['extras in another order', both, extras([side, [fries]], [toppings, [bacon, cheese]]), true],
    ['allergies in another order', { allergies: [gluten, nuts] }, { allergies: [nuts, gluten] }, true],
    ['one more extra', extras([toppings, [cheese]]), extras([toppings, [cheese, bacon]]), false],
    ['the same extra in another group', extras([toppings, [cheese]]), extras([side, [cheese]]), false],
    ['another allergy', { allergies: [gluten] }, { allergies: [nuts] }, false],
    ['a comment', {}, { comments: 'No onions' }, false],
  ])('compares lines with %s', (_name, first, second, isEqual) => {
    expect(choiceOf(line(first)) === choiceOf(line(second))).toBe(isEqual);
  });

  it.each([
    [3, 1, false],
    [3, 2, true],
    [0, 9, false],
    [undefined, 9, false],
  ])('with a limit of %s and two in the cart, judges %i more', (limitPerOrder, quantity, isRefused) => {
    const cart = [line(), line({ comments: 'Warm' }), line({ quantity: 5 }, { id: 8 })];
    expect(exceedsLimit(line({ quantity }, { limitPerOrder }), cart)).toBe(isRefused);
  });

  it.each([
    [undefined, '2030-05-01 08:00', true],
    [30, '2030-05-01 13:30:00', false],
  ])('wanted %s minutes ahead of the clock is for %s', (minutesAhead, time, isPast) => {
    const now = new Date(2030, 4, 1, 13);
    const wanted = orderTimeOf({ dateTime: '2030-05-01 08:00', room: null, minutesAhead }, now);
    expect([wanted, hasPassed(wanted, now)]).toEqual([time, isPast]);
  });

  const request = orderRequestOf('2030-05-01 19:30:00', [], { comments: '', contactless: true }, {});
  const details = { dateTime: '', room: 0, couvert: 2, selectedTable: 4, facilityId: '102', reservationSurnameAsComment: 'Marlow' };
  const BASE = '"voucher":"","loyaltyvoucher":"","order":[],"paymentMethod":null,"contactless":null';

  it.each([
    [roomOrderOf(request, details, {}), `{"datetime":"2030-05-01 19:30:00",${BASE}}`],
    [
      roomOrderOf(request, details, { reservationSurnameAsComment: true }),
      `{"datetime":"2030-05-01 19:30:00","comments":"Reservation Surname: Marlow | ",${BASE}}`,
    ],
    [
      tableOrderOf(request, details, {}, new Date(2030, 4, 1, 18, 4, 30)),
      `{"datetime":"2030-05-01 18:05:30",${BASE},"tableNumber":4,"facilityId":"102"}`,
    ],
    [
      tableOrderOf(request, details, { showDateTimePicker: true, showRoomInput: true }, new Date()),
      `{"datetime":"2030-05-01 19:30:00",${BASE},"roomNumber":0,"tableNumber":4,"facilityId":"102"}`,
    ],
  ])('sends only what the property asks for: %#', (order, body) => {
    expect(JSON.stringify(order)).toBe(body);
  });
});
