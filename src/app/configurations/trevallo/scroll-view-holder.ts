/*
 * Sets a single value for trevallo, the main scroll view's size.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { mainScrollViewSize: 12 };
