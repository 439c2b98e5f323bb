/*
 * Maps the bookings hub and its lists to their paths. The pages are imported directly, so they
 * arrive together with this table when the parent route loads it, and going from the hub to a list
 * fetches no further code. The hub takes the empty path, and the lists follow as its siblings, not
 * its children, so a list replaces the hub in the outlet.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../../services/auth/auth.guard';
import { ActivitiesPage } from '../lists/activities.page';
import { IhostReservationsPage } from '../lists/ihost-reservations.page';
import {
  AlenoReservationsPage,
  MindbodyReservationsPage,
  MorvayneReservationsPage,
  PemmoryReservationsPage,
  RestaurantHistoryPage,
  SpaHistoryPage,
  VidazeduroReservationsPage,
} from '../lists/plain-lists';
import { RestaurantReservationsPage } from '../lists/restaurant-reservations.page';
import { ZelmarReservationsPage } from '../lists/zelmar-reservations.page';
import { BookingsPage } from './bookings.page';

/**
 * Paths are relative to the parent, so 'activities' opens at /bookings/activities. Entries name
 * just path and component; `hubRoutes` copies them and adds the guard, so a list added here gets
 * it as well.
 */
const lists: Routes = [
  { path: 'restaurant-reservations', component: RestaurantReservationsPage },
  { path: 'vidazeduro-reservations', component: VidazeduroReservationsPage },
  { path: 'ihost-reservations', component: IhostReservationsPage },
  { path: 'aleno-reservations', component: AlenoReservationsPage },
  { path: 'mindbody-reservations', component: MindbodyReservationsPage },
  { path: 'pemmory-reservations', component: PemmoryReservationsPage },
  { path: 'zelmar-reservations', component: ZelmarReservationsPage },
  { path: 'morvayne-reservations', component: MorvayneReservationsPage },
  { path: 'activities', component: ActivitiesPage },
  { path: 'restaurants-history', component: RestaurantHistoryPage },
  { path: 'spa-history', component: SpaHistoryPage },
];

/** Below /bookings. The parent's guard doesn't run again on the way from the hub to a list, so each list has its own. */
export const hubRoutes: Routes = [
  { path: '', pathMatch: 'full', component: BookingsPage },
  ...lists.map((list) => ({ ...list, canActivate: [authGuard] })),
];
