import type { NumberOrText } from '../number-or-text';

export interface RestaurantsAvailabilityRequest {
  /** "yyyy-MM-dd HH:mm:ss" */
  readonly date: string;
  /** The whole party. */
  readonly adults: number;
  /** All restaurants if absent. */
  readonly restaurantId?: number;
  readonly servingPeriodIds?: readonly number[];
}

export interface RestaurantAvailability {
  readonly restaurantId: NumberOrText;
  readonly resortId?: NumberOrText;
  readonly areaId?: NumberOrText;
  readonly servingPeriodId?: NumberOrText;
  readonly ruleId?: NumberOrText;
  readonly sittings?: readonly Sitting[];
}

interface Sitting {
  /** Begins with "yyyy-MM-ddTHH:mm", in the restaurant's local time. */
  readonly dateTimeFrom: string;
  readonly availableGuests: number;
}

export interface VoucherReply {
  readonly voucher?: NumberOrText;
  /** "Roomreservation not found." when the stay has none. */
  readonly msg?: string;
}

export interface IhostAvailabilityRequest {
  readonly restaurantId: string;
  /** "yyyy-MM-dd HH:mm" */
  readonly dateTime: string;
  readonly covers: number;
  readonly channel: 'ALL';
}

/** A dining area. */
export interface IhostLocation {
  readonly id: NumberOrText;
  /** A JSON string of the names by app language. */
  readonly name: string;
  readonly hidden?: boolean;
  readonly slots?: readonly IhostSlot[];
}

export interface IhostSlot {
  /** "HH:mm" */
  readonly time: string;
  readonly available?: boolean;
  readonly tableName?: NumberOrText;
}
