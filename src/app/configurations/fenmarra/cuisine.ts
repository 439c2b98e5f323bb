/*
 * Hides the quick-book container, keeps the image for the confirmation page, and takes both detail
 * lists from the shared ones.
 */
import type { CuisineRecord } from '../model';
import { tableConfirmation, tableDetailsWithTime } from '../shared/details';

export const cuisine: CuisineRecord = {
  hideQuickBookContainer: true,
  saveImageForConfirmationPage: true,
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmation,
};
