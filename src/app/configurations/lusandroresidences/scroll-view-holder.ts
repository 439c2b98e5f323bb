import type { ScrollViewHolderRecord } from '../model';
import { lusandroRows } from '../shared/lusandro';

export const scrollViewHolder: ScrollViewHolderRecord = {
  ...lusandroRows,
  showMainImage: true,
  customHeader: true,
  mainScrollViewSize: 12,
  facilityCategoryGroupSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
};
