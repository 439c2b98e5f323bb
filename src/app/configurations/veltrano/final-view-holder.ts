import type { FinalViewHolderRecord } from '../model';
import { apart, dimmed, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'veltrano',
  eventDetailPageCssClass: 'content veltrano',
  finalViewHolderContainer: apart,
  itemStyle: tall,
  imageContainerStyle: dimmed,
  captionStyle: large,
};
