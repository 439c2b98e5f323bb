/*
 * Styles the final view with a custom header and a plus icon on its left button.
 */
import { picturesOf } from '../../../environments/pictures';
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'zandrel',
  customHeader: true,
  restaurantMenusButtonPosition: 'infoleft',
  leftButtonImg: picturesOf('zandrel')('icon', 'plus.svg'),
};
