/*
 * Defines two route tables for bookings, one for the top level and one below /tabs/home. Pages and
 * nested tables are imported on demand, so their code is fetched separately from these tables.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/**
 * Stands in both tables, so the same pages open at /register-booking-main and at
 * /tabs/home/register-booking-main. From within the tabs the guest thus stays below the tab's
 * address.
 */
const registerBooking: Routes[number] = {
  path: 'register-booking-main',
  loadChildren: () => import('./register-booking/register-booking.routes').then((m) => m.registerBookingRoutes),
};

/** At the top level: the bookings hub, room reservations and connecting a booking. */
export const bookingsRootRoutes: Routes = [
  { path: 'bookings', canActivate: [authGuard], loadChildren: () => import('./hub/hub.routes').then((m) => m.hubRoutes) },
  {
    path: 'my-room-reservations',
    canActivate: [authGuard],
    // The exported class lacks the Page ending that the other pages here have, so the name must be
    // taken as it is.
    loadComponent: () => import('./my-room-reservations/my-room-reservations.page').then((m) => m.MyRoomReservations),
  },
  { path: 'details', loadComponent: () => import('./details-page/details.page').then((m) => m.DetailsPage) },
  registerBooking,
];

/** Below /tabs/home: room bookings and the itinerary. */
export const bookingsRoutes: Routes = [
  { path: 'my-bookings', loadComponent: () => import('./my-bookings/bookings-list.page').then((m) => m.BookingsListPage) },
  {
    path: 'my-list-reservations',
    data: { code: 'list-reservations', preload: true },
    loadComponent: () => import('./my-list-reservations/my-list-reservations.page').then((m) => m.MyListReservationsPage),
  },
  {
    path: 'reservation-detail',
    loadComponent: () => import('./my-reservation-detail/my-reservation-detail.page').then((m) => m.MyReservationDetailPage),
  },
  registerBooking,
];
