/*
 * Sets up the restaurant pages: the node they link to, their main picture, and the details shown
 * while booking a table and on its confirmation.
 */
import { picturesOf } from '../../../environments/pictures';
import type { CuisineRecord } from '../model';
import { tableConfirmation, tableDetailsWithTime } from '../shared/details';

export const cuisine: CuisineRecord = {
  hideQuickBookContainer: true,
  cuisineNodeLink: 171,
  cuisineMainPageImage: picturesOf('stayvane-demo')('background', 'restaurant-table-sunset.jpg'),
  saveImageForConfirmationPage: true,
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmation,
};
