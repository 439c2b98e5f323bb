import type { ScrollViewHolderRecord } from '../model';
import { captionColours } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'quarnel',
  facilityCategoryGroupSize: 6,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
  mainScrollViewSizeSpecificIds: ['140', '141'],
  mainScrollSecondViewSize: 12,
  specificCaptionColor: captionColours,
  isCaptionEnabledByType: { social: false },
};
