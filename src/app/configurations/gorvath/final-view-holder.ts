import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { customHeader: true, newBtnSystem: true, showPrice: true };
