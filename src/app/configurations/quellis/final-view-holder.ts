/*
 * Styles the final view of Quellis, taking the tile height, title position and caption style from
 * the shared facility tiles.
 */
import type { FinalViewHolderRecord } from '../model';
import { atFoot, capitals, low } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'quellis',
  eventDetailPageCssClass: 'content secondary-color',
  itemStyle: low,
  titleContainerStyle: atFoot,
  captionStyle: capitals,
};
