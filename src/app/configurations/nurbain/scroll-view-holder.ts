import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'nurbain',
  facilityCategoryGroupSize: 6,
};
