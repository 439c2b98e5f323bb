import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

const reservationPage = () => import('./reservation/reservation.page').then((m) => m.ReservationPage);
const engineRoutes = () => import('./booking-engine/booking-engine.routes');

/** Below /tabs/home: reservations of excursions, tables, treatments and tee times. */
export const facilitiesRoutes: Routes = [
  { path: 'excursion', canActivate: [authGuard], data: { kind: 'excursion' }, loadComponent: reservationPage },
  { path: 'restaurant', canActivate: [authGuard], data: { kind: 'restaurant', preload: true }, loadComponent: reservationPage },
  { path: 'spa', canActivate: [authGuard], data: { kind: 'spa', preload: true }, loadComponent: reservationPage },
  { path: 'mervana-spa', loadChildren: () => engineRoutes().then((m) => m.spaRoutes) },
  { path: 'golf-manager', loadChildren: () => engineRoutes().then((m) => m.golfRoutes) },
  {
    path: 'selectdate/:id/:name/:duration/:price',
    canActivate: [authGuard],
    loadComponent: () => import('./mindbody/select-date.page').then((m) => m.SelectDatePage),
  },
  {
    path: 'selecttimeslot',
    canActivate: [authGuard],
    loadComponent: () => import('./mindbody/select-timeslot.page').then((m) => m.SelectTimeslotPage),
  },
];
