import type { FinalViewHolderRecord } from '../model';
import { dimmed, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'brannock',
  itemStyle: tall,
  imageContainerStyle: dimmed,
  captionStyle: large,
};
