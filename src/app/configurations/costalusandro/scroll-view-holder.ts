/*
 * Takes the shared row layout for costalusandro and sets tile height and brightness for points of
 * interest.
 */
import type { ScrollViewHolderRecord } from '../model';
import { lusandroRows } from '../shared/lusandro';

export const scrollViewHolder: ScrollViewHolderRecord = {
  ...lusandroRows('costalusandro'),
  poiContainerStyle: { '--tile-height': '150px', '--tile-brightness': '0.85' },
};
