import type { ByProperty } from './values';

export interface RegisterBookingRecord {
  readonly confirmationPageImage?: string;
  /** The property's name in the confirmation's advice on future stays. */
  readonly propertyName?: string;
  /** The contact e-mail address for when a booking isn't found. */
  readonly emailPerHotel?: ByProperty<string>;
}
