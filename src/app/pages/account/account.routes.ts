import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** At the top level: the stay, the account and the preferences. */
export const accountRootRoutes: Routes = [
  { path: 'my-stay', canActivate: [authGuard], loadComponent: () => import('./my-stay/my-stay.page').then((m) => m.MyStayPage) },
  {
    path: 'my-account',
    canActivate: [authGuard],
    loadComponent: () => import('./my-account/my-account.page').then((m) => m.MyAccountPage),
  },
  {
    path: 'preferences',
    canActivate: [authGuard],
    loadComponent: () => import('./preferences/preferences.page').then((m) => m.PreferencesPage),
  },
];

/** Below /tabs/home: the profile and the settings of the app. */
export const accountRoutes: Routes = [
  {
    path: 'profile',
    canActivate: [authGuard],
    children: [
      {
        path: '',
        pathMatch: 'full',
        loadComponent: () => import('./profile-menu/profile-main-menu/profile-main-menu.page').then((m) => m.ProfileMainMenuPage),
      },
      { path: 'my-details', loadComponent: () => import('./profile-menu/my-details/my-details.page').then((m) => m.MyDetailsPage) },
    ],
  },
  { path: 'app-settings', loadComponent: () => import('./app-settings/app-settings.page').then((m) => m.AppSettingsPage) },
];
