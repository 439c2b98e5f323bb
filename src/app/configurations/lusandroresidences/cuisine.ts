import type { CuisineRecord } from '../model';
import { tableConfirmation, tableDetailsWithTime } from '../shared/details';

export const cuisine: CuisineRecord = {
  hideQuickBookContainer: true,
  navigateToFinalViewHolder: true,
  byPassLocationCategoryInIhost: true,
  navigateToConnectBooking: '/my-room-reservations',
  saveImageForConfirmationPage: true,
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmation,
};
