import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { facilityCategoryGroupSize: 6 };
