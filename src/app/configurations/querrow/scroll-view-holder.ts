import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'querrow',
  facilityCategoryGroupSize: 6,
  spaGroupSize: 6,
  isCaptionEnabledByType: { social: false },
};
