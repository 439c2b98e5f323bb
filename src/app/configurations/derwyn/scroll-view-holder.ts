/*
 * Sets tile sizes for the list screens of derwyn. Ids are strings here, and 35 and 54 stand in
 * both id lists, 78 only in the first.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  mainScrollViewSizeSpecificIds: ['35', '78', '54'],
  mainScrollSecondViewSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 12,
  secondStyleIds: ['35', '54'],
  secondScrollViewTitleContainerStyle: { 'text-align': 'start' },
};
