/*
 * Turns on drumvale's remember-me action at login and disables the privacy policy.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = { hasRememberMeAction: true, disablePrivacyPolicy: true };
