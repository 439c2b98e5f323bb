/*
 * Sets up a scroll view without captions, at size 12 on each level that it names.
 */
import type { ScrollViewHolderRecord } from '../model';

/**
 * The class and the function name are the same as in the wystra configuration, so styles written
 * for that class apply here too.
 */
export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'wystra',
  scrollViewFunction: 'setWystraScrollView',
  facilityCategoryGroupSize: 12,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
  mainScrollViewSize: 12,
  isCaptionEnabled: false,
  disableFacilityCategoryGroupCaption: true,
};
