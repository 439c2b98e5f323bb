import type { LoyaltyRecord } from '../model';

const textsOf = (tier: string) => ({
  title: `loyalty.offersPage${tier}TierTitle`,
  subtitle: `loyalty.offersPage${tier}TierSubtitle`,
  benefits: `loyalty.offersPage${tier}TierBenefits`,
  description: `loyalty.offersPage${tier}TierDescription`,
});

export const loyalty: LoyaltyRecord = {
  secondTemplate: true,
  translationsMap: { black: textsOf('Black'), crystal: textsOf('Crystal'), silver: textsOf('Silver'), gold: textsOf('Gold') },
};
