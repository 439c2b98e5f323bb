import { Routes } from '@angular/router';

/** At the top level: the bookings hub, room reservations and connecting a booking. */
export const bookingsRootRoutes: Routes = [];

/** Below /tabs/home: room bookings and the itinerary. */
export const bookingsRoutes: Routes = [];
