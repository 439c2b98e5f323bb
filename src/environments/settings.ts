import type { FirebaseOptions } from 'firebase/app';
import type { PropertyEnvironment } from './environment';

/** What differs between installations. The defaults work with the local back end; a build brings its own in settings.json. */
const defaults = {
  /** Switches laid over the property's own environment record, such as `{ "dynamicFonts": true }`. */
  property: {} as Partial<Omit<PropertyEnvironment, 'hotelName'>>,
  /** Host of both back-end APIs. */
  backEnd: '/backend',
  /** Base address of the asset bucket, with a slash at its end. */
  assetsSrc: '/bucket/',
  /** Tells the phone's public address. */
  publicIpUrl: '/backend/outside/public-ip.json',
  /** Taxi system: base address and account. */
  cabsApiUrl: '/backend/outside/cab_office',
  taxi: { user: 'guest', password: 'guest' },
  /** Smart locks: the vendor's cloud, and the property's account there. */
  smartLocks: { url: '/backend/outside/smart-locks', apiKey: 'demo', apiSecret: 'demo', username: 'demo', password: 'demo' },
  /** The SWAP engine for room bookings, with its account and the base address of its pictures; without it the back end's engine takes them. */
  swapTestApi: null as Readonly<Record<'url' | 'username' | 'password' | 'imageApi', string>> | null,
  /** The app's account at the loyalty scheme: three digits, and what is mixed into the guest's id. */
  loyalty: { client: '100', salt: 'seabreezes100' },
  /** Address template of the map tiles, and the credit line that their owner asks for, such as "© OpenStreetMap contributors". */
  map: { tiles: '/backend/outside/tiles/{z}/{x}/{y}.svg', credit: 'Demo map' },
  /** The app on a phone, for `npm run native`: without an id and a name it takes those of its property. */
  appId: '',
  appName: '',
  appVersion: '1.0.0',
  /** Its number in Apple's store. */
  appStoreId: '',
  /** Live updates: the app's id at the service for each kind of phone, and the public key (PEM) that every update is checked against. All three, or none. */
  iosCodePushDeployKey: '',
  androidCodePushDeployKey: '',
  codePushPublicKey: '',
  /** Documents of properties that name none of their own. */
  privacyPolicy: '/backend/outside/privacy-policy',
  termsAndConditions: '/backend/outside/terms-and-conditions',
  /** The property's own web site. */
  webSite: '/',
  /** A page outside the app that the home screen's notice opens; without it there is no notice. */
  informationPage: '',
  /** Pages of the groups that their choosers link to; a button without an address doesn't show. */
  healthSafetyUrl: '',
  groupBookingUrl: '',
  loyaltyUrl: '',
  /** Yavrel's pages at its booking engine; without an address their button doesn't show. */
  bookingWebsite: '',
  /** The web settings of the analytics' cloud project; without them a browser reports nothing. */
  firebase: null as FirebaseOptions | null,
  /** Host of the outside site that shows menus; its addresses open as they are. */
  menuHost: '',
  /** Where a group's guests check in on the web, and how the code of their reservation in that address is made. */
  webCheckIn: {
    url: 'https://checkin.example.com/{#globalResId#}',
    salt: 'SeaBreeze4Morning8Su',
    alphabet: 'abcdefghijkmnopqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXY',
  },
  /** The film behind the splash page, without its ending: it is there as .mp4 and .webm. */
  splashVideo: '',
};

export type Settings = typeof defaults;

export const settings: Settings = { ...defaults, ...SETTINGS };
