import type { NumberOrText } from '../number-or-text';

/** Registers a guest for the loyalty scheme; consents are 1 or 0. */
export interface RegisterRequest {
  readonly source: string;
  readonly email: string;
  readonly prefix?: string | null;
  readonly gender?: NumberOrText | null;
  readonly firstname: string;
  readonly surname: string;
  readonly hotel_id?: NumberOrText | null;
  readonly mobile?: string | null;
  /** "yyyy-MM-dd" */
  readonly dob?: string | null;
  readonly nationality?: string | null;
  readonly country?: string | null;
  readonly acceptTermsAndConditions: 0 | 1;
  readonly acceptPrivacyPolicy: 0 | 1;
  readonly allowMarketingEmail: 0 | 1;
  readonly allowPersonalDataProcessing: 0 | 1;
  readonly loyaltyrequest: string;
}
