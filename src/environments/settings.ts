import type { FirebaseOptions } from 'firebase/app';
import type { PropertyEnvironment } from '../app/configurations/model';

/**
 * Per-installation settings. The defaults work with the local back end; a build overrides them in settings.json.
 *
 * All of this is public: it stands readable in the scripts that every guest loads. Of the accounts below, a build holds those that its set
 * uses. To keep one secret, leave it empty and point its URL at a proxy of the property that adds it to the requests. The salts can't be
 * kept secret, since the app itself encodes with them.
 */
const defaults = {
  /** Overrides for the property's environment record, such as `{ "dynamicFonts": true }`. */
  property: {} as Partial<Omit<PropertyEnvironment, 'hotelName'>>,
  /** Host of both back-end APIs. */
  backEnd: '/backend',
  /** Base URL of the asset bucket, with a trailing slash. */
  assetsSrc: '/bucket/',
  /** Endpoint that returns the phone's public IP address, as in `{ "query": "203.0.113.24" }`. */
  publicIpUrl: '/backend/outside/public-ip.json',
  /** Taxi system: base URL and account. */
  cabsApiUrl: '/backend/outside/cab_office',
  taxi: { user: '', password: '' },
  /** Smart locks: the vendor's cloud, and the property's account there. */
  smartLocks: { url: '/backend/outside/smart-locks', apiKey: '', apiSecret: '', username: '', password: '' },
  /** URL of the help video for mobile keys; without it there is no link. */
  keyHelpVideo: '',
  /** The SWAP room booking engine: URL, account and image base URL. If null, the back end's engine is used. */
  swapTestApi: null as Readonly<Record<'url' | 'username' | 'password' | 'imageApi', string>> | null,
  /** The app's account at the loyalty scheme: a three-digit client id, and the salt for the guest's id. */
  loyalty: { client: '100', salt: '' },
  /** URL template of the map tiles, and the attribution that their provider requires, such as "© OpenStreetMap contributors". */
  map: { tiles: '/backend/outside/tiles/{z}/{x}/{y}.svg', credit: 'Demo map' },
  /** The same for satellite imagery. */
  satelliteMap: { tiles: '/backend/outside/satellite/{z}/{x}/{y}.svg', credit: 'Demo imagery' },
  /** Where the weather service keeps its icons: the base URL before "img/w/", with a trailing slash. */
  weatherIcons: '/backend/outside/weather/',
  /** The key for the weather service, in the forecast URLs of embedded page trees. */
  weatherKey: 'demo',
  /** The app's name on a phone and in the document's title, and the id of the native app; both default to the property's. */
  appName: '',
  appId: '',
  appVersion: '1.0.0',
  /** The app's id in Apple's store. */
  appStoreId: '',
  /** Live updates: the service's app id per platform, and the public key (PEM) that verifies updates. Set all three or none. */
  iosCodePushDeployKey: '',
  androidCodePushDeployKey: '',
  codePushPublicKey: '',
  /** Default legal documents, for properties without their own. */
  privacyPolicy: '/backend/outside/privacy-policy',
  termsAndConditions: '/backend/outside/terms-and-conditions',
  /** The property's own web site. */
  webSite: '/',
  /** The external page that the home screen's notice opens; without it there is no notice. */
  informationPage: '',
  /** External pages that the groups' choosers link to; a button without a URL is hidden. */
  healthSafetyUrl: '',
  groupBookingUrl: '',
  loyaltyUrl: '',
  /** Yavrel's pages at its booking engine; without a URL their button is hidden. */
  bookingWebsite: '',
  /** Base URL of the table reservation site, with a trailing slash; without it a table reservation has no Edit button. */
  reservationEdit: '',
  /** The Firebase web configuration for analytics; without it a browser reports nothing. */
  firebase: null as FirebaseOptions | null,
  /** Host of the external menu site; its URLs are opened unchanged. */
  menuHost: '',
  /** A group's web check-in URL, and the salt and alphabet that encode the reservation id in it. */
  webCheckIn: {
    url: 'https://checkin.example.com/{#globalResId#}',
    salt: '',
    alphabet: 'abcdefghijkmnopqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXY',
  },
  /** URL of the splash page's video, without the extension; it must exist as .mp4 and .webm. */
  splashVideo: '',
};

/** The default salts. They stand apart, since `tools/accounts.ts` adds them only to the builds that use them. */
export const defaultSalts = { loyalty: 'seabreezes100', webCheckIn: 'SeaBreeze4Morning8Su' };

export type Settings = typeof defaults;

export const settings: Settings = { ...defaults, ...SETTINGS };

/** The name of a property's app, such as "Calverin Resort" for the set CalverinResort. */
export const appNameOf = (property: string, { appName } = settings): string => appName || property.replace(/([a-z])([A-Z])/g, '$1 $2');
