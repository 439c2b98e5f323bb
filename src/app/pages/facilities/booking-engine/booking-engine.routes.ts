import { inject } from '@angular/core';
import { type CanActivateFn, Router, type Routes } from '@angular/router';
import { BookingEngineService } from '../../../services/api/booking-engine.service';
import { authGuard } from '../../../services/auth/auth.guard';
import { BookingEngineAvailabilityPage } from './booking-engine-availability.page';
import { BookingEngineDetailsPage } from './booking-engine-details.page';
import { type Engine, golf, spa } from './engines';

/** Without a search, as after a reload, the guest starts at the form again. */
const searchGuard =
  (engine: Engine): CanActivateFn =>
  ({ queryParams }) =>
    !!engine.search(inject(BookingEngineService)) || inject(Router).createUrlTree([engine.route], { queryParams });

const routesOf = (engine: Engine): Routes => [
  { path: '', pathMatch: 'full', canActivate: [authGuard], data: { engine }, component: BookingEngineAvailabilityPage },
  { path: 'details', canActivate: [searchGuard(engine), authGuard], data: { engine }, component: BookingEngineDetailsPage },
];

export const spaRoutes = routesOf(spa);
export const golfRoutes = routesOf(golf);
