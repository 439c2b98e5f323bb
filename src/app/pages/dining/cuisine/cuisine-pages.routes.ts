import type { Routes } from '@angular/router';
import { authGuard } from '../../../services/auth/auth.guard';
import { reservationGuard } from '../../../services/auth/reservation.guard';
import { handOverGuard } from './details/hand-over.guard';

export const cuisinePagesRoutes: Routes = [
  { path: '', pathMatch: 'full', loadComponent: () => import('./main/cuisine-main.page').then((m) => m.CuisineMainPage) },
  {
    path: 'reservations',
    canActivate: [authGuard],
    loadComponent: () => import('./history/restaurants-history.page').then((m) => m.RestaurantsHistoryPage),
  },
  {
    path: 'details',
    canActivate: [handOverGuard],
    loadComponent: () => import('./details/restaurants-booking-details.page').then((m) => m.RestaurantsBookingDetailsPage),
  },
  {
    path: 'availability',
    canActivate: [reservationGuard],
    loadComponent: () => import('./availability/restaurants-availability.page').then((m) => m.RestaurantsAvailabilityPage),
  },
  {
    path: 'confirmation',
    loadComponent: () => import('./confirmation/restaurants-booking-confirmation.page').then((m) => m.RestaurantsBookingConfirmationPage),
  },
];
