import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 6,
  isCaptionEnabledByType: { social: false },
};
