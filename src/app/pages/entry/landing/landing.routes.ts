import { Routes } from '@angular/router';

export const landingRoutes: Routes = [
  { path: '', pathMatch: 'full', loadComponent: () => import('./landing.page').then((m) => m.LandingPage) },
  { path: 'results', loadComponent: () => import('./results/landing-results.page').then((m) => m.LandingResultsPage) },
];
