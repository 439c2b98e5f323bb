import type { Routes } from '@angular/router';

/** At the top level: the pages of single properties, each property's lazy-loaded on their first visit. */
export const specificHotelPagesRootRoutes: Routes = [
  {
    path: 'specific-hotel-pages',
    children: [
      { path: '', pathMatch: 'full', redirectTo: '/' },
      { path: ':property', pathMatch: 'full', redirectTo: '/' },
      { path: 'pemmory', loadChildren: () => import('./pemmory/pemmory.routes').then((m) => m.pemmoryRoutes) },
      { path: 'quellis', loadChildren: () => import('./quellis/quellis.routes').then((m) => m.quellisRoutes) },
      { path: 'nurbain', loadChildren: () => import('./nurbain/nurbain.routes').then((m) => m.nurbainRoutes) },
    ],
  },
];
