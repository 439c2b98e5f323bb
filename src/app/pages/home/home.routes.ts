import type { Routes } from '@angular/router';
import { accountRoutes } from '../account/account.routes';
import { bookingRoutes } from '../booking/booking.routes';
import { bookingsRoutes } from '../bookings/bookings.routes';
import { diningRoutes } from '../dining/dining.routes';
import { eventsRoutes } from '../events/events.routes';
import { facilitiesRoutes } from '../facilities/facilities.routes';
import { loyaltyRoutes } from '../loyalty/loyalty.routes';
import { mapsRoutes } from '../maps/maps.routes';
import { messagesRoutes } from '../messages/messages.routes';
import { offersRoutes } from '../offers/offers.routes';
import { rentalManagementRoutes } from '../rental-management/rental-management.routes';
import { requestsRoutes } from '../requests/requests.routes';
import { shopsRoutes } from '../shops/shops.routes';
import { zelmarRoutes } from '../zelmar/zelmar.routes';
import { HomePage } from './home/home.page';

export { TabsPage } from '../tabs/tabs.page';

/** Every screen below /tabs/home. */
export const homeRoutes: Routes = [
  { path: '', pathMatch: 'full', component: HomePage },
  { path: 'search', loadComponent: () => import('./search/search.page').then((m) => m.SearchPage) },
  { path: 'reservations', loadComponent: () => import('./my-stay-main-page/reservations.page').then((m) => m.ReservationsPage) },
  ...accountRoutes,
  ...bookingRoutes,
  ...bookingsRoutes,
  ...diningRoutes,
  ...eventsRoutes,
  ...facilitiesRoutes,
  ...loyaltyRoutes,
  ...mapsRoutes,
  ...messagesRoutes,
  ...offersRoutes,
  ...rentalManagementRoutes,
  ...requestsRoutes,
  ...shopsRoutes,
  ...zelmarRoutes,
];
