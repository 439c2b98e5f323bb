import { findLeaf, type Leaf, loadLeaves } from '../test-routes';
import * as sets from './configurations';
import { authStateGuard } from './services/auth/authstate.guard';
import { authGuard } from './services/auth/auth.guard';
import { homeGuard } from './services/auth/home.guard';
import { servicesMap } from './services/utils/navigation/services-map';

const { globSync, readFileSync } = process.getBuiltinModule('node:fs');

/** A URL that something names. */
interface Named {
  readonly url: string;
  readonly where: string;
  readonly isOpen?: boolean;
}

const ROUTE_KEYS =
  /^(path|link|backpage|navigateAfter|landingPathPage|authGuardRedirectPath|redirectAfter\w+|navigateToConnectBooking|passportScanRedirect|dictionary)$/;

const stringsOf = (value: unknown): string[] => (typeof value === 'string' ? [value] : Object.values(value ?? {}).flatMap(stringsOf));

const routesOf = (record: object): string[] =>
  Object.entries(record).flatMap(([key, value]: [string, unknown]) => {
    // The links of a page tree lead outside the app.
    if (key === 'zelmalConfig') return [];
    if (ROUTE_KEYS.test(key)) return stringsOf(value);
    return value && typeof value === 'object' ? routesOf(value) : [];
  });

/**
 * A quoted path up to its parameters, with the bracket before it or the placeholder after it. Outside the tabs only absolute ones count.
 * Parts of back-end URLs have a dot or end in a slash.
 */
const LITERAL = /(\[\s*)?['"`]((?:\/[a-z][\w-]*|tabs(?=\/))(?:\/[\w-]+)*)(?:['"`?;]|(\/\$\{))/g;
const NOT_ROUTES = ['/bg-bg'];

const literalsOf = (file: string): Named[] =>
  [...readFileSync(file, 'utf8').matchAll(LITERAL)]
    .map(([, bracket, url = '', placeholder]) => ({ url, where: file, isOpen: !!(bracket ?? placeholder) }))
    .filter(({ url }) => !NOT_ROUTES.includes(url));

describe('The route tables', () => {
  let leaves: Leaf[];

  // Importing the lazy-loaded tables takes a while on a busy machine.
  beforeAll(async () => {
    leaves = await loadLeaves();
  }, 60_000);

  it.each<[string, () => Named[]]>([
    ['a service code', () => Object.entries(servicesMap).map(([where, url]) => ({ url, where }))],
    ['a configuration set', () => Object.entries(sets).flatMap(([where, set]) => routesOf(set).map((url) => ({ url, where })))],
    ['the source', () => globSync('src/app/**/*.{ts,html}', { exclude: ['**/*.spec.ts'] }).flatMap(literalsOf)],
  ])('have every route that %s names', (_source, find) => {
    const missing = find().filter(({ url, isOpen }) => !findLeaf(leaves, url, isOpen));
    expect(missing.map(({ url, where }) => `${url} in ${where}`)).toEqual([]);
  });

  it.each<[who: string, parent: string, guards: unknown[], paths: string]>([
    [
      'everybody',
      '',
      [],
      `sign-up forgot-password contact landing walkthrough splash page/1 specific-hotel-pages fast-check-in no-paper-fast-check-in
       booking register-booking-main details`,
    ],
    ['visitors', '', [authStateGuard], 'log-in sign-in'],
    [
      'guests',
      '',
      [authGuard],
      'preferences bookings feedback messages chat new-message my-stay my-room-reservations my-account keys sclak-keys',
    ],
    ['everybody', '/tabs', [homeGuard], 'home'],
    [
      'everybody',
      '/tabs/home',
      [homeGuard],
      `scroll-view-holder final-view-holder single-facility-category-group list-page facility-final search reservations app-settings
       weather map categories supermap poi-map events1 events1/1 events2 calendar event-detail/daily/1/2 event-final notifications
       photo-library offers offer-details loyalty booking cuisine menu my-list-reservations reservation-detail my-bookings
       register-booking-main`,
    ],
    [
      'guests',
      '/tabs/home',
      [homeGuard, authGuard],
      `excursion restaurant spa mervana-spa golf-manager selectdate/1/Massage/50/90 selecttimeslot select-day-and-time
       facility-reservation/1 laundry amenities maintenance transport wake-up cleaning luggage checkout check-in contact bike-shop-list
       bike-shop-details cart dreams dream-item-details dream-sub-item-details dreams-cart profile rental-management`,
    ],
  ])('guard the screens for %s below "%s/"', (_who, parent, guards, paths) => {
    const urls = paths.split(/\s+/).map((path) => `${parent}/${path}`);
    expect(urls.map((url) => [url, findLeaf(leaves, url)?.guards])).toEqual(urls.map((url) => [url, guards]));
  });
});
