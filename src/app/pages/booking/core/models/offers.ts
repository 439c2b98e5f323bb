import type { NumberOrText } from '../../../../models/number-or-text';
import { daysBetween } from '../../../../services/utils/format/days';
import { roundPrice } from '../../../../services/utils/format/prices';
import type { Board, BookingAvailabilityModel, BookingRoom, ChosenExtra, Extra, ExtrasPayload, SearchData, SearchForm } from './booking';

export const nightsOf = ({ startDate, endDate }: SearchForm): number => daysBetween(startDate, endDate);

/** How many offers the guest chooses: a WebHotelier rate covers the whole party, a SWAP offer one room. */
export const slotCount = ({ code, form }: SearchData): number => (code ? 1 : form.rooms.length);

/** The price of an offer in a slot, counted from 0, as the engine gave it. */
export const slotRate = (offer: BookingRoom, slot: number): NumberOrText => offer[`rateRoom${slot + 1}`] ?? '';

/** The same as a number; NaN if the offer can't fill the slot. The text "0.00" is a price, the number 0 is none. */
export const slotPrice = (offer: BookingRoom, slot: number): number => Number(slotRate(offer, slot) || NaN);

export const offersForSlot = (offers: readonly BookingRoom[], slot: number): BookingRoom[] =>
  offers.filter((offer) => Number.isFinite(slotPrice(offer, slot)));

/** Ids are compared as strings, which is how a URL holds them. */
export const findOffer = (offers: readonly BookingRoom[], id: NumberOrText | undefined, slot: number): BookingRoom | undefined =>
  offersForSlot(offers, slot).find((offer) => String(offer.id) === String(id));

/** The slots that both engines price. */
const COMMON_SLOTS = [0, 1, 2];

/** A hotel's lowest price per night, rounded; undefined if it has no rate. */
export const findMinRoomPrice = ({ rooms }: BookingAvailabilityModel, nights: number): number | undefined => {
  const prices = rooms.flatMap((offer) => COMMON_SLOTS.map((slot) => slotPrice(offer, slot))).filter(Number.isFinite);
  return prices.length ? Math.round(Math.min(...prices) / nights) : undefined;
};

export const boardsOf = (offers: readonly BookingRoom[]): Board[] =>
  offers.map(({ board }) => board).filter((board, i, all) => all.findIndex(({ id }) => id === board.id) === i);

const byPrice = (a: BookingRoom, b: BookingRoom): number =>
  COMMON_SLOTS.map((slot) => slotPrice(a, slot) - slotPrice(b, slot)).find(Number.isFinite) ?? 0;

const byName = (a: BookingRoom, b: BookingRoom): number => Number(a.name > b.name) - Number(a.name < b.name);

export const sortingOptions = [
  { id: 1, label: 'Price - Ascending', compare: byPrice, reverse: false },
  { id: 2, label: 'Price - Descending', compare: byPrice, reverse: true },
  { id: 3, label: 'Room Name - Ascending', compare: byName, reverse: false },
  { id: 4, label: 'Room Name - Descending', compare: byName, reverse: true },
] as const;

export const sortOffers = (offers: readonly BookingRoom[], sortId: number): BookingRoom[] => {
  const { compare, reverse } = sortingOptions.find(({ id }) => id === sortId) ?? sortingOptions[0];
  const sorted = [...offers].sort(compare);
  return reverse ? sorted.reverse() : sorted;
};

/** A required extra counts at least once. */
export const minQuantity = ({ required }: Extra): number => (Number(required) === 1 ? 1 : 0);

export const extraPrice = ({ extra, quantity }: ChosenExtra): number => roundPrice((Number(extra.price) || 0) * quantity);

/** The chosen offers, each at the price of its own slot, plus the extras. */
export const calculateTotalPrice = (offers: readonly BookingRoom[], extras: readonly ChosenExtra[]): number =>
  roundPrice([...offers.map(slotPrice), ...extras.map(extraPrice)].reduce((sum, price) => sum + price, 0));

/** The last extra comes first. */
export const constructExtrasPayload = (extras: readonly ChosenExtra[]): ExtrasPayload =>
  Object.fromEntries(
    extras
      .filter(({ quantity }) => quantity > 0)
      .map(({ extra, quantity }) => [`extra_${extra.id}`, quantity] as const)
      .reverse(),
  );

/** An engine's amount for display, as in "EUR 1,234.50". */
export const amountIn = (currency: string, amount: number): string =>
  `${currency} ${amount.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`;
