import type { LoyaltyRecord } from '../model';
import { historyTabs } from '../shared/loyalty';

export const loyalty: LoyaltyRecord = {
  rewardsCardExpanded: true,
  hideListButton: true,
  hideCreateButton: true,
  historyMenuItems: historyTabs,
  genderDropdown: [
    { label: 'Male', value: 0 },
    { label: 'Female', value: 1 },
  ],
  showTermsAndConditions: true,
};
