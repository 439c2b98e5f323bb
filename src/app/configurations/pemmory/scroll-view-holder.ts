import type { ScrollViewHolderRecord, StyleMap } from '../model';
import { capitalCaption } from '../shared/tiles';

/** Words in the middle, in a narrow column. */
const narrow: StyleMap = { '--texts-align': 'center', '--texts-inset': '16px max(16px, 20% + 32px - 2rem)' };

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'pemmory',
  headerBtn: 'home',
  scrollViewFunction: 'setPemmoryScrollView',
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategoryGroupSize: 12,
  isCaptionEnabledByType: { social: false },
  facilityCategoryGroupStyle: { ...capitalCaption, ...narrow },
  facilityGroupHideImage: true,
  facilityGroupStyle: { ...capitalCaption, ...narrow },
  singleFacilityHideImage: true,
  singleFacilityContainer: narrow,
};
