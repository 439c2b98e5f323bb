/*
 * Configures the loyalty club: availability links by property, voucher statuses by language, the
 * benefits table and the choices in the sign-up form. The table's rows carry no names here, so
 * their order alone tells which benefit they belong to.
 */
import type { LoyaltyRecord } from '../model';
import { benefitRows, benefitTitles, genders, historyTabs, prefixes } from '../shared/loyalty';

/**
 * A row holds one value per membership level, lowest first: `fromPremium` leaves out the first
 * level and `elite` the first two. `as const` fixes a row at three values, where a plain array
 * would be typed `boolean[]`.
 */
const all = [true, true, true] as const;
const fromPremium = [false, true, true] as const;
const elite = [false, false, true] as const;

export const loyalty: LoyaltyRecord = {
  hasAutoRegister: true,
  createVoucherType: 0,
  linkForCheckAvailability: {
    1: 'https://nurbain-bay.reserve.example.com/?logintoken=',
    2: 'https://nurbain-hills.reserve.example.com/?logintoken=',
  },
  statusLabel: {
    en: { Active: 'Active', Expired: 'Expired', Cancelled: 'Cancelled', Used: 'Used' },
    bg: { Active: 'Активен', Expired: 'Изтекъл', Cancelled: 'Анулиран', Used: 'Използван' },
  },
  historyMenuItems: historyTabs,
  rewardsTableTitles: benefitTitles(4),
  rewardsTableInfo: benefitRows([
    all,
    all,
    all,
    all,
    fromPremium,
    fromPremium,
    fromPremium,
    [false, '5%', '10%'],
    [false, '5%', '10%'],
    elite,
    elite,
    elite,
    elite,
    ['3%', '4%', '5%'],
    ['3%', '4%', '5%'],
  ]),
  prefixDropdown: prefixes,
  genderDropdown: genders,
  showTermsAndConditions: true,
  showReceiveNews: true,
  showProcessingPersonalData: true,
  termsAndConditionsLink: 'https://www.example.com/nurbain/circle/terms',
  privacyPolicyLink: 'https://www.example.com/nurbain/privacy-policy.pdf',
};
