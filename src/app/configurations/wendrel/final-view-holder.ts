import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { finalViewFacilityBookBtnTop: true, finalViewFacilityButtonLinkFill: 'solid' };
