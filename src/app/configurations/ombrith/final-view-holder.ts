import type { FinalViewHolderRecord } from '../model';
import { apart, atFoot, large, square } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityButtonLinkFill: 'solid',
  finalViewHolderContainer: apart,
  itemStyle: square,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
