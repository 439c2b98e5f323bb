/** The request to create an account, or to resend the verification e-mail. */
export interface RegisterRequest {
  readonly firstname?: string;
  readonly surname?: string;
  readonly email?: string;
  /** The unchanged `customerEmail` of a login that awaits verification. */
  readonly encrypted?: string;
  readonly language?: 'en' | 'el';
  /** "0" other, "1" male, "2" female */
  readonly gender?: string;
  readonly mobile?: string;
  /** Null where the guest left an optional field untouched. */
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
