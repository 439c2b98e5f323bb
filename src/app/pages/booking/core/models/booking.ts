import type { NumberOrText } from '../../../../models/number-or-text';

/** A hotel that the search form offers. */
export interface BookingHotelModel {
  /** A WebHotelier property code or a SWAP hotel id. */
  readonly id: string;
  readonly name: string;
}

/** A meal plan. */
export interface Board {
  readonly id: string;
  readonly label: string;
}

/** The price of an offer for the whole stay, by the room of the party that it fills: `rateRoom1` to `rateRoom9`. */
type PriceSlots = Readonly<Partial<Record<`rateRoom${number}`, NumberOrText | null>>>;

/** An offer: a room with a board and a price. WebHotelier calls it a rate. */
export interface BookingRoom extends PriceSlots {
  readonly id: NumberOrText;
  readonly name: string;
  readonly board: Board;
  readonly discount: number;
  /** URLs or, with SWAP, image names; one empty string if there is no photo. */
  readonly photos: readonly string[];
  /** WebHotelier's room type code. */
  readonly type?: string;
  /** HTML */
  readonly description?: string;
  /** The name of WebHotelier's rate. */
  readonly rate?: string;
}

/** What one hotel offers for one search. */
export interface BookingAvailabilityModel {
  readonly id: string;
  readonly name: string;
  readonly photo: string;
  readonly currency: string;
  readonly region: string;
  readonly rooms: readonly BookingRoom[];
  /** The SWAP session in which these offers can be booked. */
  readonly sessionId?: string;
}

export interface RoomParty {
  readonly adults: number;
  /** One of `childrenAges` for each child. */
  readonly ages: readonly string[];
}

export interface SearchForm {
  /** Empty for all hotels, which only SWAP can search. */
  readonly hotelId: string;
  readonly bookingCode: string | null;
  readonly voucherCode: string | null;
  readonly startDate: string;
  readonly endDate: string;
  readonly rooms: readonly RoomParty[];
}

export interface SearchData {
  readonly form: SearchForm;
  /** The WebHotelier property code; empty for SWAP. */
  readonly code: string;
  /** The result of a search over all hotels. */
  readonly hotels?: readonly BookingAvailabilityModel[];
  /** The hotel whose offers are shown. */
  readonly hotel?: BookingAvailabilityModel;
}

export type HotelSearch = SearchData & { readonly hotel: BookingAvailabilityModel };

/** Something that WebHotelier sells with a rate. */
export interface Extra {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly description?: string;
  readonly photo?: string;
  /** Per unit; this is what counts in the total. */
  readonly price?: NumberOrText;
  /** The price on the room's page. */
  readonly extra_price?: NumberOrText;
  readonly per_day?: NumberOrText | boolean;
  readonly per_adult?: NumberOrText | boolean;
  readonly per_child?: NumberOrText | boolean;
  readonly per_infant?: NumberOrText | boolean;
  /** 1 makes it a yes-or-no choice, more a counter. */
  readonly max_quantity?: NumberOrText;
  readonly required?: NumberOrText;
}

export interface ChosenExtra {
  readonly extra: Extra;
  readonly quantity: number;
}

/** Quantities, keyed by "extra_" and the extra's id. */
export type ExtrasPayload = Readonly<Record<string, number>>;

export interface GuestDetails {
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly phone: string;
  readonly email: string;
  readonly address: string;
  readonly postal: string;
  readonly city: string;
  readonly country: { readonly name: string; readonly code: string };
  readonly requests: string;
}

/** For a bank transfer, the card members are empty. */
export interface PaymentDetails {
  readonly cvv: string;
  /** Digits only. */
  readonly number: string;
  /** As in "07/2027". */
  readonly expirationDate: string;
  readonly type: NumberOrText;
  readonly name: string;
  readonly payment_method: '' | 'BANK';
}

export interface BookingData extends GuestDetails, PaymentDetails {
  /** One record of one member for each extra. */
  readonly extras: readonly ExtrasPayload[];
  readonly totalPrice: number;
}

export interface BookingOutcome {
  readonly reference: string;
  readonly msg: string;
}
