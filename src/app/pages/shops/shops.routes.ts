/*
 * Maps the paths of both shops to pages that are loaded only when they are visited. The closing
 * `map` puts the sign-in guard on every entry, so a route added to the list is guarded without
 * further work.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/**
 * Shared by 'cart' and 'dreams-cart': the page is the same, and the `shopName` in the route's data
 * picks the shop.
 */
const cartPage = () => import('./cart/cart.page').then((m) => m.CartPage);

/** Below /tabs/home: the bike shop and the extras shop. */
export const shopsRoutes: Routes = [
  { path: 'bike-shop-list', loadComponent: () => import('./bike-shop/bike-shop-list.page').then((m) => m.BikeShopListPage) },
  { path: 'bike-shop-details', loadComponent: () => import('./bike-shop/bike-shop-details.page').then((m) => m.BikeShopDetailsPage) },
  { path: 'cart', data: { shopName: 'bikes' }, loadComponent: cartPage },
  { path: 'dreams', loadComponent: () => import('./customize-my-stay/dreams.page').then((m) => m.DreamsPage) },
  {
    path: 'dream-item-details',
    loadComponent: () => import('./customize-my-stay/dream-item-details.page').then((m) => m.DreamItemDetailsPage),
  },
  {
    path: 'dream-sub-item-details',
    loadComponent: () => import('./customize-my-stay/dream-sub-item-details.page').then((m) => m.DreamSubItemDetailsPage),
  },
  { path: 'dreams-cart', data: { shopName: 'extras' }, loadComponent: cartPage },
].map((route) => ({ ...route, canActivate: [authGuard] }));
