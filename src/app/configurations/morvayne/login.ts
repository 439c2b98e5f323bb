/*
 * Offers the dates form in place of the user form, without sign-up.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = {
  hideUserForm: true,
  showDatesForm: true,
  hasRememberMeAction: true,
  offersCheckIn: true,
  disableSignUp: true,
};
