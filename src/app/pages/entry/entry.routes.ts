import type { Routes } from '@angular/router';
import { authStateGuard } from '../../services/auth/authstate.guard';

/** At the top level: the screens before home, and links into the app. */
export const entryRootRoutes: Routes = [
  { path: 'splash', canActivate: [authStateGuard], loadComponent: () => import('./splash/splash.page').then((m) => m.SplashPage) },
  { path: 'walkthrough', loadComponent: () => import('./walkthrough/walkthrough.page').then((m) => m.WalkthroughPage) },
  { path: 'landing', pathMatch: 'full', loadComponent: () => import('./landing/landing.page').then((m) => m.LandingPage) },
  { path: 'landing/results', loadComponent: () => import('./landing/results/landing-results.page').then((m) => m.LandingResultsPage) },
  { path: 'page', pathMatch: 'full', redirectTo: '/' },
  { path: 'page/:id', loadComponent: () => import('./navigate-to-page/navigate-to-page.page').then((m) => m.NavigateToPageComponent) },
];
