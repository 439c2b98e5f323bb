import type { AppLanguage, ByLanguage, ByNode, ByProperty, StyleMap } from './values';
import type { SwiperOptions } from 'swiper/types';
import type { PageTreeDocument } from '../../models/page-tree';

/** One page tree, or page trees by language, by property id, or by property id and then language. */
export type EmbeddedPageTrees = PageTreeDocument | { readonly [key: string]: EmbeddedPageTrees };

/** Inserts an encoded value from the guest's login into an external link. */
export interface LinkRule {
  readonly urlContains: string;
  readonly replaceKey: string;
  readonly withUserInfoKey: 'bookingNoOrigin';
  readonly encodingSettings: { readonly salt: string; readonly minLenght: number; readonly alphabet: string };
}

/** App-wide settings. */
export interface GlobalRecord {
  readonly startPageCssClass?: string;
  readonly globalStyling?: StyleMap;
  /** Replaces `globalStyling` while that property is selected. */
  readonly globalStylingPerHotel?: ByProperty<StyleMap>;
  /** Text colours of place labels, by place in lower case. */
  readonly colorObject?: Readonly<Record<string, string>>;

  readonly loaderPath?: string;
  readonly loaderWidth?: string;
  /** The first loader shows from the start until the guest's timeline has loaded once. */
  readonly firstLoaderPath?: string;
  readonly firstLoaderWidth?: string;
  readonly firstLoaderClass?: string;

  readonly logoUrl?: string;
  readonly logoWidth?: string;
  /** If present, the logo comes from `localizedLogo` of the homepage record. */
  readonly localizedLogo?: ByLanguage<string>;

  /** File name of the logo that shows while a link into the app is resolved. */
  readonly linkPageLogo?: string;
  /** The chat has icons for each property id. */
  readonly chatIconsPerHotel?: boolean;
  /** The days of the weather forecast that have the secondary colour. */
  readonly secondaryForecastDays?: 'all' | 'later';
  /** A screen opens before its banner, which then covers it. */
  readonly bannerOverScreen?: boolean;

  readonly availableTranslations?: readonly AppLanguage[];
  readonly zelmalConfig?: EmbeddedPageTrees;
  /** The embedded page trees are keyed by language. */
  readonly hasMultiLanguageSystem?: boolean;

  /** The set's fixed property id; overrides the stored one unless `hasLandingPage` is on. */
  readonly hotelId?: number;
  /** Fixed offsets such as "GMT+03:00". */
  readonly hotelTimezone?: ByProperty<string>;
  readonly versionCheck?: boolean;

  /** The guest chooses a property before the home screen. */
  readonly hasLandingPage?: boolean;
  readonly landingPathPage?: string;
  readonly landingPageSlideOpts?: SwiperOptions;
  readonly landingPageHeaderImage?: string;
  readonly showLandingResultPageHeader?: boolean;

  readonly setloginAsStartingPage?: boolean;
  readonly needLoginToNavigate?: boolean;
  readonly authGuardRedirectPath?: string;
  readonly redirectAfterLogin?: string;
  readonly redirectAfterLogout?: string;

  readonly disableSidebar?: boolean;
  readonly useListPage?: boolean;
  readonly useNewFinalView?: boolean;
  readonly useOldFinalView?: boolean;
  /** Feedback nodes that ask the property's default questions. */
  readonly defaultFeedback?: readonly number[];
  /** Routes of page-tree nodes that no other rule opens. */
  readonly dictionary?: ByNode<string>;
  /** The dictionary also holds the routes that replace a category's only facility, by the facility's id. */
  readonly dictionaryOfFacilities?: boolean;

  readonly fetchReservationIfNotActive?: boolean;
  readonly fetchRoomIfNotActive?: boolean;
  readonly canConnectBooking?: boolean;
  readonly canChangeActiveReservation?: boolean;
  readonly bookingNumberRequiredOnConnectBooking?: boolean;
  readonly bookingNumberMinLength?: number;
  readonly reservationGuardNotActive?: boolean;

  /** External check-in URLs with the placeholders "booking_code" and "last_name". */
  readonly checkInMapHotelId?: ByProperty<string>;
  /** The same URLs, keyed by the hotel name of the guest's active booking. */
  readonly checkInMapHotelName?: Readonly<Record<string, string>>;
  readonly passportScanAlertTitle?: string;
  readonly passportScanAlertButton?: string;
  readonly passportScanRedirect?: readonly string[];
  readonly fciExtraFields?: boolean;

  /** Entries that the stay menu leaves out. */
  readonly hideMyMessages?: boolean;
  readonly hideGdprPreferences?: boolean;
  /** What the stay menu appends to the URL of the GDPR preferences. */
  readonly gdprPreferencesPath?: ByLanguage<string>;

  readonly fetchEventsFromAllHotels?: boolean;
  /** Areas to filter events by; the value is a property id, or null for all. */
  readonly eventFilterObject?: readonly { readonly label: string; readonly value: string | null }[];
  readonly customWeek?: { readonly startDate: string; readonly endDate: string };
  readonly calendarActions?: { readonly events?: boolean; readonly spa?: boolean };

  /** Screens show the property's custom header instead of the standard toolbar. */
  readonly customHeader?: boolean;
  readonly facilityFinalCustomHeader?: boolean;
  readonly backButtonImage?: string;
  readonly homeButtonImage?: string;
  readonly cartButtonImage?: string;
  /** Image of the home screen's button back to the property chooser. */
  readonly backButtonImg?: string;
  readonly backButtonSvg?: string;
  readonly homeButtonTransparentIcon?: string;
  readonly detailsPageContainerStyle?: StyleMap;

  /** External links that contain one of these require a login. */
  readonly restrictedUrls?: readonly string[];
  /** Booking links open only when the check-in is fewer than this many days ahead. */
  readonly restrictBookingDaysPrior?: number;
  readonly advertUrls?: { readonly replace: readonly LinkRule[] };
  readonly vidazeduroWithoutLogin?: boolean;
  /** Service nodes that open the page in `serviceCustomNavigationPerHotel` instead of their own screen. */
  readonly serviceIdsForCustomNavigation?: readonly string[];
  readonly serviceCustomNavigationPerHotel?: ByProperty<string>;
}
