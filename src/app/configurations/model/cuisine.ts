/*
 * Types the optional settings of the restaurant part of the app: the quick finder, the table
 * booking with its confirmation, and the reservation history. It holds data only, and each key may
 * be left out, so an empty object is valid.
 */
import type { DetailsField } from './values';

export interface CuisineRecord {
  readonly cuisineNodeLink?: number;
  readonly cuisineMainPageImage?: string;
  readonly showMainPageBackButton?: boolean;
  readonly showBookingsButton?: boolean;
  readonly hideQuickBookContainer?: boolean;
  readonly navigateToFinalViewHolder?: boolean;
  readonly hasDidorazBooking?: boolean;
  /** Times such as "19:30" that the quick finder offers. */
  readonly times?: readonly string[];
  /** Before arrival a guest may hold three table reservations at most. */
  readonly fetchHistoryForReservationsCount?: boolean;

  readonly navigateToConnectBooking?: string;
  /**
   * When this object is given, `emails` must be there too, though the list may be empty; `title`
   * and `message` can still be missing, so code that reads them has to handle undefined.
   */
  readonly emailsObject?: {
    readonly title?: string;
    readonly message?: string;
    readonly emails: readonly { readonly label: string; readonly email: string }[];
  };

  readonly quickBookDetails?: readonly DetailsField[];
  readonly servingPeriodsArray?: readonly number[];
  readonly fetchVoucherBeforeAvailability?: boolean;
  readonly useVoucherOnResId?: boolean;
  readonly quickBookPopup?: boolean;
  readonly byPassLocationCategoryInIhost?: boolean;

  /** The confirmation shows the restaurant's own picture. */
  readonly saveImageForConfirmationPage?: boolean;
  readonly bookingConfirmationImage?: string;
  readonly hideLogo?: boolean;
  readonly confirmationDetails?: readonly DetailsField[];
  readonly historyPageImage?: string;

  readonly fetchNewReservationService?: boolean;
  readonly hideEditFromHistory?: boolean;
}
