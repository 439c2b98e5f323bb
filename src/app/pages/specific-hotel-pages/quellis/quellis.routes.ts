/*
 * Maps the two check-in paths to their components, both behind authGuard. The reservations page
 * opens bookwize-fast-checkin by its full address, so a renamed path must change there too.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../../services/auth/auth.guard';
import { BookwizeFastCheckinComponent } from './bookwize-fast-checkin/bookwize-fast-checkin.component';
import { BookwizeReservationsComponent } from './bookwize-reservations/bookwize-reservations.component';

export const quellisRoutes: Routes = [
  { path: 'bookwize-reservations', canActivate: [authGuard], component: BookwizeReservationsComponent },
  { path: 'bookwize-fast-checkin', canActivate: [authGuard], component: BookwizeFastCheckinComponent },
];
