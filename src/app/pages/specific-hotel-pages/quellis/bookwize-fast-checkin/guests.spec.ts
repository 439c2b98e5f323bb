/*
 * Checks which groups of guest forms may check in and how guests are spread over rooms. The first
 * table runs each form's values through stateOf and hands the states to validateGroupForm; the
 * second passes three complete forms to guestRecords.
 */
import { guestFields, guestRecords, stateOf, validateGroupForm } from './guests';

const fields = guestFields([{ value: 'SE', label: 'Sweden' }], String);
const complete = {
  Title: 'Unknown',
  FirstName: 'A',
  LastName: 'B',
  Gender: 'Unknown',
  Telephone: '0',
  Address: 'C',
  Country: 'SE',
  Email: 'a@b',
};

it.each([
  ['the lead guest alone', [complete, {}], true],
  ['a guest with only a birthday', [complete, { Birthday: '2001-01-01' }], true],
  ['a guest who was typed and erased', [complete, { FirstName: '' }], false],
  ['no lead guest', [{}, complete], false],
  ['a wrong e-mail address', [{ ...complete, Email: 'ab' }], false],
  ['no forms', [], false],
])('whether %s can check in', (_case, forms, isValid) => {
  expect(validateGroupForm(forms.map((values) => stateOf(fields, { values })))).toBe(isValid);
});

// For rooms of 1, 0 and 1e9, the second room is skipped; the last must not be expanded into a
// billion places.
it.each([
  [
    [2, 1],
    ['0.0', '0.1', '1.0'],
  ],
  [
    [1, 0, 1e9],
    ['0.0', '2.0', '2.1'],
  ],
  [[2], undefined],
])('three guests in rooms for %j take the places %j', (rooms, places) => {
  const records = guestRecords([{ values: complete }, { values: complete }, { values: complete }], rooms);
  expect(records?.map(({ RoomIndex, Index }) => `${RoomIndex}.${Index}`)).toEqual(places);
});
