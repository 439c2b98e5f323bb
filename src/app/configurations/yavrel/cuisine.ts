/*
 * Sets up the dining pages: their pictures, the bookable times, the details shown for a table and
 * where a guest goes to connect a booking.
 */
import { picturesOf } from '../../../environments/pictures';
import type { CuisineRecord } from '../model';
import { tableConfirmationWithNumber, tableDetailsWithTime } from '../shared/details';

/**
 * Fixes brand and folder, so the calls below name just the file.
 */
const picture = (file: string) => picturesOf('yavrel')('background', file);

/**
 * 322 is the id of the Dining page in this brand's page tree, and the two must stay equal. The
 * times run in half-hour steps from 18:00 to 22:30, so 22:30 is the last one offered.
 */
export const cuisine: CuisineRecord = {
  servingPeriodsArray: [3],
  cuisineNodeLink: 322,
  hasDidorazBooking: true,
  showBookingsButton: true,
  quickBookPopup: true,
  cuisineMainPageImage: picture('restaurant-bay.jpg'),
  historyPageImage: picture('bar-pier-sunset.jpg'),
  bookingConfirmationImage: picture('restaurant-garden-olive.jpg'),
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmationWithNumber,
  navigateToConnectBooking: '/tabs/home/my-bookings',
  times: ['18:00', '18:30', '19:00', '19:30', '20:00', '20:30', '21:00', '21:30', '22:00', '22:30'],
  fetchHistoryForReservationsCount: true,
};
