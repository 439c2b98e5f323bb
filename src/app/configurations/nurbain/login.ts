import type { LoginRecord } from '../model';

export const login: LoginRecord = {
  hideRoomForm: true,
  hasRememberMeAction: true,
  disableTermsAndConditions: true,
  disablePrivacyPolicy: true,
  signUpLoyaltyRequest: true,
};
