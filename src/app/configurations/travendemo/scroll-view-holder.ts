/*
 * Takes the shared column lists, then sets spa booking and turns captions off.
 */
import type { ScrollViewHolderRecord } from '../model';
import { columnLists } from '../shared/columns';

export const scrollViewHolder: ScrollViewHolderRecord = { ...columnLists, slideBooking: 'spa', isCaptionEnabled: false };
