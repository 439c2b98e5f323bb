import { currency } from '../session/hotel-settings';

export type Price = number | string | null | undefined;

/** Rounds an amount of money to two decimals. A half cent counts as such, although 1.005 * 100 is 100.49999999999999. */
export const roundPrice = (amount: number): number => Math.round(Number((amount * 100).toPrecision(15))) / 100;

/**
 * Parses a free-form price, such as "1.250,00" or "€ 12.50"; null if it contains no number.
 * A last separator before exactly three digits groups thousands, any other is the decimal point.
 */
export const readPrice = (price: Price): number | null => {
  if (typeof price === 'number') return Number.isFinite(price) ? roundPrice(price) : null;
  const [digits] = /-?\d[\d.,\s]*/.exec(price ?? '') ?? [];
  if (!digits) return null;
  const [, whole = '', decimals = ''] = /^(.*?)(?:[.,](\d{0,2}|\d{4,}))?$/.exec(digits.replace(/\s/g, '')) ?? [];
  return roundPrice(Number(`${whole.replace(/[.,]/g, '')}.${decimals}`));
};

const TWO_DECIMALS = { minimumFractionDigits: 2, maximumFractionDigits: 2 };

/** Formats a price for display, as in "1,250.00 EUR"; empty without a price. */
export const priceText = (price: Price, unit = currency()): string => {
  const amount = readPrice(price);
  return amount === null ? '' : `${amount.toLocaleString('en-US', TWO_DECIMALS)} ${unit}`.trim();
};

/** The same, but empty for a missing or non-numeric price, such as "on request". */
export const amountText = (price: Price): string => (price && !Number.isNaN(Number(price)) ? priceText(price) : '');
