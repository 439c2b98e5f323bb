import { Routes } from '@angular/router';
import { authGuard } from './services/auth/auth.guard';
import { authStateGuard } from './services/auth/authstate.guard';
import { homeGuard } from './services/auth/home.guard';
import { landingGuard } from './services/auth/landing.guard';

/** The frame and the home screen load together with the routes that lead there. */
const homeRoutes = async (): Promise<Routes> => {
  void import('./pages/tabs/tabs.page');
  void import('./pages/home/home/home.page');
  return (await import('./pages/home/home.routes')).homeRoutes;
};

export const routes: Routes = [
  { path: '', pathMatch: 'full', canActivate: [landingGuard], children: [] },
  {
    path: 'tabs',
    canActivate: [homeGuard],
    loadComponent: () => import('./pages/tabs/tabs.page').then((m) => m.TabsPage),
    children: [
      { path: '', pathMatch: 'full', redirectTo: 'home' },
      { path: 'home', loadChildren: homeRoutes },
    ],
  },
  {
    path: 'log-in',
    canActivate: [authStateGuard],
    loadComponent: () => import('./pages/sign-in/log-in/log-in.page').then((m) => m.LogInPage),
  },
  { path: 'sign-up', loadComponent: () => import('./pages/sign-in/sign-up/sign-up.page').then((m) => m.SignUpPage) },
  {
    path: 'sign-in',
    canActivate: [authStateGuard],
    loadComponent: () => import('./pages/sign-in/sign-in/sign-in.page').then((m) => m.SignInPage),
  },
  {
    path: 'preferences',
    canActivate: [authGuard],
    loadComponent: () => import('./pages/account/preferences/preferences.page').then((m) => m.PreferencesPage),
  },
  {
    path: 'forgot-password',
    loadComponent: () => import('./pages/sign-in/forgot-password/forgot-password.page').then((m) => m.ForgotPasswordPage),
  },
  {
    path: 'my-stay',
    canActivate: [authGuard],
    loadComponent: () => import('./pages/account/my-stay/my-stay.page').then((m) => m.MyStayPage),
  },
  {
    path: 'my-account',
    canActivate: [authGuard],
    loadComponent: () => import('./pages/account/my-account/my-account.page').then((m) => m.MyAccountPage),
  },
  { path: 'landing', loadChildren: () => import('./pages/entry/landing/landing.routes').then((m) => m.landingRoutes) },
  {
    path: 'page',
    loadChildren: () => import('./pages/entry/navigate-to-page/navigate-to-page.routes').then((m) => m.navigateToPageRoutes),
  },
  { path: 'walkthrough', loadComponent: () => import('./pages/entry/walkthrough/walkthrough.page').then((m) => m.WalkthroughPage) },
  { path: 'splash', loadComponent: () => import('./pages/entry/splash/splash.page').then((m) => m.SplashPage) },
];
