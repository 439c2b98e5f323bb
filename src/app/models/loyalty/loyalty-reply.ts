/** The response envelope of the loyalty API. */
export interface LoyaltyReply<T = unknown> {
  /** The meaning of a code differs by endpoint. */
  readonly status: { readonly code: number; readonly msg?: string };
  readonly data: T;
}
