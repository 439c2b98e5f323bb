import type { FinalViewHolderRecord } from '../model';
import { capitals, low, onBand } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'wystra',
  finalViewPoiCssClass: 'primary-color',
  itemStyle: low,
  titleContainerStyle: onBand,
  captionStyle: capitals,
};
