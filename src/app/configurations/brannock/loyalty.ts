import type { LoyaltyRecord } from '../model';
import { benefitRows, benefitTitles, genders, historyTabs, prefixes } from '../shared/loyalty';

const all = [true, true, true] as const;
const fromPremium = [false, true, true] as const;

export const loyalty: LoyaltyRecord = {
  showPartnersCard: true,
  historyMenuItems: historyTabs,
  rewardsTableTitles: benefitTitles(4),
  rewardsTableInfo: benefitRows([
    all,
    all,
    fromPremium,
    [false, false, true],
    fromPremium,
    fromPremium,
    ['Fast', 'Premium', 'Premium'],
    [false, '10%', '20%'],
    all,
    ['-10%', '-15%', '-15%'],
    all,
    fromPremium,
    all,
  ]),
  showRewardsAsterisk: true,
  prefixDropdown: prefixes,
  genderDropdown: genders,
  showTermsAndConditions: true,
  showReceiveNews: true,
  showProcessingPersonalData: true,
};
