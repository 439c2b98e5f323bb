import { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** Every screen below /tabs/home. The first entry that matches the whole address opens. */
export const homeRoutes: Routes = [
  { path: '', pathMatch: 'full', loadComponent: () => import('./home/home.page').then((m) => m.HomePage) },
  {
    path: 'scroll-view-holder',
    data: { preload: true },
    loadComponent: () => import('../zelmar/scroll-view-holder/scroll-view-holder.page').then((m) => m.ScrollViewHolderPage),
  },
  {
    path: 'single-facility-category-group',
    loadComponent: () =>
      import('../../components/zelmar/scroll-view-single-facility-group/scroll-view-single-facility-group.component').then(
        (m) => m.ScrollViewSingleFacilityGroupComponent,
      ),
  },
  { path: 'notifications', loadComponent: () => import('../messages/notifications/notifications.page').then((m) => m.NotificationsPage) },
  { path: 'list-page', data: { preload: true }, loadComponent: () => import('../zelmar/list-page/list-page.page').then((m) => m.ListPage) },
  { path: 'facility-final', loadComponent: () => import('../zelmar/facility-final/facility-final.page').then((m) => m.FacilityFinalPage) },
  {
    path: 'profile',
    canActivate: [authGuard],
    loadChildren: () => import('../account/profile-menu/profile-menu.routes').then((m) => m.profileMenuRoutes),
  },
  { path: 'app-settings', loadComponent: () => import('../account/app-settings/app-settings.page').then((m) => m.AppSettingsPage) },
  {
    path: 'final-view-holder',
    data: { preload: true },
    loadComponent: () => import('../zelmar/final-view-holder/final-view-holder.page').then((m) => m.FinalViewHolderPage),
  },
  { path: 'search', loadComponent: () => import('./search/search.page').then((m) => m.SearchPage) },
  { path: 'reservations', loadComponent: () => import('./my-stay-main-page/reservations.page').then((m) => m.ReservationsPage) },
];
