/*
 * Takes trevallo's three facility-tile styles straight from the shared set, without overriding
 * them.
 */
import type { FinalViewHolderRecord } from '../model';
import { atFoot, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  itemStyle: tall,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
