import type { EntityTag } from './facility-record';
import type { NumberOrText } from './number-or-text';

export type EntityType = 'RESTAURANT' | 'FACILITY' | 'SPA' | 'EVENTS';

/** Requests the guest's own bookings or the property's programme. */
export interface ReservationEventsRequest {
  readonly resId?: NumberOrText;
  readonly date?: string | null;
  /** "ITINERARY" or "TODAY" */
  readonly type?: string;
  /** All types if none is given. */
  readonly entityType?: readonly string[];
  /** "1" requests test reservations. */
  readonly demo?: '0' | '1';
  readonly hotelId?: number;
}

/** A booking of the guest, or an entry of the property's programme. */
export interface ReservationEvent {
  readonly entityId?: NumberOrText;
  /** One of `EntityType`, in any letter case. */
  readonly entityType?: string;
  /** The external system that holds the booking. */
  readonly integrationType?: string;
  /** Order id of an activity. */
  readonly leistacc?: string;
  readonly title?: string;
  readonly name?: string;
  readonly description?: string;
  readonly place?: string;
  readonly persons?: NumberOrText;
  /** "yyyy-MM-dd", a space and the time. */
  readonly startDate?: string;
  /** Seconds since 1970 */
  readonly startDateTimestamp?: number;
  readonly endDateTimestamp?: number;
  readonly reservationFirstName?: string;
  readonly reservationLastName?: string;
  readonly reservationEmail?: string;
  readonly room?: string;
  readonly image?: string;
  readonly coverImage?: string;
  readonly entityImage?: string;
  readonly entityImage1?: string;
  readonly entityCategoryImage?: string;
  readonly workingHoursDescription?: string;
  readonly ageRangeDescription?: string;
  readonly entityTags?: readonly EntityTag[];
}
