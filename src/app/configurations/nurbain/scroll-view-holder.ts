/*
 * Fits two category groups in a row, at six twelfths each.
 */
import type { ScrollViewHolderRecord } from '../model';
import { startOfBand } from '../shared/facility-tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'nurbain',
  facilityCategoryGroupSize: 6,
  singleFacilityContainer: startOfBand,
};
