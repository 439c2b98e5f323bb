import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** Below /tabs/home: the loyalty scheme. */
export const loyaltyRoutes: Routes = [
  {
    path: 'loyalty',
    children: [
      { path: '', pathMatch: 'full', loadComponent: () => import('./main/loyalty.page').then((m) => m.LoyaltyPage) },
      {
        path: 'list',
        canActivate: [authGuard],
        loadComponent: () => import('./vouchers/list/loyalty-list.page').then((m) => m.LoyaltyListPage),
      },
      {
        path: 'create',
        canActivate: [authGuard],
        loadComponent: () => import('./vouchers/create/loyalty-create.page').then((m) => m.LoyaltyCreatePage),
      },
      {
        path: 'register',
        canActivate: [authGuard],
        loadComponent: () => import('./register/loyalty-register.page').then((m) => m.LoyaltyRegisterPage),
      },
      { path: 'my-card', loadComponent: () => import('./tier/card/loyalty-card.page').then((m) => m.LoyaltyCardPage) },
      { path: 'offers', loadComponent: () => import('./tier/offers/loyalty-offers.page').then((m) => m.LoyaltyOffersPage) },
    ],
  },
];
