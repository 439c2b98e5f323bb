import { inject } from '@angular/core';
import { type ActivatedRouteSnapshot, type CanActivateFn, type Route, Router, type Routes } from '@angular/router';
import type { FoodOrder } from '../../../services/data/food-order';
import { CartPage } from './cart/cart.page';
import { type FlowPaths, FOOD_FLOW, type FoodFlow } from './food-flow';
import { MenuCategoriesPage } from './menu-categories/menu-categories.page';
import { MenuItemDetailsPage } from './menu-item-details/menu-item-details.page';
import { MenuSubItemDetailsPage } from './menu-sub-item-details/menu-sub-item-details.page';

/** Leads to the flow's first screen unless the order in memory is the one that the address names, which it isn't after a reload. */
const orderGuard =
  (isReady: (order: FoodOrder, route: ActivatedRouteSnapshot) => unknown): CanActivateFn =>
  (route) => {
    const { order, root } = inject(FOOD_FLOW);
    const facilityId = route.paramMap.get('facilityId') ?? undefined;
    const details = order.details();
    return (!!details && details.facilityId === facilityId && !!isReady(order, route)) || inject(Router).createUrlTree(root(facilityId));
  };

const hasTime = orderGuard(
  (order, { paramMap, queryParamMap }) => order.details()?.dateTime === (paramMap.get('date') ?? queryParamMap.get('dateTime')),
);
const hasFood = orderGuard((order, { paramMap }) => (paramMap.get('relatedFood') === 'true' ? order.relatedFood() : order.selectedFood()));

/** The six screens of a food order: a flow's own first screen and list of menus, and the four that both flows share. */
export const foodOrderRoutes = (flow: () => FoodFlow, paths: FlowPaths, start: Route['component'], menus: Route['component']): Routes => [
  {
    path: '',
    providers: [{ provide: FOOD_FLOW, useFactory: flow }],
    children: [
      { path: '', component: start },
      { path: 'menu', component: menus, canActivate: [hasTime] },
      { path: paths.categories, component: MenuCategoriesPage, canActivate: [orderGuard((order) => order.selectedMenu())] },
      { path: paths.foods, component: MenuItemDetailsPage, canActivate: [orderGuard((order) => order.selectedCategory())] },
      { path: paths.food, component: MenuSubItemDetailsPage, canActivate: [hasFood] },
      { path: paths.cart, component: CartPage, canActivate: [orderGuard(() => true)] },
    ],
  },
];
