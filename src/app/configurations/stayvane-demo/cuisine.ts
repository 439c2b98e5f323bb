import type { CuisineRecord } from '../model';
import { tableConfirmation, tableDetailsWithTime } from '../shared/details';

export const cuisine: CuisineRecord = {
  hideQuickBookContainer: true,
  cuisineNodeLink: 171,
  saveImageForConfirmationPage: true,
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmation,
};
