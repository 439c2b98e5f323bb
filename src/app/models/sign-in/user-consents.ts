/** What the guest agreed to; null where the property doesn't ask. */
export interface UserConsents {
  readonly acceptTermsAndConditions: boolean | null;
  readonly acceptPrivacyPolicy: boolean | null;
  readonly allowMarketingEmail: boolean | null;
  readonly allowPersonalDataProcessing: boolean | null;
}
