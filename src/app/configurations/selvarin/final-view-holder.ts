import type { FinalViewHolderRecord } from '../model';
import { capitals, low, onBand } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = { itemStyle: low, titleContainerStyle: onBand, captionStyle: capitals };
