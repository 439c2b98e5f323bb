import type { NumberOrText } from '../number-or-text';
import type { LoyaltyReply } from './loyalty-reply';

/** Points that were awarded or redeemed. */
export interface PointsEntry {
  readonly date?: string;
  readonly points?: NumberOrText;
  readonly facilityData?: { readonly name?: string } | null;
}

export interface FacilityEntry {
  readonly execute_at?: string;
  readonly name?: string;
  readonly price?: NumberOrText;
  readonly category_name?: string;
}

export interface StayEntry {
  readonly type?: string;
  readonly room?: string;
  readonly hotel_id?: NumberOrText;
  readonly checkin?: string;
  readonly checkout?: string;
  readonly stays?: NumberOrText;
}

export interface LoyaltyHotel {
  readonly id: NumberOrText;
  readonly name: string;
}

export interface StaysReply extends LoyaltyReply<readonly StayEntry[]> {
  /** The properties that the stays refer to. */
  readonly hotels?: readonly LoyaltyHotel[];
}
