import type { NumberOrText } from '../number-or-text';

/** A guest's request to the property. */
export interface GuestRequestRecord {
  readonly id: NumberOrText;
  /** "RoomService" and "FacilityFoodService" have an order attached; "ContactMe" is a contact request. */
  readonly class: string;
  readonly title?: string;
  readonly titleOnly?: string;
  /** The facility or service concerned. */
  readonly faculty?: string;
  readonly executedAt?: string;
  /** 8: the property proposes a new time. */
  readonly status?: NumberOrText;
  readonly statusName?: string;
  readonly withContact?: boolean;
  readonly withoutContactMessage?: string;
}

/** What was ordered with a request. */
export interface RequestOrder {
  readonly products?: readonly {
    readonly food?: string;
    readonly quantity?: NumberOrText;
    readonly totalPricePerProduct?: NumberOrText;
    readonly foodAllergies?: string;
    readonly comments?: string;
  }[];
  readonly orderComments?: string;
  readonly roomCharge?: NumberOrText;
  readonly totalPrice?: NumberOrText;
}
