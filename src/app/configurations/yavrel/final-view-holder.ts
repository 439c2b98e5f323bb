import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  restaurantMenusButtonPosition: 'info',
  detailsListConfig: [{ label: 'Price', code: 'price', type: 'normal' }],
};
