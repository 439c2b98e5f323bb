import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { finalViewFacilityNormal: false, finalViewFacilitySliderLockSwipes: true };
