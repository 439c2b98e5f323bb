/*
 * Checks the order, the choice and the total for a cabin of three.
 */
import { affiliatesOf, calculateTotalPrice, passengersOf } from './cabin';

it('the guest comes first, the others last first, and the total is in whole cents', () => {
  const passengers = passengersOf([{ cardno: 'B', price: 0.2 }, { cardno: 'A', price: 0.1, isDefault: true }, { cardno: 'C' }]);
  expect(passengers.map(({ cardno }) => cardno)).toEqual(['A', 'C', 'B']);
  expect([calculateTotalPrice(passengers), affiliatesOf(passengers)]).toEqual([0.1, []]);

  // Unrounded, 0.1 + 0.2 gives 0.30000000000000004. C has no price and adds 0.
  const everybody = passengers.map((passenger) => ({ ...passenger, isChecked: true }));
  expect([calculateTotalPrice(everybody), affiliatesOf(everybody)]).toEqual([0.3, ['C', 'B']]);
});
