import type { ValidatorFn } from '@angular/forms';
import type { ByProperty, CardType } from '../../../../configurations/model';
import type { NumberOrText } from '../../../../models/number-or-text';

const SWAP_CARDS: readonly CardType[] = [
  { id: 0, label: 'NO' },
  { id: 1, label: 'Visa' },
  { id: 2, label: 'MasterCard' },
];

const COMMON_CARDS: readonly CardType[] = [
  { id: 'Maes', label: 'Maestro' },
  { id: 'Visa', label: 'Visa' },
  { id: 'MC', label: 'MasterCard' },
];

const WEBHOTELIER_CARDS: readonly CardType[] = [{ id: 'JCB', label: 'JCB' }, ...COMMON_CARDS, { id: 'Union', label: 'UnionPay' }];

/** The cards on offer where the configuration names none. `code` is the WebHotelier property code, empty for SWAP. */
export const builtInCardTypes = (
  code: string,
  perHotel?: ByProperty<readonly CardType[]>,
  propertyId: NumberOrText = '',
): readonly CardType[] => {
  if (!code) return SWAP_CARDS;
  return perHotel ? (perHotel[propertyId] ?? COMMON_CARDS) : WEBHOTELIER_CARDS;
};

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** Groups the digits in fours. */
export const formatCardNumber = (text: string): string => digitsOf(text).replace(/\d{4}(?=\d)/g, '$& ');

/** Writes the digits as "MM/YY", and refuses a typed digit that makes no month. */
export const formatExpiry = (text: string): string => {
  const digits = digitsOf(text).slice(0, 4);
  if (digits.length > 2) return `${digits.slice(0, 2)}/${digits.slice(2)}`;
  return Number(digits) > (digits.length === 1 ? 1 : 12) ? digits.slice(0, -1) : digits;
};

/** An empty field passes; `Validators.required` reports that. */
const rule =
  (errorOf: (text: string) => string | undefined): ValidatorFn =>
  ({ value }) => {
    const error = value ? errorOf(String(value)) : undefined;
    return error ? { [error]: true } : null;
  };

/** A leading 0 would be lost, since WebHotelier takes the card as a number. */
export const validCardNumber = rule((text) => {
  if (text.startsWith('0')) return 'isValidCard';
  return /^\d{12,19}$/.test(digitsOf(text)) ? undefined : 'length';
});

export const validExpiry = rule((text) => {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  if (!month) return 'format';
  // A card is good until its month ends; Date counts months from 0, so this is the first moment after that.
  return new Date(Number(`20${year}`), Number(month)) > new Date() ? undefined : 'expired';
});

export const validCvv = rule((text) => (/^\d{3,4}$/.test(text.trim()) ? undefined : 'format'));
