/*
 * Sets the four list sizes to the same value, 12.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 12,
};
