import type { ScrollViewHolderRecord } from '../model';
import { captionColours } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'quarnel',
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 6,
  specificCaptionColor: captionColours,
  isCaptionEnabledByType: { social: false },
};
