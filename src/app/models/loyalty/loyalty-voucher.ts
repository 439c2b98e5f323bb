import type { NumberOrText } from '../number-or-text';

export interface LoyaltyVoucher {
  readonly voucher_id: NumberOrText;
  readonly voucher_code: string;
  readonly voucher_value: NumberOrText;
  readonly points?: NumberOrText;
  readonly customer_id: NumberOrText;
  /** "Active" while it can be used. */
  readonly status: string;
  readonly datecreated?: string;
  readonly dateused?: string;
  readonly datetoexpire?: string;
  readonly hotelid?: NumberOrText;
  readonly hotelName?: string;
}

export interface CreateVoucherRequest {
  /** Only vouchers of the booking engine have one. */
  readonly apitype?: number;
  readonly card?: string;
  readonly cardid?: NumberOrText;
  readonly customer: NumberOrText;
  readonly hotelid: NumberOrText;
  readonly points: number;
  readonly value: number;
}

/** Requests the monetary value of one point. */
export interface RedemptionValueRequest {
  readonly type: number;
  readonly card: NumberOrText;
  readonly hotel: NumberOrText;
  readonly room: NumberOrText | null;
}
