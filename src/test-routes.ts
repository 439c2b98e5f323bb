import type { Routes } from '@angular/router';
import { routes } from './app/app.routes';
import { homeRoutes } from './app/pages/home/home.routes';

/** A route that opens something: its full path, and the guards on the way to it. */
export interface Leaf {
  readonly path: string;
  readonly guards: readonly unknown[];
}

/** For tests: flattens the route tables, the lazy-loaded ones included. */
export const loadLeaves = async (table: Routes = routes, parent: Leaf = { path: '', guards: [] }): Promise<Leaf[]> => {
  const leaves = table.map(async ({ path, canActivate = [], children, loadChildren }) => {
    const route = { path: path ? `${parent.path}/${path}` : parent.path, guards: [...parent.guards, ...canActivate] };
    // Home's own loader also fetches the home page, which could still be loading when the tests end.
    const below = children ?? (parent.path === '/tabs' && path === 'home' ? homeRoutes : ((await loadChildren?.()) as Routes | undefined));
    return below?.length ? loadLeaves(below, route) : [{ ...route, path: route.path || '/' }];
  });
  return (await Promise.all(leaves)).flat();
};

/** The route of a URL that has no matrix or query parameters. An open URL is the start of a list of segments, so parameters may follow. */
export const findLeaf = (leaves: readonly Leaf[], url: string, isOpen = false): Leaf | undefined => {
  const given = url.replace(/^\/?/, '/').split('/');
  return leaves.find(({ path }) => {
    const wanted = path.split('/');
    return (
      given.length <= wanted.length &&
      wanted.every((segment, i) => (segment.startsWith(':') ? isOpen || i < given.length : segment === given[i]))
    );
  });
};
