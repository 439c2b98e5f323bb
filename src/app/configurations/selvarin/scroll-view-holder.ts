import type { ScrollViewHolderRecord } from '../model';
import { low } from '../shared/facility-tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'selvarin',
  facilityCategoryGroupSize: 6,
  spaGroupSize: 6,
  facilityCategorySize: 6,
  facilityGroupSize: 12,
  mainScrollViewSize: 6,
  singleFacilityContainer: low,
};
