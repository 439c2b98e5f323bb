/*
 * Styles the final view and event pages of Querrow, with the shared capital captions.
 */
import type { FinalViewHolderRecord } from '../model';
import { capitals } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'querrow',
  eventDetailPageCssClass: 'content primary-color',
  captionStyle: capitals,
};
