/*
 * Checks the rules for guests taken over from a booking, the limits on age and party size, the
 * guest form and the consents. The form cases go through the real table and the real field check,
 * so they cover how the two work together. Tables of cases hold the edges, with the expected
 * result as the last column.
 */
import { wrongFields } from '../../../components/fields/person-form/person-fields';
import type { CheckInFormFields, CheckInGuest } from '../../../models/check-in/fast-check-in';
import { consentsOf } from './consents';
import { fetchedTable } from './fetched-table';
import { isMinor, isPartyFull, takeOver } from './guest-rules';

describe('taking a booking’s guests over', () => {
  // `room` isn't in the map and goes, `visa` is missing in the entry and becomes null, and
  // `guestID` comes back as `guestId`. The callback sees the birthday after it has become null,
  // hence `valid: false`.
  it('keeps the map’s keys only, and tests the record as it is taken over', () => {
    const entry = { firstName: 'Ada', phone: 0, birthday: '1990-01-01', room: '214', guestID: 7 };
    expect(takeOver([entry], { firstName: {}, phone: {}, birthday: {}, visa: {} }, ({ birthday }) => !!birthday)).toEqual([
      { firstName: 'Ada', phone: null, birthday: null, visa: null, isMaster: false, guestId: 7, valid: false },
    ]);
  });

  // The order within each group must hold too: the flags false, true, false, true on guests 1 to 4
  // give 2, 4, 1, 3.
  it('puts lead guests first, and leaves their flags alone', () => {
    const entries = [false, true, false, true].map((isMaster, i) => ({ isMaster, guestID: i + 1 }));
    expect(takeOver(entries, {}, () => true).map(({ guestId, isMaster }) => [guestId, isMaster])).toEqual([
      [2, true],
      [4, true],
      [1, false],
      [3, false],
    ]);
  });
});

// Who turns 18 on the day itself is no longer a minor, and who does so a day later still is. A
// missing birthday doesn't make a minor.
it.each([
  ['2012-05-10', false],
  ['2012-05-11', true],
  ['2030-05-10', true],
  [null, false],
])('born on %s is a minor on 10 May 2030: %s', (birthday, expected) => {
  // Months count from 0, so 4 is May. At half past midnight, the UTC date is still 9 May in time
  // zones ahead of UTC, so a calculation with UTC days would fail there.
  expect(isMinor(birthday, new Date(2030, 4, 10, 0, 30))).toBe(expected);
});

// Numbers may come as strings: '2' and '1' must add up to 3, not join to '21', or a party of three
// wouldn't be full. With no booking, or with 0 people, there is no limit.
it.each([
  [2, { people: '2', children: '1' }, false],
  [3, { people: '2', children: '1' }, true],
  [2, { people: 2 }, true],
  [4, { people: 2, children: 1 }, true],
  [9, { people: 0, children: 1 }, false],
  [9, undefined, false],
])('a party of %i fills %j: %s', (size, booking, expected) => {
  expect(isPartyFull(size, booking)).toBe(expected);
});

describe('the guest form', () => {
  // Returns the keys of the fields that fail for these values. `String` stands in for the
  // translation and gives each text key back unchanged.
  const wrongKeys = (map: CheckInFormFields, values: CheckInGuest, party: CheckInGuest[] = [], index?: number) =>
    wrongFields(fetchedTable(map).fields(values, { party, index, countries: [], text: String }), values).map(({ key }) => key);

  it.each([
    ['another guest’s', 'b@x.example', 0, ['email']],
    ['any guest’s, for a new one', 'a@x.example', undefined, ['email']],
    ['the guest’s own', 'a@x.example', 0, []],
    ['one in other letters', 'B@x.example', 0, []],
    ['a second blank one', '', 0, []],
  ])('and an e-mail that is %s', (_name, email, index, wrong) => {
    expect(wrongKeys({ email: {} }, { email }, [{ email: 'a@x.example' }, { email: 'b@x.example' }, { email: '' }], index)).toEqual(wrong);
  });

  // A passport isn't among the options, so it counts as no answer. With `dlCard` the choice is
  // answered, and the document's own required number is reported instead.
  it.each([
    [null, ['document']],
    ['passport', ['document']],
    ['dlCard', ['dlNumber']],
  ])('with a required document, and %s chosen', (document, wrong) => {
    const options = { dlCard: { fields: { dlNumber: { required: true } } } };
    expect(wrongKeys({ document: { required: true, options } }, { document })).toEqual(wrong);
  });

  it.each([null, {}, { passport: null }])('doesn’t ask for a required document that none of the options %j names', (options) => {
    const map = { document: { required: true, options } } as unknown as CheckInFormFields;
    expect(wrongKeys(map, { document: null })).toEqual([]);
  });

  // Opening an empty party without an index gives a new guest, who becomes the lead guest. Both
  // names are saved as null although the map knows just `visa`.
  it('saves both names and unknown keys, also where the map has no input for them', () => {
    const table = fetchedTable({ visa: {} });
    expect(table.save(table.open([]))).toEqual({ visa: null, firstName: null, lastName: null, isMaster: true, guestID: null, valid: true });
  });

  // Fails if the details that `open` lifts to the top level are still there after `save`.
  it('saves a reopened guest as it was', () => {
    const table = fetchedTable({ document: { options: { idCard: {} } } });
    const documentInfo = { idNumber: '1', idExpiration: null, idPhoto: 'JPEG' };
    const guest = { firstName: 'Ada', lastName: 'Marlow', document: 'idCard', documentInfo, valid: true };
    expect(table.save(table.open([guest], 0))).toEqual(guest);
  });
});

// The values stand in the order marketing, personal data, privacy, terms. Marketing has no text
// and is null, untouched personal data is false, and the terms were unticked, so they are false
// both times. The flag changes privacy alone, from null to false.
it.each([
  [false, [null, false, null, false]],
  [true, [null, false, false, false]],
])('consents without a text or a touch, where the legal ones are required: %s', (areRequired, values) => {
  const texts = { ConsentPersonalDataText: 'Data', ConsentPrivacyText: 'Privacy', ConsentTnCDataText: 'Terms' };
  expect(Object.values(consentsOf({ acceptTermsAndConditions: false }, texts, areRequired))).toEqual(values);
});
