/*
 * Fixes the ends of the check-in window to the millisecond and the way an address template is
 * filled. The moment is passed to checkDate, so the result doesn't depend on the day of the run.
 */
import { checkDate, checkInAddress } from './passport-scan-check-in.service';

const HOUR = 3600 * 1000;
/**
 * A date without a time is read as midnight UTC, as in checkDate.
 */
const checkIn = Date.parse('2030-06-20');

it.each([
  ['15 days before', checkIn - 15 * 24 * HOUR, true],
  ['a moment earlier', checkIn - 15 * 24 * HOUR - 1, false],
  ['12 hours before', checkIn - 12 * HOUR, true],
  ['a moment later', checkIn - 12 * HOUR + 1, false],
])('%s the web check-in is open: %s', (_when, now, open) => expect(checkDate('2030-06-20', now)).toBe(open));

it('there is no web check-in without a day', () => expect([checkDate(), checkDate('soon')]).toEqual([false, false]));

it('a name can’t change the address of the check-in page', () => {
  const address = checkInAddress('https://check.example/7?code=booking_code&lastname=last_name', {
    reservationId: 20714,
    reservationSurname: "O'Hara & $& Söhne #1",
  });
  // In a plain replacement string, $& would insert the matched placeholder; here it has to arrive
  // as typed.
  expect(Object.fromEntries(new URL(address).searchParams)).toEqual({ code: '20714', lastname: "O'Hara & $& Söhne #1" });
});

it('the login’s surname stands in for the reservation’s', () => expect(checkInAddress('last_name', { surname: 'Marlow' })).toBe('Marlow'));
