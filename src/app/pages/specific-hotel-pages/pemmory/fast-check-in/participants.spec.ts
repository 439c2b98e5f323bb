/*
 * Pins down what the look-up sends, how birthdays are prefilled and when passport data is left out
 * of a check-in.
 */
import { checkInBody, lookUpBody, prefilled } from './participants';

it.each([
  [' Marlow', { Email: '', PaxName: ' Marlow' }],
  ['a@b ', { Email: 'a@b ', PaxName: '' }],
])('the look-up sends %j as typed', (entry, sent) => {
  expect(lookUpBody('7 ', entry).BookingContext).toEqual({ BookingNo: '7 ', ...sent, LockBooking: 'F' });
});

// The second case has a zone 14 hours ahead: converted to UTC it would fall on 11 March, so the
// day must be cut from the text.
it.each([
  ['1984-03-12', '1984-03-12'],
  ['1984-03-12T00:00:00+14:00', '1984-03-12'],
  ['12/03/1984', ''],
  [undefined, ''],
])('the birthday %j is prefilled as %j', (DateOfBirth, shown) => expect(prefilled({ DateOfBirth }).DateOfBirth).toBe(shown));

it('a passport whose number has been erased is not sent', () => {
  const participant = { PersonNo: 7, PassportData: { PassportNo: 'X', PassportIssuedAt: 'Oslo' } };
  const body = checkInBody({ ParticipantList: { ParticipantData: [participant] } }, [{ ...prefilled(participant), PassportNo: '' }]);
  expect(JSON.stringify(body)).not.toMatch(/Passport|Oslo/);
});
