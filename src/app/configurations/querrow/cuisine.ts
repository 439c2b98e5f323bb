/*
 * Sets the table reservation options of Querrow, with three serving periods and shared field sets
 * for booking and confirmation.
 */
import type { CuisineRecord } from '../model';
import { tableConfirmationWithNumber, tableDetails } from '../shared/details';

export const cuisine: CuisineRecord = {
  fetchNewReservationService: false,
  hideEditFromHistory: true,
  fetchVoucherBeforeAvailability: true,
  useVoucherOnResId: true,
  servingPeriodsArray: [1, 2, 3],
  quickBookDetails: tableDetails,
  confirmationDetails: tableConfirmationWithNumber,
};
