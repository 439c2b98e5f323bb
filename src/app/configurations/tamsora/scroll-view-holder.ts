import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { cssClassName: 'tamsora', facilityCategoryGroupSize: 12 };
