import type { ByProperty } from './values';

export interface RegisterBookingRecord {
  readonly confirmationPageImage?: string;
  /** Whom to write to when a booking isn't found. */
  readonly emailPerHotel?: ByProperty<string>;
}
