/*
 * Styles the detail pages of derwyn with its primary colour, titles at the foot and large
 * captions.
 */
import type { FinalViewHolderRecord } from '../model';
import { atFoot, large } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content primary-color',
  titleContainerStyle: atFoot,
  captionStyle: large,
};
