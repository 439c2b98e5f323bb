import type { NumberOrText } from './number-or-text';

/** What a property charges and how it greets its guests. */
export interface HotelSettings {
  readonly currency?: string | null;
  readonly roomServiceChargePrice?: NumberOrText | null;
  /** Minutes that an order needs. */
  readonly roomserviceTimeAhead?: NumberOrText | null;
  readonly welcomeMessage?: string | null;
}
