/*
 * Turns on the custom header and gives id 111 its own item class.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  differentClassIds: { 111: 'secondStyleItemContainer' },
  customHeader: true,
};
