/*
 * Styles feldra's final view entirely from shared facility-tile styles, with no values of its own.
 */
import type { FinalViewHolderRecord } from '../model';
import { apart, atFoot, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewHolderContainer: apart,
  itemStyle: tall,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
