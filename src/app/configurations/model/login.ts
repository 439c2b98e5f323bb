import type { ByProperty, StyleMap } from './values';

export type LoginType = 'room' | 'user' | 'confirmationNumber' | 'dates' | 'id' | 'activeBookingRoom' | 'activeBookingUser';

export interface LoginRecord {
  readonly hideRoomForm?: boolean;
  readonly hideUserForm?: boolean;
  readonly showConfirmationNumberForm?: boolean;
  readonly showDatesForm?: boolean;
  readonly loginRoomTyle?: LoginType;
  readonly loginUserTyle?: LoginType;

  readonly hasRememberMeAction?: boolean;
  readonly hideTermsAndPrivacyText?: boolean;
  readonly hideTermsAndPrivacy?: boolean;
  readonly privacyAcceptedIsOptional?: boolean;
  /** The properties that the guest chooses from on the login page. */
  readonly hotelListObject?: readonly { readonly hotelId: string; readonly hotelName: string; readonly houses?: string }[];
  /** Only guests of villas may log in. */
  readonly restrictLogInByCustomerType?: boolean;
  readonly showPendingVerificationPageAfterLogin?: boolean;

  /** After a login with the dates of the stay, offers the check-in on the web. */
  readonly offersCheckIn?: boolean;

  readonly loginCssClass?: string;
  /** The property's name, shown above the forms. */
  readonly propertyName?: string;
  readonly headerStyle?: StyleMap;
  readonly containerStyle?: StyleMap;
  readonly showDemoApp?: boolean;
  readonly showLogo?: boolean;
  readonly usernamePlaceholder?: string;
  readonly passwordPlaceholder?: string;
  readonly showPassword?: boolean;
  readonly forgotPassStyle?: StyleMap;
  readonly checkboxStyle?: StyleMap;
  readonly showRedirectToRegister?: boolean;
  readonly signUpButtonClass?: string;

  readonly showLanguageMenu?: boolean;
  readonly showGenderMenu?: boolean;
  readonly showMobileInput?: boolean;
  readonly showStreetInput?: boolean;
  readonly showPostalCodeInput?: boolean;
  readonly showCityInput?: boolean;
  readonly showStateInput?: boolean;
  readonly showDobInput?: boolean;
  readonly disableTermsAndConditions?: boolean;
  readonly disablePrivacyPolicy?: boolean;
  readonly signUpLoyaltyRequest?: boolean;
  readonly showVerificationPageAfterRegister?: boolean;
  readonly showRedirectToLogIn?: boolean;
  readonly signUpCssClass?: string;

  /** Hides sign-up on the page that precedes the login. */
  readonly disableSignUp?: boolean;
  /** Style class and picture of that page. */
  readonly signInCssClass?: string;
  readonly signInPicture?: string;
  /** Replaces `signInPicture` while that property is selected. */
  readonly signInPicturePerHotel?: ByProperty<string>;
}
