/*
 * Sets up the dining pages without a logo and without editing from the history.
 */
import type { CuisineRecord } from '../model';
import { tableConfirmationWithNumber, tableDetails } from '../shared/details';

/**
 * The path to connect a booking lies outside the tabs, unlike the one yavrel uses.
 */
export const cuisine: CuisineRecord = {
  fetchNewReservationService: true,
  saveImageForConfirmationPage: true,
  hideLogo: true,
  hideEditFromHistory: true,
  fetchHistoryForReservationsCount: true,
  servingPeriodsArray: [3],
  quickBookDetails: tableDetails,
  confirmationDetails: tableConfirmationWithNumber,
  navigateToConnectBooking: '/my-room-reservations',
};
