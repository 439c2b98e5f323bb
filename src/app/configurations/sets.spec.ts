/*
 * Checks the configuration sets against a table of expected behaviour, against one another and
 * against a contrast limit. The first suite reduces a set to seven strings with small readers such
 * as choiceOf and barOf and compares them with its row. It then searches the serialised set and
 * environment for identities that another set also has, and for pictures from a foreign folder.
 * The second suite gathers the themes and measures their colours. Sets, rows and environments are
 * matched by export name, so the three must agree on it.
 */
import * as sets from '.';
import { picturesOf } from '../../environments/pictures';
import { firstScreen } from '../services/auth/landing.guard';
import * as environments from './environments';
import type { ConfigurationSet, LoginRecord, StyleMap } from './model';
import { bookingConnectedPhoto, itineraryPhoto } from './shared/booking';
import { servedGrounds } from './shared/map';

/**
 * Each export of the index is taken for a set, so a helper exported there would be tested as one.
 * The cast restores the key type, which Object.entries widens to string.
 */
const everySet = Object.entries(sets) as [keyof typeof sets, ConfigurationSet][];

/** First screen, where the guest chooses a property, layout of the home screen, tab bar, side menu, login forms, languages. */
type Row = readonly [screen: string, choice: string, layout: string, bar: string, menu: string, forms: string, languages: string];

const home = '/tabs/home';
const none = 'no choice';
const grid = 'genericView';
const menu = 'scrollableView';

/**
 * Keyed by the exports themselves, so the type checker reports a set without a row as well as a
 * row without a set.
 */
const table: Readonly<Record<keyof typeof sets, Row>> = {
  Corvessa: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Tamsora: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Veltrano: ['/landing', '/landing', grid, 'shown', 'own', 'room user remember', 'en'],
  VeltranoStaff: ['/landing', '/landing', grid, 'hidden', 'own', 'room user', 'en'],
  Quellis: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Derwyn: ['/landing', '/landing', grid, 'shown', 'own', 'room user remember', 'en'],
  Feldra: [home, none, grid, 'hidden', 'plain', 'room user', 'en'],
  Nurbain: ['/landing', '/landing', grid, 'shown', 'own', 'user remember', 'en bg'],
  Halvesk: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Pemmory: [home, none, grid, 'hidden', 'off', 'room user', 'en'],
  CostaLusandroNew: ['/log-in', '/log-in', menu, 'shown', 'own', 'user remember', 'en'],
  Gorvath: [home, none, menu, 'shown', 'own', 'room user remember', 'en'],
  Silvanu: [home, none, grid, 'hidden', 'own', 'room remember', 'en'],
  Brannock: ['/landing', '/landing', 'brannockView', 'shown', 'own', 'room user remember', 'en'],
  Toldevin: ['/landing', '/landing', grid, 'shown but for 3', 'own', 'room user remember', 'en'],
  Wystra: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Morvayne: ['/walkthrough', '/landing', menu, 'shown', 'own', 'room dates remember', 'en gr ru de'],
  Pirrel: [home, none, grid, 'hidden', 'off', 'room user', 'en gr'],
  StayvaneDemo: [home, none, menu, 'shown', 'off', 'room user remember', 'en'],
  VazerEduz: [home, none, 'pellathView', 'shown', 'own', 'room user remember', 'en'],
  Zandrel: ['/landing', '/landing', grid, 'hidden', 'own', 'room user remember', 'en'],
  Ombrith: [home, none, grid, 'hidden', 'own', 'room user', 'en'],
  Valquin: [home, none, grid, 'hidden', 'off', 'room user', 'en'],
  Dessarine: [home, none, grid, 'shown', 'own', 'room user', 'en'],
  Querrow: ['/landing', '/landing', grid, 'shown', 'own', 'room user remember', 'en'],
  Trevallo: [home, none, grid, 'shown', 'own', 'user remember', 'en gr'],
  Fenmarra: ['/landing/results', '/landing/results', menu, 'hidden', 'own', 'room user', 'en'],
  LusandroResidences: ['/log-in', none, menu, 'shown', 'own', 'user remember', 'en'],
  Wendrel: [home, none, grid, 'shown', 'plain', 'room user remember', 'en'],
  TravenDemo: [home, none, 'pellathView', 'shown', 'plain', 'room user', 'en'],
  Brisquel: [home, none, grid, 'shown', 'own', 'room user remember', 'en fr'],
  Harrowdel: [home, none, grid, 'shown', 'own', 'room user remember', 'en'],
  Selvarin: [home, none, grid, 'shown', 'own', 'room user', 'en ru kk'],
  Yavrel: ['/walkthrough', none, 'yavrelView', 'shown', 'off', 'room user remember', 'en'],
  Drumvale: ['/landing/results', '/landing/results', menu, 'shown', 'off', 'room user remember', 'en'],
  CalverinResort: [home, none, grid, 'shown', 'own', 'room user remember', 'en'],
  Pellathor: ['/walkthrough', none, 'pellathView', 'shown', 'own', 'room user remember', 'en de'],
  mirandelCollection: [home, none, grid, 'shown', 'plain', 'room user remember', 'en'],
};

/**
 * The room and user forms count as present unless hidden, the other two only when switched on. A
 * set without a login record therefore reads 'room user', and one that only hides the user form
 * reads 'room'.
 */
const formsOf = ({ hideRoomForm, hideUserForm, showDatesForm, hasRememberMeAction }: LoginRecord = {}): string =>
  [!hideRoomForm && 'room', !hideUserForm && 'user', showDatesForm && 'dates', hasRememberMeAction && 'remember']
    .filter((form) => form)
    .join(' ');

const choiceOf = ({ global, login }: ConfigurationSet): string => {
  // A landing page takes precedence over a hotel list on the login page, and its path falls back
  // to '/landing'.
  if (global.hasLandingPage) return global.landingPathPage ?? '/landing';
  return login?.hotelListObject ? '/log-in' : none;
};

const barOf = ({ tabs }: ConfigurationSet): string => {
  // Exceptions for single hotels are looked at before the general switch, and entries that are
  // true are dropped: { 3: false, 4: true } gives 'shown but for 3'.
  const without = Object.entries(tabs.tabBarEnabledSpecificHotelId ?? {}).filter(([, shown]) => !shown);
  if (without.length) return `shown but for ${without.map(([id]) => id).join()}`;
  // Only an explicit false hides the bar; a set that leaves the switch out counts as shown.
  return tabs.tabBarEnabled === false ? 'hidden' : 'shown';
};

/** These lie in one property's folder, and other sets show them too. */
const SHARED_PHOTOS = [bookingConnectedPhoto, itineraryPhoto];

/** What only one hotel has. */
const IDENTITIES = [
  /"(?:hotelName|bookingpropertycode)":"[^"]+"/g,
  // The position, and the corner of a map that is drawn over it.
  /(?<="lat":"?)[\d.-]+/g,
  /(?<=\[\[)-?\d+\.\d+,-?\d+\.\d+/g,
  /[\w.-]+@[\w.-]+\w/g,
  // IBANs and phone numbers.
  /\b[A-Z]{2}\d\d(?: ?[\dA-Z]{4}){3,}(?: ?[\dA-Z]{1,3}\b)?/g,
  /(?:\+|\b00|tel:)\d[\d ()/.-]{6,}\d/g,
];

const identitiesOf = (name: keyof typeof sets): string[] => {
  // Serialising both objects lets the patterns reach values at any depth without knowing their
  // structure.
  const text = JSON.stringify([sets[name], environments[name]]);
  // The corner from servedGrounds is left out because sets may share that map. String() turns the
  // pair into '35.2596,25.7358', just as the corner pattern cuts it from the JSON.
  return IDENTITIES.flatMap((pattern) => text.match(pattern) ?? []).filter((identity) => identity !== String(servedGrounds[0]));
};

/** The guests and the staff of the same hotels have an app each. */
const isVeltrano = (name: string): boolean => ['Veltrano', 'VeltranoStaff'].includes(name);

/** What the URLs of all pictures start with. */
const BUCKET = picturesOf('')('logos', '').replace('/logos/', '');

/**
 * The state of a guest who opens the app for the first time, so firstScreen depends on the set
 * alone.
 */
const nothing = { loggedIn: false, remembered: false, propertyChosen: false, walkthroughSeen: false };

describe('Every property', () => {
  it.each(everySet)('%s starts, looks and logs in as its owner has ordered', (name, set) => {
    // A disabled sidebar wins even if the set also configures one; 'plain' means neither setting
    // is there.
    const sideMenu = set.global.disableSidebar ? 'off' : set.sideBar ? 'own' : 'plain';
    const languages = (set.global.availableTranslations ?? ['en']).join(' ');
    // The order must follow Row, since toEqual compares by position. A set without a homeview
    // counts as the grid.
    expect([
      firstScreen(set, nothing),
      choiceOf(set),
      set.homepage.homeview ?? grid,
      barOf(set),
      sideMenu,
      formsOf(set.login),
      languages,
    ]).toEqual(table[name]);
  });

  it.each(everySet)('%s has a property key and pictures of its own, also if its set was copied', (name, set) => {
    const { hotelName } = environments[name];
    // The search covers the set's own environment too, so a unique key yields exactly one name,
    // its own.
    const namesakes = Object.entries(environments).filter(([, other]) => other.hotelName === hotelName);
    expect(
      namesakes.map(([namesake]) => namesake),
      `"${hotelName}" stands for the texts, pictures and back end of one property: change it in the environment.ts of the newer set`,
    ).toEqual([name]);

    // The two Veltrano apps are exempt from each other's identities in both directions, but each
    // is still compared with the remaining sets.
    const others = everySet
      .filter(([other]) => other !== name && !(isVeltrano(name) && isVeltrano(other)))
      .flatMap(([other]) => identitiesOf(other));
    expect(
      identitiesOf(name).filter((identity) => others.includes(identity)),
      'Two sets have these: correct the newer one',
    ).toEqual([]);

    // A match ends at a quote or a closing bracket, because a picture can stand as a plain JSON
    // string or inside a CSS url().
    const pictures = JSON.stringify(set).match(new RegExp(`${BUCKET}[^")]+`, 'g')) ?? [];
    // The slash after the key matters: without it, a key that is the beginning of another key
    // would accept that property's folder.
    const foreign = pictures.filter((picture) => !picture.startsWith(`${BUCKET}${hotelName}/`) && !SHARED_PHOTOS.includes(picture));
    expect(foreign, `Pass '${hotelName}' wherever another property's key stands in the folder of ${name}`).toEqual([]);
  });
});

/** WCAG's relative luminance of a colour such as "#1d2f4d". */
const luminance = (colour: string): number => {
  // Each group takes one or two digits, so '#fff' splits into f, f, f and '#1d2f4d' into 1d, 2f,
  // 4d.
  const [red = 0, green = 0, blue = 0] = (/^#(..?)(..?)(..?)$/.exec(colour)?.slice(1) ?? []).map((part) => {
    // A single digit is doubled as in CSS, so 'f' becomes 'ff' and yields 255 / 255 = 1, while
    // '1d' stays and yields about 0.114.
    const value = parseInt(part.padEnd(2, part), 16) / 255;
    // Undoes the sRGB gamma, with a straight line near black. For '1d', 0.114 lies above the
    // threshold and becomes about 0.012.
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  });
  // The weights add up to 1, so white has luminance 1 and black 0.
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/**
 * A missing colour counts as white. Sorting makes the order of the arguments irrelevant, and the
 * result runs from 1 for equal colours to 1.05 / 0.05 = 21 for black on white.
 */
const contrast = (a = '#fff', b = '#fff'): number => {
  const [dark = 0, light = 0] = [luminance(a), luminance(b)].sort((x, y) => x - y);
  return (light + 0.05) / (dark + 0.05);
};

describe('Every theme', () => {
  // A set adds its general theme, if it has one, and one theme for each hotel with its own
  // styling, labelled with set name and hotel id so that a failure points to the right one.
  const themes = everySet.flatMap(([name, { global }]): [string, StyleMap][] => [
    ...(global.globalStyling ? ([[name, global.globalStyling]] as [string, StyleMap][]) : []),
    ...Object.entries(global.globalStylingPerHotel ?? {}).map(([id, theme]): [string, StyleMap] => [`${name} ${id}`, theme]),
  ]);

  it.each(themes)('%s can be read', (_name, theme) => {
    for (const role of ['primary', 'secondary']) {
      const colour = theme[`--ion-color-${role}`];
      // A theme may leave a role undefined, and then there is nothing to measure for it.
      if (!colour) continue;
      // WCAG asks for at least 4.5 for text of normal size at level AA. If the theme names no
      // contrast colour, white is assumed.
      expect(contrast(colour, theme[`--ion-color-${role}-contrast`])).toBeGreaterThanOrEqual(4.5);
      // Links and headings stand in it on the page.
      expect(contrast(colour)).toBeGreaterThanOrEqual(4.5);
    }
  });
});
