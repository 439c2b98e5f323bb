import { type Config, type Filesystem, Generator } from '@angular/service-worker/config';
import { findLeaf, type Leaf, loadLeaves } from '../test-routes';
import * as sets from './configurations';
import { servicesMap } from './models/service-code';
import { authStateGuard } from './services/auth/authstate.guard';
import { authGuard } from './services/auth/auth.guard';
import { homeGuard } from './services/auth/home.guard';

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

/** The guards that decide who may open a screen. Others only ask for an earlier step of a flow. */
const DECIDING: readonly unknown[] = [homeGuard, authGuard, authStateGuard];

/** Who may open each screen. */
const ACCESS: readonly (readonly [who: string, parent: string, guards: readonly unknown[], paths: string])[] = [
  [
    'everybody',
    '',
    [],
    `restart forgot-password contact landing landing/results walkthrough page page/:id fast-check-in no-paper-fast-check-in
     booking booking/booking-search booking/hotel-select booking/search-results booking/room-details booking/booking-step details
     register-booking-main register-booking-main/details register-booking-main/confirmation register-booking-main/reservation-details
     specific-hotel-pages specific-hotel-pages/:property specific-hotel-pages/pemmory/fast-check-in`,
  ],
  ['visitors', '', [authStateGuard], 'log-in sign-in sign-up splash'],
  [
    'guests',
    '',
    [authGuard],
    'preferences bookings feedback messages chat new-message my-stay my-room-reservations my-account keys sclak-keys',
  ],
  [
    'guests',
    '/bookings',
    [authGuard],
    `restaurant-reservations vidazeduro-reservations ihost-reservations aleno-reservations mindbody-reservations pemmory-reservations
     zelmar-reservations morvayne-reservations activities restaurants-history spa-history`,
  ],
  [
    'guests',
    '/specific-hotel-pages',
    [authGuard],
    `pemmory/my-cruise pemmory/my-balance pemmory/book-your-excursions pemmory/book-excursion pemmory/crew-categories pemmory/crew-list
     quellis/bookwize-reservations quellis/bookwize-fast-checkin nurbain/casino-points nurbain/casino-confirmation`,
  ],
  ['everybody', '', [homeGuard], 'tabs tabs/home tabs/amenities tabs/amenities/:group tabs/check-in-form'],
  [
    'everybody',
    '/tabs/home',
    [homeGuard],
    `scroll-view-holder final-view-holder single-facility-category-group list-page facility-final search reservations app-settings
     weather map categories supermap poi-map events1 events1/:day events2 calendar event-detail/:type/:day/:id event-final notifications
     photo-library offers offer-details loyalty loyalty/my-card loyalty/offers my-list-reservations reservation-detail my-bookings
     booking booking/booking-search booking/hotel-select booking/search-results booking/room-details booking/booking-step
     cuisine cuisine/details cuisine/availability cuisine/confirmation menu menu/:id menu/:id/:productId
     register-booking-main register-booking-main/details register-booking-main/confirmation register-booking-main/reservation-details`,
  ],
  [
    'guests',
    '/tabs/home',
    [homeGuard, authGuard],
    `excursion restaurant spa mervana-spa mervana-spa/details golf-manager golf-manager/details selectdate/:id/:name/:duration/:price
     selecttimeslot laundry amenities amenities/:group maintenance transport wake-up cleaning luggage checkout check-in contact
     bike-shop-list bike-shop-details cart dreams dream-item-details dream-sub-item-details dreams-cart profile profile/my-details
     rental-management cuisine/reservations loyalty/list loyalty/create loyalty/register
     select-day-and-time select-day-and-time/menu select-day-and-time/menu-categories select-day-and-time/menu-item-details
     select-day-and-time/menu-sub-item-details select-day-and-time/in-room-dining-cart
     facility-reservation/:facilityId facility-reservation/:facilityId/menu facility-reservation/:facilityId/categories
     facility-reservation/:facilityId/foods facility-reservation/:facilityId/food-details facility-reservation/:facilityId/cart`,
  ],
];

const urlsBelow = (parent: string, paths: string): string[] => paths.split(/\s+/).map((path) => `${parent}/${path}`);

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

  it.each(ACCESS)('guard the screens for %s below "%s/"', (_who, parent, guards, paths) => {
    const urls = urlsBelow(parent, paths);
    const decidingFor = (url: string) => {
      const leaf = findLeaf(leaves, url);
      return leaf && DECIDING.filter((guard) => leaf.guards.includes(guard));
    };
    expect(urls.map((url) => [url, decidingFor(url)])).toEqual(urls.map((url) => [url, guards]));
  });

  it('have no screen that ACCESS leaves out', () => {
    const listed = ACCESS.flatMap(([, parent, , paths]) => urlsBelow(parent, paths));
    const unlisted = leaves.map(({ path }) => path).filter((path) => path !== '/' && !listed.includes(path));
    expect(unlisted, 'Decide who may open these screens, and add their paths to that row of ACCESS in this file').toEqual([]);
  });

  it('make up the addresses that the service worker answers with the app', async () => {
    const noFiles = { list: () => Promise.resolve([]) } as Partial<Filesystem> as Filesystem;
    const config = JSON.parse(readFileSync('ngsw-config.json', 'utf8')) as Config;
    const { navigationUrls } = (await new Generator(noFiles, '/').process(config)) as { navigationUrls: { regex: string }[] };
    const isAnswered = (url: string) => navigationUrls.some(({ regex }) => new RegExp(regex).test(url));

    const urls = leaves.flatMap(({ path }) => (path === '/' ? [path] : [path, `${path};data=1.5`])).filter((url) => !/^.restart/.test(url));
    expect(
      urls.filter((url) => !isAnswered(url)),
      'Add these to navigationUrls in ngsw-config.json',
    ).toEqual([]);
    // What else the property's host may serve.
    const others = ['/backend/outside/terms-and-conditions', '/terms', '/en/terms', '/bookings-terms', '/contact/terms', '/bucket/a/b.jpg'];
    expect(others.filter(isAnswered)).toEqual([]);
  });
});
