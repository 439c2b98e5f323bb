import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** Below /tabs/home: the villa owner's calendar. */
export const rentalManagementRoutes: Routes = [
  {
    path: 'rental-management',
    canActivate: [authGuard],
    data: { preload: true },
    loadComponent: () => import('./rental-management.page').then((m) => m.RentalManagementPage),
  },
];
