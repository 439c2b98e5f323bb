import type { Routes } from '@angular/router';
import { accountRootRoutes } from './pages/account/account.routes';
import { bookingRootRoutes } from './pages/booking/booking.routes';
import { bookingsRootRoutes } from './pages/bookings/bookings.routes';
import { checkInRootRoutes } from './pages/check-in/check-in.routes';
import { entryRootRoutes } from './pages/entry/entry.routes';
import { keysRootRoutes } from './pages/keys/keys.routes';
import { messagesRootRoutes } from './pages/messages/messages.routes';
import { requestsRootRoutes, requestsTabRoutes } from './pages/requests/requests.routes';
import { signInRootRoutes } from './pages/sign-in/sign-in.routes';
import { specificHotelPagesRootRoutes } from './pages/specific-hotel-pages/specific-hotel-pages.routes';
import { homeGuard } from './services/auth/home.guard';
import { landingGuard } from './services/auth/landing.guard';
import { restartRoute } from './services/utils/routing/restart.route';

/** One request brings the tabs, home and its routes. */
const homeScreens = () => import('./pages/home/home.routes');

export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: landingGuard },
  restartRoute,
  {
    path: 'tabs',
    canActivate: [homeGuard],
    loadComponent: () => homeScreens().then((m) => m.TabsPage),
    children: [
      { path: '', pathMatch: 'full', redirectTo: 'home' },
      { path: 'home', loadChildren: () => homeScreens().then((m) => m.homeRoutes) },
      ...requestsTabRoutes,
    ],
  },
  ...accountRootRoutes,
  ...bookingRootRoutes,
  ...bookingsRootRoutes,
  ...checkInRootRoutes,
  ...entryRootRoutes,
  ...keysRootRoutes,
  ...messagesRootRoutes,
  ...requestsRootRoutes,
  ...signInRootRoutes,
  ...specificHotelPagesRootRoutes,
];
