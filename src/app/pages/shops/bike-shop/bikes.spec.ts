/*
 * Checks how ticks build up the choices for a bike and which broken rule is reported for them.
 * Each case is a short string of taps that `ticked` replays through `withTick` from an empty list.
 */
import type { BikeCharacteristic, ChosenCharacteristic } from '../../../models/shops/bike';
import { validateCharacteristics, withTick } from './bikes';

const size: BikeCharacteristic = { id: 1, name: 'Size', values: ['S', 'L'], required: true };
const colour: BikeCharacteristic = { id: 2, name: 'Colour', values: ['red', 'blue'] };
const gear: BikeCharacteristic = { id: 3, name: 'Gear', values: ['lock', 'bell'], multiValue: true };
const offered = [size, colour, gear];

/** Ticks the values in turn; a leading minus unticks. */
const ticked = (taps: string) =>
  taps.split(' ').reduce<readonly ChosenCharacteristic[]>((chosen, tap) => {
    // For '-red' the value is 'red', which differs from the tap and so counts as an untick.
    const value = tap.replace('-', '');
    return withTick(
      chosen,
      offered.find(({ values }) => values.includes(value))!,
      value,
      value === tap,
    );
  }, []);

// 'red blue' breaks two rules, but Size is offered first and has no tick, so the answer is
// 'missing'.
it.each([
  ['S', undefined],
  ['S red lock bell', undefined],
  ['S L', 'tooMany'],
  ['S red blue', 'tooMany'],
  ['red blue', 'missing'],
  ['S -S', 'missing'],
])('the ticks "%s" break the rule %s', (taps, problem) => {
  expect(validateCharacteristics(offered, ticked(taps))).toBe(problem);
});

it('choices keep the order of their ticks, and an emptied one goes', () => {
  expect(ticked('red bell L lock -red')).toEqual([
    { id: 3, name: 'Gear', values: ['bell', 'lock'] },
    { id: 1, name: 'Size', values: ['L'] },
  ]);
});
