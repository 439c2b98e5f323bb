import type { ByProperty } from './values';

export interface RegisterBookingRecord {
  readonly confirmationPageImage?: string;
  /** The contact e-mail address for when a booking isn't found. */
  readonly emailPerHotel?: ByProperty<string>;
}
