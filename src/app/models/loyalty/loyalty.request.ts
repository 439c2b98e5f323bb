import type { NumberOrText } from '../number-or-text';

/** Requests a membership. */
export interface LoyaltyRequest {
  readonly source: number;
  readonly receive_card: number;
  readonly otherinfo: number;
  readonly customer?: NumberOrText;
  readonly hotel: number;
}

/** Requests a token that opens an external booking page for the member. */
export interface CheckLoyaltyRequest {
  readonly memberid?: NumberOrText;
  readonly timestamp: number;
}
