import type { NumberOrText } from '../number-or-text';

/** Asks for a membership. */
export interface LoyaltyRequest {
  readonly source: number;
  readonly receive_card: number;
  readonly otherinfo: number;
  readonly customer?: NumberOrText;
  readonly hotel: number;
}

/** Asks for a token that opens an outside booking page for the member. */
export interface CheckLoyaltyRequest {
  readonly memberid?: NumberOrText;
  readonly timestamp: number;
}
