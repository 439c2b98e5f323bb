import type { BenefitCell, BenefitRow, LoyaltyRecord, SelectOption } from '../model';

export const historyTabs = [
  { label: 'loyalty.historyCatecoryMenu1', code: 'awards' },
  { label: 'loyalty.historyCatecoryMenu2', code: 'redemption' },
  { label: 'loyalty.historyCatecoryMenu3', code: 'facilities' },
  { label: 'loyalty.historyCatecoryMenu4', code: 'reservations' },
] as const;

export const prefixes: readonly SelectOption[] = ['Mr', 'Mrs', 'Ms', 'Dr'].map((value) => ({ label: `${value}.`, value }));
export const genders: readonly SelectOption[] = ['Male', 'Female', 'Other'].map((value) => ({ label: value, value }));

/** Header cells of the benefit table; the columns of the first and the third tier are shaded. */
export const benefitTitles = (columns: number): LoyaltyRecord['rewardsTableTitles'] =>
  Array.from({ length: columns }, (_, i) => ({
    label: `loyalty.rewardsCardTableTitle${i + 1}`,
    ...(i % 2 && { class: 'coloredBackground' }),
  }));

type Tiers = readonly [preferred?: BenefitCell, premium?: BenefitCell, elite?: BenefitCell, platinum?: BenefitCell];

/** Rows of the benefit table: what each tier gets, benefit by benefit. */
export const benefitRows = (rows: readonly Tiers[]): readonly BenefitRow[] =>
  rows.map(([preferred, premium, elite, platinum], i) => ({
    label: `loyalty.rewardsCardTableBenefits${i + 1}`,
    preferred,
    premium,
    elite,
    platinum,
  }));
