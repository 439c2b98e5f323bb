/*
 * Turns on "remember me" and turns off the privacy policy at the Brisquel login.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = { hasRememberMeAction: true, loginCssClass: 'brisquel', disablePrivacyPolicy: true };
