import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  facilityCategoryGroupSize: 6,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
  mainScrollViewSizeSpecificIds: ['140', '141'],
  mainScrollSecondViewSize: 12,
  isCaptionEnabledByType: { social: false },
};
