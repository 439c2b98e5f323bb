import type { NumberOrText } from '../number-or-text';

// Bookings from external providers, each in its provider's own format.

export interface AlenoReservation {
  readonly reservationId: NumberOrText;
  readonly restaurantName?: string;
  readonly selectedDate?: string;
  /** "reserved" or "canceled" */
  readonly status?: string;
}

export interface MindbodyVisitRecord {
  readonly AppointmentID: NumberOrText;
  readonly Name?: string;
  readonly StartDateTime?: string;
  readonly Staff?: { readonly Name?: string };
}

export interface VidaZeduroRequest {
  /** Requests the provider's test data. */
  readonly test: boolean;
  readonly email: string;
}

export interface VidaZeduroCancelation extends VidaZeduroRequest {
  readonly bookingId: NumberOrText;
  readonly orderId?: NumberOrText;
  readonly voucher?: NumberOrText;
}

export interface VidaZeduroTransactionRecord {
  readonly transaction_id: NumberOrText;
  readonly product?: { readonly name?: string };
  readonly bookings?: readonly {
    readonly id: NumberOrText;
    /** "DD-MM-YYYY" */
    readonly date?: string;
    readonly time?: string;
    readonly flag?: { readonly name?: string };
  }[];
}

export interface IhostReservation {
  readonly reservationDetails?: {
    readonly reservationName?: string;
    readonly arrivalTime?: string;
    readonly reservationsStatus?: string;
  };
  readonly customerDetails?: { readonly name?: string; readonly surname?: string };
}

export interface MorvayneActivityRecord {
  readonly id: NumberOrText;
  readonly event_name?: string;
  readonly service_name?: string;
  /** Seconds since 1970 */
  readonly rdate?: NumberOrText;
  /** 1 active, 0 cancelled */
  readonly status?: NumberOrText;
  readonly statusName?: string;
}

/** A shore tour of the cruise line. */
export type BookedTour = readonly [abbreviation?: string, startDate?: string];

export interface SpaHistoryEntry {
  readonly treatmentName?: string;
  readonly appointmentDateTime?: string;
  /** "Active", "Cancelled" or another text */
  readonly status?: string;
}

export interface ActivityBookingRecord {
  readonly booking_id: NumberOrText;
  /** "pending", "confirmed", "cancelled" or another text */
  readonly booking_status?: string;
  readonly booking_price?: NumberOrText;
  readonly calendar?: string;
  readonly slots?: readonly { readonly booking_date?: string; readonly start_time?: string; readonly end_time?: string }[];
}

export interface RestaurantBookingRecord {
  readonly id: NumberOrText;
  /** "pending", "confirmed", "cancelled" or another text */
  readonly status?: string;
  readonly restaurant_name?: string;
  readonly people?: NumberOrText;
  readonly dt?: string;
  readonly dt_to?: string;
  readonly created?: string;
  readonly total?: NumberOrText;
  readonly payment_method?: string;
}
