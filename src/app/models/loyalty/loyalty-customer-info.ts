import type { NumberOrText } from '../number-or-text';

/** A member of the loyalty scheme. */
export interface LoyaltyCustomerInfo {
  /** The loyalty number. */
  readonly code?: NumberOrText;
  readonly customerData?: { readonly prename?: string; readonly name?: string; readonly surname?: string };
  readonly cardData?: LoyaltyCard;
  readonly points?: {
    /** Points available to spend. */
    readonly points?: NumberOrText;
    /** Points that count towards the next level. */
    readonly totalpoints?: NumberOrText;
  };
}

interface LoyaltyCard {
  readonly id?: NumberOrText;
  readonly name?: string;
  /** File name of the card's picture. */
  readonly card_img?: string;
  readonly description?: string;
  /** Not zero while there is a next level. */
  readonly pointstonextlevel?: NumberOrText;
  /** The next level. */
  readonly linkData?: { readonly initialpoints?: NumberOrText };
}
