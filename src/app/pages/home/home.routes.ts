import { Routes } from '@angular/router';

/** Every screen below /tabs/home. The first entry that matches the whole address opens. */
export const homeRoutes: Routes = [
  { path: '', pathMatch: 'full', loadComponent: () => import('./home.page').then((m) => m.HomePage) },
  { path: 'facility-final', loadComponent: () => import('../facility-final/facility-final.page').then((m) => m.FacilityFinalPage) },
  { path: 'search', loadComponent: () => import('../search/search.page').then((m) => m.SearchPage) },
];
