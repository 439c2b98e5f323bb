import type { Routes } from '@angular/router';
import { authStateGuard } from '../../services/auth/authstate.guard';
import { propertyGuard } from '../../services/auth/property.guard';

/** At the top level: login, sign-up and a forgotten password. */
export const signInRootRoutes: Routes = [
  {
    path: 'sign-in',
    canActivate: [authStateGuard, propertyGuard],
    loadComponent: () => import('./sign-in/sign-in.page').then((m) => m.SignInPage),
  },
  {
    path: 'log-in',
    canActivate: [authStateGuard, propertyGuard],
    loadComponent: () => import('./log-in/log-in.page').then((m) => m.LogInPage),
  },
  {
    path: 'sign-up',
    canActivate: [authStateGuard, propertyGuard],
    loadComponent: () => import('./sign-up/sign-up.page').then((m) => m.SignUpPage),
  },
  { path: 'forgot-password', loadComponent: () => import('./forgot-password/forgot-password.page').then((m) => m.ForgotPasswordPage) },
];
