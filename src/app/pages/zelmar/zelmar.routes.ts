import type { Routes } from '@angular/router';

/** Below /tabs/home: the list and detail screens of the page tree. */
export const zelmarRoutes: Routes = [
  {
    path: 'scroll-view-holder',
    data: { preload: true },
    loadComponent: () => import('./scroll-view-holder/scroll-view-holder.page').then((m) => m.ScrollViewHolderPage),
  },
  {
    path: 'final-view-holder',
    data: { preload: true },
    loadComponent: () => import('./final-view-holder/final-view-holder.page').then((m) => m.FinalViewHolderPage),
  },
  { path: 'list-page', data: { preload: true }, loadComponent: () => import('./list-page/list-page.page').then((m) => m.ListPage) },
  { path: 'facility-final', loadComponent: () => import('./facility-final/facility-final.page').then((m) => m.FacilityFinalPage) },
  {
    path: 'single-facility-category-group',
    // Bound to the page's input: it shows the group of facilities that the guest tapped last.
    data: { viewType: 'facility-group' },
    loadComponent: () => import('./scroll-view-holder/scroll-view-holder.page').then((m) => m.ScrollViewHolderPage),
  },
];
