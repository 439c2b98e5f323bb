/*
 * Puts the look-up and its result behind the same `authGuard`, so that opening the confirmation
 * directly is subject to the same check.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../../services/auth/auth.guard';
import { CasinoConfirmationComponent } from './casino-confirmation.component';
import { CasinoPointsComponent } from './casino-points.component';

export const nurbainRoutes: Routes = [
  { path: 'casino-points', canActivate: [authGuard], component: CasinoPointsComponent },
  { path: 'casino-confirmation', canActivate: [authGuard], component: CasinoConfirmationComponent },
];
