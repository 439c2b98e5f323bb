import type { LoyaltyCustomerInfo } from '../../../../models/loyalty/loyalty-customer-info';

/** The points that a member still needs for the next level; undefined at the top level, or if the record doesn't say. */
export const pointsToNextLevel = ({ cardData, points }: LoyaltyCustomerInfo): number | undefined => {
  if (!Number(cardData?.pointstonextlevel)) return undefined;
  const missing = Number(cardData?.linkData?.initialpoints ?? NaN) - Number(points?.totalpoints ?? NaN);
  // Points may have decimals, whose difference would show floating-point noise.
  return Number(missing.toFixed(6)) || undefined;
};
