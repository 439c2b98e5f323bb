import type { FoodOrderRecord } from './food-order';

export interface RoomServiceRecord extends FoodOrderRecord {
  readonly numberOfPersonsAsComment?: boolean;
  readonly reservationSurnameAsComment?: boolean;
  /** Delivery times for the next morning, in place of a date and a time. */
  readonly roomDiningBreakfastRanges?: readonly { readonly value: string; readonly label: string }[];
  readonly showBannerAtStart?: boolean;
  readonly bannerImage?: string;
  readonly footerButtonWidth?: string;
  readonly menuPageMarginBetweenItems?: string;

  /** The contact page asks to have the tray picked up. */
  readonly showPickUpTrayPage?: boolean;
  readonly zelmarReservationsHideStatus?: boolean;
  readonly hideContactButton?: boolean;
}
