import type { NumberOrText } from './number-or-text';

/** Reserves a time at a restaurant, a spa or any other facility. */
export interface DefaultBookingRequest {
  readonly product: NumberOrText;
  /** The adults alone. */
  readonly people: string;
  readonly children: string;
  readonly infants: string;
  /** The day, a space, and the time as the timetable spells it. */
  readonly date: string;
  readonly text: string;
  readonly voucher: '';
  readonly named_room?: '';
  readonly lang: string;
}
