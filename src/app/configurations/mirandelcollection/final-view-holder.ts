import type { FinalViewHolderRecord } from '../model';
import { atFoot, large, square } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'mirandelcollection',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content mirandelcollection',
  itemStyle: square,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
