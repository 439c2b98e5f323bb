import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'wystra',
  scrollViewFunction: 'setWystraScrollView',
  mainScrollViewSize: 12,
  facilityCategoryGroupSize: 12,
  isCaptionEnabledByType: { social: false },
};
