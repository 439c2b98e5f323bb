import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { eventDetailPageCssClass: 'content primary-color' };
