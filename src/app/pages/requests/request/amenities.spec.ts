import type { AmenityType } from '../../../models/guest-request';
import { filterAmenitiesByGroup } from './amenities';

const amenities = [undefined, '', 'amenities', 'Amenities', 'Kids', 'kids', 7].map((groupName, id) => ({ id, groupName }) as AmenityType);

it.each([
  [undefined, [0, 1, 2]],
  ['KIDS', [4, 5]],
  ['amenities', [2, 3]],
  ['7', []],
])('the group %s offers the amenities %j', (group, ids) => {
  expect(filterAmenitiesByGroup(amenities, group).map(({ id }) => id)).toEqual(ids);
});
