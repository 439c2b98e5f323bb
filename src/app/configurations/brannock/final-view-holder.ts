/*
 * Gives facility tiles shared tall and large styles; other styles stay unset.
 */
import type { FinalViewHolderRecord } from '../model';
import { large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'brannock',
  itemStyle: tall,
  captionStyle: large,
};
