import type { Routes } from '@angular/router';
import { routes } from './app.routes';
import * as sets from './configurations';
import { homeRoutes } from './pages/home/home.routes';
import { servicesMap } from './services/utils/navigation/services-map';

const { globSync, readFileSync } = process.getBuiltinModule('node:fs');

/** The full path of every route that opens something, those of lazy-loaded tables included. */
const pathsOf = async (table: Routes, parent = ''): Promise<string[]> => {
  const paths = table.map(async ({ path, children, loadChildren }) => {
    const full = path ? `${parent}/${path}` : parent;
    // Home's own loader also fetches the home page, which could still be loading when the tests end.
    const below = children ?? (parent === '/tabs' && path === 'home' ? homeRoutes : ((await loadChildren?.()) as Routes | undefined));
    return below?.length ? pathsOf(below, full) : [full || '/'];
  });
  return (await Promise.all(paths)).flat();
};

/** A URL that something names. An open one is the start of a list of segments, so the route's parameters may follow. */
interface Named {
  readonly url: string;
  readonly where: string;
  readonly isOpen?: boolean;
}

const matches = (path: string, { url, isOpen }: Named): boolean => {
  const [wanted, given] = [path.split('/'), url.replace(/^\/?/, '/').split('/')];
  return (
    given.length <= wanted.length &&
    wanted.every((segment, i) => (segment.startsWith(':') ? !!isOpen || i < given.length : segment === given[i]))
  );
};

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
  let paths: string[];

  // Importing the lazy-loaded tables takes a while on a busy machine.
  beforeAll(async () => {
    paths = await pathsOf(routes);
  }, 60_000);

  it.each<[string, () => Named[]]>([
    ['a service code', () => Object.entries(servicesMap).map(([where, url]) => ({ url, where }))],
    ['a configuration set', () => Object.entries(sets).flatMap(([where, set]) => routesOf(set).map((url) => ({ url, where })))],
    ['the source', () => globSync('src/app/**/*.{ts,html}', { exclude: ['**/*.spec.ts'] }).flatMap(literalsOf)],
  ])('have every route that %s names', (_source, find) => {
    const missing = find().filter((named) => !paths.some((path) => matches(path, named)));
    expect(missing.map(({ url, where }) => `${url} in ${where}`)).toEqual([]);
  });
});
