/*
 * Gives the final view of Brisquel its own style class.
 */
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { finalViewFacilityCSS: 'brisquel' };
