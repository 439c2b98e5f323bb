import { acceptedByText, isRefused, requireAnswer } from './result-envelope';

it.each([
  [{ result: { nor: 0, msg: 'Too late' } }, true],
  [{ nor: '0', msg: 'Too late' }, true],
  [{ success: false }, true],
  [{ result: { isLoggedIn: '0', msg: 'Log in' } }, true],
  [{ result: { isLoggedIn: '0', message: 'Log in' } }, true],
  [{ result: { isLoggedIn: '0', nor: '1' } }, false],
  [{ reservationId: 7, result: { isLoggedIn: '0' } }, false],
  [{ result: { isLoggedIn: '0', tour: { status: 'BKD' } } }, false],
  [{ result: { isLoggedIn: '0', nor: null, tour: null, days: [], success: false }, data: null }, true],
  [{ msg: 'Thank you' }, false],
  [{ msg: 'Log in', result: { isLoggedIn: '0' } }, true],
  [acceptedByText({ msg: 'Thank you', result: { isLoggedIn: '0' } }), false],
  [acceptedByText({ msg: 'We are closed', result: { nor: '0' } }), true],
  [{ result: null }, false],
  [[], false],
  [null, false],
])('%j is a refusal: %s', (reply, expected) => {
  expect(isRefused(reply)).toBe(expected);
});

it.each([
  [{ result: { nor: '0', msg: 'Try later' } }, true],
  [{ nor: 0 }, true],
  [{ result: { nor: '0', isLoggedIn: '0' } }, false],
  [{ result: { nor: '1' } }, false],
  [{ result: [] }, false],
  [[], false],
  [null, false],
])('the look-up answered with %j fails: %s', (reply, fails) => {
  if (fails) expect(() => requireAnswer(reply)).toThrow();
  else expect(requireAnswer(reply)).toBe(reply);
});
