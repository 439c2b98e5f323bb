/*
 * Styles the final view pages with three class names and two shared styles, a dimmed picture and
 * captions in capitals.
 */
import type { FinalViewHolderRecord } from '../model';
import { capitals, dimmed } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'tamsora',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content primary-color',
  imageContainerStyle: dimmed,
  captionStyle: capitals,
};
