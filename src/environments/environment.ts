import * as sets from '../app/configurations';
import * as properties from '../app/configurations/environments';
import { ConfigurationSet } from '../app/configurations/model';
import { settings } from './settings';

/** The external booking providers that the property uses. */
interface AdditionalBookingTypes {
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
  /** After a log-in, ask for consent if the guest hasn't given it yet. */
  readonly gdprPreferences?: boolean;
  readonly currency?: string;
  /** URL of the table reservation site; only for properties with such a button. */
  readonly didorazUrl?: string;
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

interface HotelEnvironment extends PropertyEnvironment {
  readonly apiUrl: string;
  readonly phalconPath: string;
  readonly config: ConfigurationSet;
  readonly additionalBookingTypes: AdditionalBookingTypes;
  /** Defaults for a property whose hotel settings name none; screens read the signals of the same names. */
  readonly currency: string;
  readonly roomServiceChargePrice: string | number;
}

/** External pages need an absolute URL. */
const absoluteUrl = (address: string): string => address && new URL(address, document.baseURI).href;

const property: PropertyEnvironment = properties[PROPERTY];
const config: ConfigurationSet = sets[PROPERTY];

const hotelEnvironment: HotelEnvironment = {
  zelmarPagetree: !config.global.zelmalConfig,
  gdprPreferences: true,
  currency: '',
  roomServiceChargePrice: '',
  privacyPolicy: absoluteUrl(settings.privacyPolicy),
  termsAndConditions: absoluteUrl(settings.termsAndConditions),
  loyaltyUrl: settings.loyaltyUrl,
  ...property,
  ...settings.property,
  additionalBookingTypes: { ...property.additionalBookingTypes, ...settings.property.additionalBookingTypes },
  apiUrl: `${settings.backEnd}/${property.hotelName}/mobile`,
  phalconPath: `${settings.backEnd}/apps/${property.hotelName}_phalcon`,
  config,
};

export const environment = { assetsSrc: settings.assetsSrc, hotelEnvironment };
