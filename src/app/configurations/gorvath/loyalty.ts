/*
 * Configures gorvath's rewards: an expanded card, shared history tabs, and a gender list with the
 * values 0 and 1.
 */
import type { LoyaltyRecord } from '../model';
import { historyTabs } from '../shared/loyalty';

/**
 * One page holds both texts, so the terms link and the privacy link share this address.
 */
const legalPage = 'https://www.example.com/gorvath/rewards/terms-and-privacy';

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
  termsAndConditionsLink: legalPage,
  privacyPolicyLink: legalPage,
};
