import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { finalViewFacilityCSS: 'pellathor', customHeader: true };
