/*
 * Chooses the fields and links of the login and register pages, and the verification pages that
 * follow them.
 */
import type { LoginRecord } from '../model';

/**
 * The two redirect switches are a pair: one leads from login to register, the other back.
 */
export const login: LoginRecord = {
  loginRoomTyle: 'activeBookingRoom',
  loginUserTyle: 'activeBookingUser',
  hasRememberMeAction: true,
  showPendingVerificationPageAfterLogin: true,
  showPassword: true,
  showRedirectToRegister: true,
  showMobileInput: true,
  disableTermsAndConditions: true,
  disablePrivacyPolicy: true,
  showVerificationPageAfterRegister: true,
  showRedirectToLogIn: true,
};
