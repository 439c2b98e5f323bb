/** The external booking providers that the property uses. */
export interface AdditionalBookingTypes {
  readonly vidaZeduro?: boolean;
  readonly iHost?: boolean;
  readonly aleno?: boolean;
  readonly mindbody?: boolean;
  readonly pemmory?: boolean;
  readonly morvayne?: boolean;
  readonly activities?: boolean;
}

/** The values in a property's own environment.ts; the rest have defaults. */
export interface PropertyEnvironment {
  /** The property key: used in the folder names of translations and pictures, and in back-end URLs. */
  readonly hotelName: string;
  /** Fetch the page tree from the back end instead of taking the set's own documents; off where the set has any. */
  readonly zelmarPagetree?: boolean;
  /** After a login, ask for consent if the guest hasn't given it yet. */
  readonly gdprPreferences?: boolean;
  /** The marketing consent also covers the processing of personal data. */
  readonly marketingCoversPersonalData?: boolean;
  readonly currency?: string;
  /** Marks every request to VidaZeduro as a test. */
  readonly vidaZeduroTest?: boolean;
  /** URL of the table reservation site; only for properties with such a button. */
  readonly didorazUrl?: string;
  /** Lists the guest's table reservations at Didoraz. */
  readonly didorazReservations?: boolean;
  /** The hotel that a table booking through Aleno names in its comment. */
  readonly alenoHotelName?: string;
  readonly roomServiceChargePrice?: string | number;
  readonly privacyPolicy?: string;
  readonly termsAndConditions?: string;
  readonly loyaltyUrl?: string;
  readonly additionalBookingTypes?: AdditionalBookingTypes;
  /** URLs keyed by document ("privacyPolicy", "termsAndConditions") plus the property id and, except for English, the language. */
  readonly hotelSpecificTNC?: Readonly<Record<string, string>>;
  readonly webhotelierVouchers?: boolean;
  readonly customCountryList?: boolean;
  readonly npFastCheckin?: { readonly facilities: readonly { readonly facilityCode: string; readonly name: string }[] };
  readonly homeGuestInfo?: boolean;
  readonly homeBanner?: boolean;
  readonly hasHomeTranslateBtn?: boolean;
  readonly authorizedNavigation?: boolean;
  readonly dynamicFonts?: boolean;
  readonly alertPopupCssClass?: string;
}
