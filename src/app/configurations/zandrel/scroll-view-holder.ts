import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { showOperationalTimes: true, dinnerReservationIds: ['179', '212'] };
