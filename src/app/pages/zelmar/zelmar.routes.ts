import type { Routes } from '@angular/router';
import { ListPage } from './list-page/list-page.page';
import { ScrollViewHolderPage } from './scroll-view-holder/scroll-view-holder.page';

/** Below /tabs/home: the list and detail screens of the page tree. */
export const zelmarRoutes: Routes = [
  // Nearly all tiles lead to one of these two lists, so they come with home.
  { path: 'scroll-view-holder', component: ScrollViewHolderPage },
  { path: 'list-page', component: ListPage },
  {
    path: 'final-view-holder',
    data: { preload: true },
    loadComponent: () => import('./final-view-holder/final-view-holder.page').then((m) => m.FinalViewHolderPage),
  },
  { path: 'facility-final', loadComponent: () => import('./facility-final/facility-final.page').then((m) => m.FacilityFinalPage) },
  {
    path: 'single-facility-category-group',
    // Bound to the page's input: it shows the group of facilities that the guest tapped last.
    data: { viewType: 'facility-group' },
    component: ScrollViewHolderPage,
  },
];
