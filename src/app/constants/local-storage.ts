/** `localStorage`, `sessionStorage`, or the IndexedDB store behind `LocalStorageService`. */
export type Store = 'local' | 'session' | 'async';

/**
 * The owner of a stored value, which determines when `SessionState` clears it:
 * - login: whenever the login ends, by a logout or by a lost session;
 * - guest: when the guest logs out or somebody else logs in, so that it outlives a lost session;
 * - property: when the property is left or changed;
 * - phone: not at all. A few of these have rules of their own in `UserService`, and a link to another property resets the whole app.
 */
export type Owner = 'login' | 'guest' | 'property' | 'phone';

const KEYS = {
  userInfo: ['userInfo', 'local', 'login'],
  profileInfo: ['profileInfo', 'local', 'login'],
  currentGuestInfo: ['currentGuestInfo', 'local', 'login'],
  roomNumber: ['roomNumber', 'local', 'login'],
  LOYALTY_TOKEN: ['stayvanetoken', 'local', 'login'],
  showShortFeedback: ['showShortFeedback', 'local', 'login'],
  voucher: ['voucher', 'local', 'login'],
  rememberMeAction: ['rememberMeAction', 'local', 'guest'],
  loggedInWithRoom: ['loggedInWithRoom', 'local', 'guest'],
  emailForGuestPortal: ['emailForGuestPortal', 'local', 'guest'],
  sclakCodes: ['sclakCodes', 'local', 'guest'],
  hotelId: ['hotelId', 'local', 'property'],
  groupHotelId: ['groupHotelId', 'local', 'property'],
  nodeLinks: ['nodeLinks', 'local', 'property'],
  SUPER_MAP_ID: ['super-map-id', 'local', 'property'],
  /** The restaurant menu that the guest has opened. */
  test: ['test', 'local', 'property'],
  hotelCode: ['hotelCode', 'local', 'property'],
  language: ['language', 'local', 'phone'],
  languageChangedManually: ['languageChangedManually', 'local', 'phone'],
  menuLanguage: ['menuLanguage', 'local', 'phone'],
  walkthroughNeverShow: ['walkthroughNeverShow', 'local', 'phone'],
  TOTD_LAST_DATE: ['todt-last-date', 'local', 'phone'],
  OOTD_LAST_DATE: ['oodt-last-date', 'local', 'phone'],
  totdShowItAgain: ['totdShowItAgain', 'local', 'phone'],
  ootdShowItAgain: ['ootdShowItAgain', 'local', 'phone'],
  tipHotelId: ['tipHotelId', 'local', 'phone'],
  offerHotelId: ['offerHotelId', 'local', 'phone'],
  lastCustomerId: ['lastCustomerId', 'local', 'phone'],
  /** Set until the back end has answered a logout, which may first have to wait for a network. */
  pendingLogout: ['pendingLogout', 'local', 'phone'],
  /** Whose entries the browser's history holds; see `GuestHistory`. */
  visit: ['visit', 'local', 'phone'],
  /** The mobile key stays registered after a logout; its code is removed when a different guest logs in. */
  CUSTOMER_ID: ['cid', 'local', 'phone'],
  INVITATION_CODE: ['invitation-code', 'local', 'phone'],

  webHotelierGuestId: ['webHotelierGuestId', 'session', 'guest'],
  bookingObject: ['bookingObject', 'session', 'login'],
  ihostReservations: ['ihostReservations', 'session', 'login'],
  /** Set while the list that the bookings hub last handed over is out of date. */
  bookingsChanged: ['bookingsChanged', 'session', 'phone'],
  welcomeMessagePrompt: ['welcomeMessagePrompt', 'session', 'guest'],
  zelmarConfiguration: ['zelmarConfiguration', 'session', 'property'],
  hotelSettings: ['hotelSettings', 'session', 'property'],
  tappedFacility: ['tappedFacility', 'session', 'property'],
  tappedPlace: ['tappedPlace', 'session', 'property'],
  savePathToNavigateBack: ['savePathToNavigateBack', 'session', 'property'],
  restaurantsFilters: ['restaurantsFilters', 'session', 'property'],
  cuisineSelectedId: ['cuisineSelectedId', 'session', 'property'],
  /** See `noteUrlTexts`. They end with the visit, since a first login may lead back to their URL. */
  urlTexts: ['urlTexts', 'session', 'phone'],
  /** Whose `sessionStorage` it is; see `claimTab`. */
  tabOwner: ['tabOwner', 'session', 'phone'],
  secondLoaderPath: ['secondLoaderPath', 'session', 'phone'],

  PMS_RESERVATION_ID: ['pms-reservation-id', 'async', 'login'],
  ROOM_NO: ['room-no', 'async', 'login'],
  RATE_PLAN_NAME: ['rate-plan-name', 'async', 'login'],
  REMEMBERED_LOGIN_KEY: ['remembered-login-key', 'async', 'phone'],
  /** The inbox waits for the guest after a logout; `PushInbox` empties it when another guest logs in. */
  CLOUD_MESSAGES: ['cloud-messages', 'async', 'phone'],
} as const satisfies Record<string, readonly [key: string, Store, Owner]>;

/** The keys under which the app stores values. */
export const LocalStorage = Object.fromEntries(Object.entries(KEYS).map(([name, [key]]) => [name, key])) as {
  readonly [Name in keyof typeof KEYS]: (typeof KEYS)[Name][0];
};

export type StorageKey = (typeof LocalStorage)[keyof typeof LocalStorage];

/** The keys of one owner, each with the store that holds it. */
export const keysOf = (owner: Owner): { readonly key: StorageKey; readonly store: Store }[] =>
  Object.values(KEYS)
    .filter((entry) => entry[2] === owner)
    .map(([key, store]) => ({ key, store }));
