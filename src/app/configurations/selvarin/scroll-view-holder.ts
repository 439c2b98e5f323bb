import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  facilityCategoryGroupSize: 6,
  spaGroupSize: 6,
  facilityCategorySize: 6,
  facilityGroupSize: 12,
  mainScrollViewSize: 6,
};
