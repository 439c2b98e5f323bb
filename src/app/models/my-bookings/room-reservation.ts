import type { NumberOrText } from '../number-or-text';

export type ReservationSegment = 'active' | 'upcoming' | 'past';

/** A room that the guest has booked. */
export interface RoomReservationRecord {
  readonly reservationId: NumberOrText;
  readonly hotelName?: string;
  /** Preformatted for display */
  readonly checkInDate?: string;
  readonly checkOutDate?: string;
  /** Seconds since 1970 */
  readonly checkInDateTimestamp?: number;
  readonly checkOutDateTimestamp?: number;
  readonly adults?: NumberOrText;
  readonly children?: NumberOrText;
  readonly infants?: NumberOrText;
  readonly room?: string;
}

/** The response holds its list under the segment's name. */
export type RoomReservations<S extends ReservationSegment> = Readonly<Partial<Record<S, readonly RoomReservationRecord[]>>>;
