import type { LoginRecord } from '../model';

/** Guests log in with their e-mail address alone, on a page that shows the logo. */
export const emailLogin: LoginRecord = {
  hideRoomForm: true,
  hasRememberMeAction: true,
  hideTermsAndPrivacyText: true,
  privacyAcceptedIsOptional: true,
  loginCssClass: 'costalusandro',
  // Without a toolbar, the page starts below the phone's status bar.
  headerStyle: { height: 'var(--ion-safe-area-top)', visibility: 'hidden' },
  forgotPassStyle: { padding: '0' },
  showLogo: true,
  usernamePlaceholder: 'E-mail address',
  passwordPlaceholder: 'Password',
  showPassword: true,
  signUpButtonClass: 'primaryButton',
  disableTermsAndConditions: true,
  disablePrivacyPolicy: true,
  showRedirectToLogIn: true,
};

/** Guests log in by room or with an account, and can sign up from the login page. */
export const accountLogin: LoginRecord = {
  hasRememberMeAction: true,
  showPassword: true,
  showRedirectToRegister: true,
  disablePrivacyPolicy: true,
};
