import type { NumberOrText } from '../../../../models/number-or-text';
import { pointsToNextLevel } from './next-level';

type Value = NumberOrText | undefined;

it.each<[Value, Value, Value, number | undefined]>([
  ['1', '1000', ' 750 ', 250],
  [5, 1000, 1200, -200],
  [1, 1000, '999.9', 0.1],
  [1, 1000, '', 1000],
  [1, 1000, 1000, undefined],
  ['0', 1000, 750, undefined],
  ['', 1000, 750, undefined],
  ['soon', 1000, 750, undefined],
  [undefined, 1000, 750, undefined],
  [1, undefined, 750, undefined],
  [1, 1000, undefined, undefined],
])('with the switch %j, a level from %j and %j points, %j are missing', (pointstonextlevel, initialpoints, totalpoints, missing) => {
  expect(pointsToNextLevel({ cardData: { pointstonextlevel, linkData: { initialpoints } }, points: { totalpoints } })).toBe(missing);
});
