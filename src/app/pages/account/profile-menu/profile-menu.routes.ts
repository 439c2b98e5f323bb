import { Routes } from '@angular/router';

export const profileMenuRoutes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    loadComponent: () => import('./profile-main-menu/profile-main-menu.page').then((m) => m.ProfileMainMenuPage),
  },
  { path: 'my-details', loadComponent: () => import('./my-details/my-details.page').then((m) => m.MyDetailsPage) },
];
