/*
 * Keeps the top of a point's image in view when its box crops it.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { scrollPoiImageStyle: { 'object-position': 'top' } };
