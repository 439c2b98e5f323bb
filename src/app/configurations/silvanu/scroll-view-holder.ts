import type { ScrollViewHolderRecord } from '../model';
import { low } from '../shared/facility-tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  facilityCategoryGroupSize: 6,
  facilityCategorySubtitleStyle: { 'font-style': 'italic' },
  singleFacilityContainer: low,
};
