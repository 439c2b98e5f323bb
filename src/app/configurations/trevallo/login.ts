/*
 * Plain switches for trevallo's login: the room form is hidden, while remember-me, the personal
 * detail inputs and the loyalty request are on.
 */
import type { LoginRecord } from '../model';

export const login: LoginRecord = {
  hideRoomForm: true,
  hasRememberMeAction: true,
  showLanguageMenu: true,
  showGenderMenu: true,
  showMobileInput: true,
  showStreetInput: true,
  showPostalCodeInput: true,
  showCityInput: true,
  showStateInput: true,
  showDobInput: true,
  disableTermsAndConditions: true,
  signUpLoyaltyRequest: true,
};
