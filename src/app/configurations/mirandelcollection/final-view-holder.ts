import type { FinalViewHolderRecord } from '../model';
import { atFoot, dimmed, large, square } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'mirandelcollection',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content mirandelcollection',
  itemStyle: square,
  imageContainerStyle: dimmed,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
