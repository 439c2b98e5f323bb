import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  customHeader: true,
  newBtnSystem: true,
  finalViewFacilityDirections: true,
  customImage: true,
  hideTabBar: true,
};
