import * as sets from '../app/configurations';
import * as properties from '../app/configurations/environments';
import type { AdditionalBookingTypes, ConfigurationSet, PropertyEnvironment } from '../app/configurations/model';
import { appNameOf, settings } from './settings';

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

export const environment = { appName: appNameOf(PROPERTY), assetsSrc: settings.assetsSrc, hotelEnvironment };
