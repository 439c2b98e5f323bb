/*
 * Turns remember-me on and the privacy policy off for veltrano's login.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = { hasRememberMeAction: true, loginCssClass: 'veltrano', disablePrivacyPolicy: true };
