import type { Routes } from '@angular/router';
import { searchGuard } from './core/booking-flow';
import { findOffer } from './core/models/offers';

const data = { preload: true };

export const bookingPagesRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'booking-search' },
  { path: 'booking-search', data, loadComponent: () => import('./booking-search/booking-search.page').then((m) => m.BookingSearchPage) },
  {
    path: 'hotel-select',
    data,
    canActivate: [searchGuard((booking) => booking.searchData()?.hotels)],
    loadComponent: () => import('./hotel-select/hotel-select.page').then((m) => m.HotelSelectPage),
  },
  {
    path: 'search-results',
    data,
    canActivate: [searchGuard((booking) => booking.hotelSearch())],
    loadComponent: () => import('./search-results/search-results.page').then((m) => m.SearchResultsPage),
  },
  {
    path: 'room-details',
    data,
    canActivate: [
      searchGuard((booking, { id, initialOuterIndex }) =>
        findOffer(booking.hotelSearch()?.hotel.rooms ?? [], String(id), Number(initialOuterIndex)),
      ),
    ],
    loadComponent: () => import('./room-details/room-details.page').then((m) => m.RoomDetailsPage),
  },
  {
    path: 'booking-step',
    data,
    canActivate: [searchGuard((booking) => booking.roomData().length)],
    loadComponent: () => import('./booking-step/booking-step.page').then((m) => m.BookingStepPage),
  },
];
