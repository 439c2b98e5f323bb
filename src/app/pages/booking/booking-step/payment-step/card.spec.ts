/*
 * Checks the card lists, the formatting while typing and the validators through tables of input
 * and expected result.
 */
import { FormControl } from '@angular/forms';
import { booking } from '../../../../configurations/nurbain/booking';
import { builtInCardTypes, formatCardNumber, formatExpiry, validCardNumber, validCvv, validExpiry } from './card';

// Gives back the real clock after the test that sets the date.
afterEach(() => vi.useRealTimers());

// An empty code wins over the hotel's own lists; an unlisted id falls back to the common cards.
it.each([
  ['', booking, 1, '0 1 2'],
  ['CODE', {}, 1, 'JCB Maes Visa MC Union'],
  ['CODE', booking, '1', 'DIN Disc Maes Visa MC'],
  ['CODE', booking, 2, 'Maes Visa MC AmEx'],
  ['CODE', booking, undefined, 'Maes Visa MC'],
])('a hotel takes its cards (%#)', (code, { cardTypesPerHotel }, id, cards) => {
  expect(
    builtInCardTypes(code, cardTypesPerHotel, id)
      .map((card) => card.id)
      .join(' '),
  ).toBe(cards);
});

// The 3 of '13' is refused, as there is no month 13, while '12/' loses its slash so that it can be
// deleted.
it.each([
  [formatCardNumber, '4111-1111 11x11 111', '4111 1111 1111 111'],
  [formatCardNumber, '41111111', '4111 1111'],
  [formatExpiry, '4', ''],
  [formatExpiry, '13', '1'],
  [formatExpiry, '12/', '12'],
  [formatExpiry, '122', '12/2'],
  [formatExpiry, '07-27', '07/27'],
])('formats what is typed (%#)', (format, typed, shown) => {
  expect(format(typed)).toBe(shown);
});

it.each([
  [validCardNumber, '4111 1111 111', 'length'],
  [validCardNumber, '4111 1111 1111', ''],
  [validCardNumber, '4111 1111 1111 1111 111', ''],
  [validCardNumber, '4111 1111 1111 1111 1111', 'length'],
  [validCardNumber, '0111 1111 1111 1111', 'isValidCard'],
  [validExpiry, '12/30', ''],
  [validExpiry, '11/30', 'expired'],
  [validExpiry, '13/31', 'format'],
  [validExpiry, '00/31', 'format'],
  [validExpiry, '12/3', 'format'],
  [validCvv, '012 ', ''],
  [validCvv, '12', 'format'],
  [validCvv, '12a', 'format'],
])('checks what is typed on the last day of 2030 (%#)', (validator, text, error) => {
  // Month 11 is December: 12/30 has one hour left, 11/30 ended a month ago.
  vi.setSystemTime(new Date(2030, 11, 31, 23));
  expect(Object.keys(new FormControl(text, validator).errors ?? {}).join()).toBe(error);
});
