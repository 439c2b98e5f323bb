import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  showMainImage: true,
  customImage: true,
  customHeader: true,
  mainScrollViewSize: 12,
  facilityCategoryGroupSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
};
