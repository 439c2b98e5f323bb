import type { FinalViewHolderRecord } from '../model';
import { atFoot, dimmed, large } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content primary-color',
  imageContainerStyle: dimmed,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
