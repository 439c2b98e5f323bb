/*
 * Joins veltrano's own CSS classes with shared facility-tile styles for the container, items and
 * captions.
 */
import type { FinalViewHolderRecord } from '../model';
import { apart, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'veltrano',
  eventDetailPageCssClass: 'content veltrano',
  finalViewHolderContainer: apart,
  itemStyle: tall,
  captionStyle: large,
};
