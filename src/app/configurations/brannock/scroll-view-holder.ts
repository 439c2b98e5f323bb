import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { cssClassName: 'brannock', facilityCategoryGroupSize: 6 };
