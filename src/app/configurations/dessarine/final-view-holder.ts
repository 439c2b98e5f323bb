/*
 * Gives the facility and event pages of dessarine their classes and large captions.
 */
import type { FinalViewHolderRecord } from '../model';
import { large } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'dessarine',
  eventDetailPageCssClass: 'content dessarine',
  captionStyle: large,
};
