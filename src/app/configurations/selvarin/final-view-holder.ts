/*
 * Styles the Selvarin final view, with its own tile height of 184px.
 */
import type { FinalViewHolderRecord } from '../model';
import { capitals, onBand } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  itemStyle: { '--tile-height': '184px' },
  titleContainerStyle: onBand,
  captionStyle: capitals,
};
