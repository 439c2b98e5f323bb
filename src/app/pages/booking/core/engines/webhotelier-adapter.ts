import type { NumberOrText } from '../../../../models/number-or-text';
import { recordsOf, textOf } from '../../../../models/records';
import type { BookingAvailabilityModel, BookingRoom } from '../models/booking';

interface WebHotelierRate {
  readonly id: NumberOrText;
  /** The room's name, which may hold HTML. */
  readonly room?: string;
  readonly type?: string;
  readonly board?: number;
  readonly rate?: string;
  readonly rate_desc?: string;
  readonly pricing?: { readonly price?: number; readonly discount?: number };
  readonly url?: { readonly photoM?: string };
}

export interface WebHotelierAvailability {
  readonly code?: string;
  readonly name?: string;
  readonly currency?: string;
  readonly url?: { readonly photoM?: string };
  readonly rates?: readonly WebHotelierRate[];
}

const BoardTypes: Readonly<Record<number, string>> = {
  1: 'All Inclusive',
  2: 'American',
  3: 'Bed & breakfast',
  4: 'Buffet breakfast',
  5: 'Caribbean breakfast',
  6: 'Continental breakfast',
  7: 'English breakfast',
  8: 'European plan',
  9: 'Family plan',
  10: 'Full board',
  11: 'Full breakfast',
  12: 'Half board',
  13: 'As brochured',
  14: 'Room only',
  15: 'Self catering',
  16: 'Bermuda',
  17: 'Dinner bed and breakfast plan',
  18: 'Family American',
  19: 'Breakfast',
  20: 'Modified',
  21: 'Lunch',
  22: 'Dinner',
  23: 'Breakfast & lunch',
};

const PRICE_SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const adaptRate = ({ id, room, type, board, rate, rate_desc, pricing, url }: WebHotelierRate): BookingRoom => {
  const boardName = BoardTypes[Number(board)] ?? '';
  return {
    id,
    name: (room ?? '').replace(/<[^>]*>?/g, ''),
    board: { id: boardName, label: boardName },
    discount: Number(pricing?.discount) || 0,
    ...Object.fromEntries(PRICE_SLOTS.map((slot) => [`rateRoom${slot}`, pricing?.price])),
    photos: [url?.photoM ?? ''],
    type,
    description: rate_desc,
    rate,
  };
};

export const adaptWebHotelierAvailability = ({ code, name, currency, url, rates }: WebHotelierAvailability): BookingAvailabilityModel => ({
  id: code ?? '',
  name: name ?? '',
  photo: url?.photoM ?? '',
  currency: currency ?? '',
  region: '',
  // A rate without an id can't be booked.
  rooms: recordsOf(rates)
    .filter(({ id }) => textOf(id))
    .map(adaptRate),
});
