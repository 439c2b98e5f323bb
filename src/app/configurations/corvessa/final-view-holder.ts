import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { finalViewFacilityDirections: true };
