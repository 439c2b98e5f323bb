import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'pemmory',
  headerBtn: 'home',
  scrollViewFunction: 'setPemmoryScrollView',
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategoryGroupSize: 12,
  isCaptionEnabledByType: { social: false },
};
