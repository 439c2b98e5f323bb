import type { NumberOrText } from './number-or-text';

/** A property's charges and welcome message. */
export interface HotelSettings {
  readonly currency?: string | null;
  readonly roomServiceChargePrice?: NumberOrText | null;
  /** Lead time of an order, in minutes. */
  readonly roomserviceTimeAhead?: NumberOrText | null;
  readonly welcomeMessage?: string | null;
}
