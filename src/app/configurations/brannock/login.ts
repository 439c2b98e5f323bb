/*
 * Turns on "remember me" and turns off terms and privacy policy at the Brannock login.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = { hasRememberMeAction: true, disableTermsAndConditions: true, disablePrivacyPolicy: true };
