import type { NumberOrText } from '../number-or-text';

/** A reservation as the table system lists it; a cancellation must send the whole record back. */
export interface DidorazReservation {
  readonly id: NumberOrText;
  /** 1: active; -1 cancels it. */
  readonly status: number;
  /** Begins with "yyyy-MM-dd". */
  readonly reservationDateTime?: string;
  readonly restaurantName?: string;
  readonly restaurantId?: NumberOrText;
}

/** The guest's ids in the table system; the second is the fallback when the first is empty. */
export interface ExternalCustomerIds {
  readonly foreignReservationId?: NumberOrText;
  readonly didorazExternal?: NumberOrText;
}

export interface CancelBookingRequest {
  readonly bookingId?: NumberOrText;
  readonly integrationType?: string;
}

/** Cancelled when `success` is true or `messageId` is "SUCCESS_CANCEL_BOOKING". */
export interface CancelBookingReply {
  readonly success?: boolean;
  readonly messageId?: string;
}
