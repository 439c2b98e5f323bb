/** A room booking of the guest. */
export interface MyBookingRecord {
  readonly pmsReservationId?: string;
  readonly confirmationNo?: string;
  readonly hotelName?: string;
  readonly room?: string;
  readonly roomType?: string;
  /** Seconds since 1970 */
  readonly checkInDateTimestamp?: number;
  readonly checkOutDateTimestamp?: number;
  /** The booking that the login is bound to. */
  readonly activeBooking?: boolean;
}
