import type { ScrollViewHolderRecord } from '../model';
import { cover } from '../shared/home';
import { capitalCaption, captionColours } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'quarnel',
  facilityCategoryGroupSize: 6,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
  mainScrollViewSizeSpecificIds: ['140', '141'],
  mainScrollSecondViewSize: 12,
  specificCaptionColor: captionColours,
  isCaptionEnabledByType: { social: false },
  socialPageStyle: { '--background': cover('mirandelCollection', 'social_bg.png'), '--row-width': '60%' },
  facilityGroupStyle: capitalCaption,
};
