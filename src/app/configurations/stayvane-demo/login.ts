/*
 * Turns on four login page options, one of which disables the privacy policy.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = {
  hasRememberMeAction: true,
  showRedirectToRegister: true,
  disablePrivacyPolicy: true,
  showRedirectToLogIn: true,
};
