import type { NumberOrText } from '../../models/number-or-text';
import type { ByLanguage, ByProperty, DetailsField, StyleMap } from './values';

/** Kinds of bookings that the hub can show even when the guest has none. */
export type BookingCategory = 'vidaZeduro' | 'iHost' | 'zelmarReservations' | 'activities' | 'restaurantHistory';

export interface BankInfo {
  readonly accountHolder: string;
  readonly eurIBAN: string;
  readonly bngIBAN?: string;
  readonly bankName: string;
  readonly postalAddress: string;
  readonly bankCountry: string;
  readonly branchName?: string;
  readonly bankCode: string;
}

export interface CardType {
  readonly id: NumberOrText;
  readonly label: string;
}

export interface BookingRecord {
  readonly myBookingsVisibleCategories?: Readonly<Partial<Record<BookingCategory, boolean>>>;
  readonly showIhostDetailsPage?: boolean;
  readonly restaurantDetailsConfig?: readonly DetailsField[];
  readonly ihostContainerStyle?: StyleMap;
  readonly fetchTestDataVidazeduro?: boolean;

  readonly bookingSearchCallendarStyle?: StyleMap;
  readonly hideBookingCode?: boolean;
  readonly showVoucherCode?: boolean;
  readonly sendWebHotelierGuestIdAtAvailability?: boolean;
  /** Style of each offer in the search results. */
  readonly roomEntryStyle?: StyleMap;
  readonly hideTaxNote?: boolean;
  /** Translation keys of the tax notes that differ, by booking-engine code. */
  readonly taxNotes?: Readonly<Record<string, string>>;
  readonly cardTypes?: readonly CardType[];
  /** Replaces the cards for WebHotelier; the group's other hotels take the common ones. */
  readonly cardTypesPerHotel?: ByProperty<readonly CardType[]>;
  readonly multiplePaymentMethod?: boolean;
  /** Keyed by the property's booking-engine code, then by language. */
  readonly bankInfo?: Readonly<Record<string, ByLanguage<BankInfo>>>;

  readonly askForEmailIfDoesNotExistForGuestPortal?: boolean;
}
