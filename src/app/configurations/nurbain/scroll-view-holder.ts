import type { ScrollViewHolderRecord } from '../model';
import { dimmed } from '../shared/facility-tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'nurbain',
  facilityCategoryGroupSize: 6,
  scrollPoiImageStyle: dimmed,
};
