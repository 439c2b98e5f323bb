import type { Routes } from '@angular/router';

/** Below /tabs/home: the restaurant finder and table reservations. */
export const cuisineRoutes: Routes = [
  { path: 'cuisine', data: { code: 'cuisine' }, loadChildren: () => import('./cuisine-pages.routes').then((m) => m.cuisinePagesRoutes) },
];
