import type { GuestRequestRecord, RequestOrder } from '../src/app/models/my-bookings/guest-request-record.ts';
import type { EntityType } from '../src/app/models/reservation-event.ts';

/** The system that holds a booking: the property's own or an external one. Each has its own list in the app. */
export type Provider =
  | 'property'
  | 'aleno'
  | 'didoraz'
  | 'golfClubManager'
  | 'iHost'
  | 'merrowe'
  | 'mindbody'
  | 'morvayne'
  | 'pemmory'
  | 'restaurantBookings'
  | 'timeslots'
  | 'vidaZeduro';

/** A guest's booking, order or request. Each list endpoint maps it to its provider's format. */
export interface Booking {
  readonly id: number;
  readonly provider: Provider;
  /** A second system that lists and cancels it: the property passes a table on to its table system, say. */
  readonly alsoAt?: Provider;
  readonly title: string;
  /** The restaurant, the facility or the member of staff. */
  readonly place?: string;
  /** The property's clock time, held as this machine's local time; `timestampAt` gives the instant. */
  start: Date;
  end?: Date;
  /** "proposed": the property has offered the next hour. */
  status: 'pending' | 'proposed' | 'confirmed' | 'cancelled';
  readonly persons?: number;
  readonly price?: number;
  /** The facility or event. Only a booking that has one shows in the itinerary, which cancels a restaurant at Didoraz or iHost. */
  readonly entity?: { readonly id: number; readonly type: EntityType; readonly image: string };
  /** For a guest request: its `class`, such as "RoomService", and the order. */
  readonly request?: Pick<GuestRequestRecord, 'class'> & { readonly order?: RequestOrder };
}

export type NewBooking = Omit<Booking, 'id' | 'status'> & Partial<Pick<Booking, 'status'>>;
