import type { NumberOrText } from './number-or-text';

/** Identifies a booking by number and surname, or by guest, property and dates. */
export interface ConnectBookingRequest {
  readonly bookingNumber?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly checkIn?: string;
  readonly checkOut?: string;
  readonly hotelId?: NumberOrText;
  readonly customerId?: NumberOrText;
  readonly ignorePast?: boolean;
  readonly reservationId?: NumberOrText;
}

export interface ConnectBookingReply {
  /** "SUCCESS_BOOKING_FOUND" when the booking now belongs to the guest's account. */
  readonly messageDescription?: string;
}
