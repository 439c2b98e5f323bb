import type { ScrollViewHolderRecord } from '../model';
import { dimmed } from '../shared/facility-tiles';

export const scrollViewHolder: ScrollViewHolderRecord = { scrollPoiImageStyle: dimmed };
