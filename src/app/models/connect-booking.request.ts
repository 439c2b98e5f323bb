import type { NumberOrText } from './number-or-text';

/** Names a booking: by its number and a surname, or by the guest, the property and the dates. */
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
