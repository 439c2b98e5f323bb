import type { Routes } from '@angular/router';

/** Below /tabs/home: offers and the photo gallery. */
export const offersRoutes: Routes = [
  { path: 'offers', loadComponent: () => import('./offers-list/offers-list.page').then((m) => m.OffersListPage) },
  { path: 'offer-details', loadComponent: () => import('./offer-details/offer-details.page').then((m) => m.OfferDetailsPage) },
  { path: 'photo-library', loadComponent: () => import('./photo-library/photo-library.page').then((m) => m.PhotoLibraryPage) },
];
