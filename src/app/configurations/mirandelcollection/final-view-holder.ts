import type { FinalViewHolderRecord } from '../model';
import { atFoot, large, low } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'mirandelcollection',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content mirandelcollection',
  itemStyle: low,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
