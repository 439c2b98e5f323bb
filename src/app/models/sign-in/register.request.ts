/** A new account, or whom to send the verification mail again. */
export interface RegisterRequest {
  readonly firstname?: string;
  readonly surname?: string;
  readonly email?: string;
  /** `customerEmail` of a log-in that waits for verification, as it came. */
  readonly encrypted?: string;
  readonly language?: 'en' | 'el';
  /** "0" other, "1" male, "2" female */
  readonly gender?: string;
  readonly mobile?: string;
  /** Null where the guest left an optional field alone. */
  readonly street?: string | null;
  readonly postalcode?: string | null;
  readonly city?: string | null;
  readonly state?: string | null;
  /** "yyyy-MM-dd" */
  readonly dob?: string;
  readonly password?: string;
  readonly repeatPassword?: string;
  readonly acceptTermsAndConditions?: boolean;
  readonly acceptPrivacyPolicy?: boolean;
  readonly allowMarketingEmail?: boolean | null;
  readonly allowPersonalDataProcessing?: boolean | null;
  /** "1": the guest also joins the loyalty scheme. */
  readonly loyaltyrequest?: '0' | '1';
}
