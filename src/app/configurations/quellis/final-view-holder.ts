import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { eventDetailPageCssClass: 'content secondary-color' };
