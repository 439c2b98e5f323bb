import { Routes } from '@angular/router';

export const navigateToPageRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: '/' },
  { path: ':id', loadComponent: () => import('./navigate-to-page.page').then((m) => m.NavigateToPageComponent) },
];
