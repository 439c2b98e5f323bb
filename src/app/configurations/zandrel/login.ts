import type { LoginRecord } from '../model';

export const login: LoginRecord = {
  hasRememberMeAction: true,
  showPassword: true,
  showRedirectToRegister: true,
  signUpCssClass: 'zandrel',
  signInCssClass: 'zandrel',
};
