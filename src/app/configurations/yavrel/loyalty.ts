/*
 * Describes the rewards pages: their links, and the card, colour, offer picture and texts of each
 * tier. Four maps share the tier keys black, crystal, silver and gold, so a new tier needs an
 * entry in each map.
 */
import { picturesOf } from '../../../environments/pictures';
import type { LoyaltyRecord } from '../model';

/**
 * Fixes brand and folder, leaving the file to the caller.
 */
const picture = (file: string) => picturesOf('yavrel')('rewards', file);

/**
 * Builds translation keys, not texts. The tier goes into the middle of the key and needs its
 * capital: textsOf('Gold') gives the title 'loyalty.offersPageGoldTierTitle'.
 */
const textsOf = (tier: string) => ({
  title: `loyalty.offersPage${tier}TierTitle`,
  subtitle: `loyalty.offersPage${tier}TierSubtitle`,
  benefits: `loyalty.offersPage${tier}TierBenefits`,
  description: `loyalty.offersPage${tier}TierDescription`,
});

/**
 * Cards and offers use different files with similar names, such as 'gold_card.png' and
 * 'Card_Gold.png'.
 */
export const loyalty: LoyaltyRecord = {
  secondTemplate: true,
  mainPageImage: picture('terrace-sunset.jpg'),
  externalLinkIfNotMember: 'https://www.example.com/yavrel/rewards/join',
  offersLink: 'https://www.example.com/yavrel/rewards',
  termsAndConditionsLink: 'https://www.example.com/yavrel/rewards/terms.pdf',
  cardImages: {
    black: picture('black_card.png'),
    crystal: picture('crystal_card.png'),
    silver: picture('silver_card.png'),
    gold: picture('gold_card.png'),
  },
  cardTextColor: { black: '#C0B38C', crystal: '#BDC1C3', silver: '#BFC1C3', gold: '#BFB18A' },
  offersImage: {
    black: picture('Card_Black.png'),
    crystal: picture('Card_Crystal.png'),
    silver: picture('Card_Silver.png'),
    gold: picture('Card_Gold.png'),
  },
  translationsMap: { black: textsOf('Black'), crystal: textsOf('Crystal'), silver: textsOf('Silver'), gold: textsOf('Gold') },
};
