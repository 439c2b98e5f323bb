/*
 * Combines the records of the separate areas into one configuration type and re-exports the model,
 * so other code can import from this one place. The type-only imports serve the interface at the
 * end and vanish at compile time, while the `export *` lines carry the names onward. Those pass on
 * exported names only, so helpers such as `HomeView` and `LoyaltyTier` stay private to their
 * modules. A new area needs an import, an export and a key.
 */
import type { BookingRecord } from './booking';
import type { ChooserRecord } from './chooser';
import type { CuisineRecord } from './cuisine';
import type { EventsRecord } from './events';
import type { FacilityReservationRecord } from './facility-reservation';
import type { FastCheckInRecord } from './fast-check-in';
import type { FinalViewHolderRecord } from './final-view-holder';
import type { GlobalRecord } from './global';
import type { GuestServicesRecord } from './guest-services';
import type { HomepageRecord } from './homepage';
import type { ListPageRecord } from './list-page';
import type { LoginRecord } from './login';
import type { LoyaltyRecord } from './loyalty';
import type { MaintenanceRecord } from './maintenance';
import type { MapRecord } from './map';
import type { ProfileRecord } from './profile';
import type { RegisterBookingRecord } from './register-booking';
import type { ReservationsRecord } from './reservations';
import type { RoomServiceRecord } from './room-service';
import type { ScrollViewHolderRecord } from './scroll-view-holder';
import type { SideBarRecord } from './side-bar';
import type { TabsRecord } from './tabs';
import type { WalkthroughRecord } from './walkthrough';

export * from './booking';
export * from './chooser';
export * from './cuisine';
export * from './environment';
export * from './events';
export * from './facility-reservation';
export * from './fast-check-in';
export * from './final-view-holder';
export * from './food-order';
export * from './global';
export * from './guest-services';
export * from './homepage';
export * from './list-page';
export * from './login';
export * from './loyalty';
export * from './maintenance';
export * from './map';
export * from './profile';
export * from './register-booking';
export * from './reservations';
export * from './room-service';
export * from './scroll-view-holder';
export * from './side-bar';
export * from './tabs';
export * from './values';
export * from './walkthrough';

/** The configuration of one property or group of properties. Where a record or key is absent, screens use their defaults. */
export interface ConfigurationSet {
  /**
   * The first three records are required, unlike the rest, so code can read `global.hotelId`
   * without checking for `global` itself. The value read may still be undefined, because the keys
   * of `GlobalRecord` are optional.
   */
  readonly global: GlobalRecord;
  readonly homepage: HomepageRecord;
  readonly tabs: TabsRecord;
  readonly sideBar?: SideBarRecord;
  readonly login?: LoginRecord;
  readonly walkthrough?: WalkthroughRecord;
  /**
   * Once given, this record needs `look` and `tiles`; an empty object, which would do for
   * `cuisine` or `events`, doesn't compile here.
   */
  readonly chooser?: ChooserRecord;

  readonly scrollViewHolder?: ScrollViewHolderRecord;
  readonly listPage?: ListPageRecord;
  readonly finalViewHolder?: FinalViewHolderRecord;
  readonly map?: MapRecord;

  readonly booking?: BookingRecord;
  readonly registerBooking?: RegisterBookingRecord;
  readonly reservations?: ReservationsRecord;
  readonly cuisine?: CuisineRecord;
  readonly roomService?: RoomServiceRecord;
  /**
   * Includes the inherited food-order keys, so a payment list for table orders goes here.
   */
  readonly facilityReservation?: FacilityReservationRecord;
  readonly events?: EventsRecord;
  readonly loyalty?: LoyaltyRecord;
  readonly profile?: ProfileRecord;
  readonly guestServices?: GuestServicesRecord;
  readonly maintenance?: MaintenanceRecord;
  readonly fastCheckIn?: FastCheckInRecord;
}
