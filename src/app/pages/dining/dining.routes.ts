/*
 * Maps the dining paths to their pages and puts the order and facility reservation routes behind
 * the auth guard.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';
import { cuisineRoutes } from './cuisine/cuisine.routes';

/**
 * Being a function, it loads the menu code only when one of the three menu paths is opened.
 */
const menuPage = () => import('./menu/menu.page').then((m) => m.MenuPage);

/** Below /tabs/home: food orders, menus and restaurants. */
export const diningRoutes: Routes = [
  {
    path: 'select-day-and-time',
    canActivate: [authGuard],
    loadChildren: () => import('./in-room-dining/in-room-dining.routes').then((m) => m.inRoomDiningRoutes),
  },
  {
    path: 'facility-reservation/:facilityId',
    canActivate: [authGuard],
    loadChildren: () => import('./facility-reservation/facility-reservation.routes').then((m) => m.facilityReservationRoutes),
  },
  ...['menu', 'menu/:id', 'menu/:id/:productId'].map((path) => ({ path, loadComponent: menuPage })),
  ...cuisineRoutes,
];
