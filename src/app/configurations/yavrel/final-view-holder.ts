/*
 * Sets the final view's class, puts the restaurant menus button at 'info' and lists the price as a
 * detail.
 */
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'yavrel',
  restaurantMenusButtonPosition: 'info',
  detailsListConfig: [{ label: 'Price', code: 'price', type: 'normal' }],
};
