/*
 * Describes the loyalty pages of derwyn: booking links per property, history tabs and a table of
 * benefits by level.
 */
import type { LoyaltyRecord } from '../model';
import { benefitRows, benefitTitles, historyTabs } from '../shared/loyalty';

/**
 * Each row holds four cells, lowest level first. The const assertion keeps the length fixed at
 * four, where a plain array would widen to boolean[].
 */
const all = [true, true, true, true] as const;
const fromPremium = [false, true, true, true] as const;
const fromElite = [false, false, true, true] as const;

/**
 * A cell may hold a text in place of a yes or no: the discount row gives nothing, then 5%, 10% and
 * 15%. Rows carry no name here, so position alone tells them apart.
 */
export const loyalty: LoyaltyRecord = {
  bookOnlineNowFunctionalityBooking: true,
  linkForCheckAvailability: { 1: 'https://derwyn-bay.book.example.com/', 2: 'https://derwyn-hills.book.example.com/' },
  historyMenuItems: historyTabs,
  rewardsTableTitles: benefitTitles(5),
  rewardsTableInfo: benefitRows([
    all,
    all,
    fromPremium,
    [false, '5%', '10%', '15%'],
    fromPremium,
    fromPremium,
    [false, true, true, false],
    fromPremium,
    fromPremium,
    fromPremium,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    fromElite,
    [false, false, false, true],
  ]),
};
