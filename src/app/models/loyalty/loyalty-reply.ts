/** The form of the loyalty scheme's replies. */
export interface LoyaltyReply<T = unknown> {
  /** What a code means differs by call. */
  readonly status: { readonly code: number; readonly msg?: string };
  readonly data: T;
}
