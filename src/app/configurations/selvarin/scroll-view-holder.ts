/*
 * Sets the tile sizes and captions of the Selvarin scroll views. Category groups and facility
 * groups share one caption style object, while a single facility starts its text at the band.
 */
import type { ScrollViewHolderRecord } from '../model';
import { startOfBand } from '../shared/facility-tiles';
import { capitalCaption } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'selvarin',
  facilityCategoryGroupSize: 6,
  spaGroupSize: 6,
  facilityCategorySize: 6,
  facilityGroupSize: 12,
  mainScrollViewSize: 6,
  facilityCategoryGroupStyle: capitalCaption,
  facilityGroupStyle: capitalCaption,
  singleFacilityContainer: startOfBand,
};
