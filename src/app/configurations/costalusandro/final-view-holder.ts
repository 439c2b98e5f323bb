import type { FinalViewHolderRecord } from '../model';
import { textRow } from '../shared/tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  itemStyle: textRow,
  customHeader: true,
  newBtnSystem: true,
  finalViewFacilityDirections: true,
  customImage: true,
  hideTabBar: true,
};
