import type { NumberOrText } from '../number-or-text';
import type { FoodAllergy, FoodCharValue } from './food-menu';

/** A line of a food cart. The members of both records travel in the order in which they stand here. */
export interface OrderLine {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly quantity: number;
  readonly comments?: string;
  /** The chosen extras, by group. */
  readonly foodchar: readonly { readonly id: NumberOrText; readonly name?: string; readonly values: readonly FoodCharValue[] }[];
  /** The line's total when it was first added; it doesn't follow the quantity. */
  readonly price: number;
  readonly unitPrice: number;
  readonly foodAllergies: readonly FoodAllergy[];
  readonly limitPerOrder?: number;
  readonly hidePrice?: boolean;
}

/** What goes to the pricer, and at checkout, completed with the room or table, to the kitchen. */
export interface OrderRequest {
  readonly datetime: string;
  readonly comments?: string;
  readonly voucher: '';
  readonly loyaltyvoucher: '';
  readonly order: readonly OrderLine[];
  readonly paymentMethod: string | null;
  readonly contactless: boolean | null;
  readonly roomNumber?: NumberOrText | null;
  readonly couvertNumber?: number | null;
  readonly tableNumber?: NumberOrText | null;
  readonly facilityId?: string;
}

export interface OrderPrice {
  readonly totalOrderPrice?: NumberOrText;
  /** The tray charge. */
  readonly roomCharge?: NumberOrText;
}

export interface PriceReply {
  readonly msg?: OrderPrice | null;
}

/** What the guest has entered on the first screen of an order. */
export interface OrderDetails {
  readonly dateTime: string;
  /** Set if the guest hasn't chosen the time, which then follows the clock by so many minutes. */
  readonly minutesAhead?: number;
  /** How long the time lasts, if the guest has chosen a slot. */
  readonly slotMinutes?: number;
  /** Null where the property doesn't ask for it. */
  readonly room: NumberOrText | null;

  /** In-room dining only. */
  readonly caption?: string;
  readonly reservationSurnameAsComment?: string | null;
  readonly numberOfPersonsAsComment?: number | null;

  /** Orders to a table only. */
  readonly facilityId?: string;
  readonly selectedTable?: NumberOrText | null;
  readonly couvert?: number | null;
}
