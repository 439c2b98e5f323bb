/*
 * Fills the Brannock rewards page: partner card, benefits table, form dropdowns and legal links.
 */
import type { LoyaltyRecord } from '../model';
import { benefitRows, benefitTitles, genders, historyTabs, prefixes } from '../shared/loyalty';

/**
 * One table row of three cells, one per membership level, lowest first. A cell is a boolean or a
 * text such as '10%'.
 */
const all = [true, true, true] as const;
/**
 * The benefit starts at the second level.
 */
const fromPremium = [false, true, true] as const;

/**
 * Terms and privacy share one page, so both links below use this address.
 */
const legalPage = 'https://www.example.com/brannock/rewards/terms-and-privacy';

/**
 * The thirteen benefit rows carry no label here and are told apart by position alone, so inserting
 * or swapping one shifts the meaning of those after it.
 */
export const loyalty: LoyaltyRecord = {
  showPartnersCard: true,
  partnersTitle: 'Olivewood & Salt, the island’s delicatessen',
  partnersText: [
    'Show your card in the shop at the old harbour, and take 10% off oils, honey, wine and everything else on the shelves.',
    'Silver and Gold members are invited to the tasting on Friday evenings, with a guest.',
    'Too much for your suitcase? Orders over 80 EUR travel home free of charge.',
  ].join('\n\n'),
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
  termsAndConditionsLink: legalPage,
  privacyPolicyLink: legalPage,
};
