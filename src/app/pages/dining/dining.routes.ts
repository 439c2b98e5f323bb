import { Routes } from '@angular/router';
import { cuisineRoutes } from './cuisine/cuisine.routes';

/** Below /tabs/home: food orders, menus and restaurants. */
export const diningRoutes: Routes = [...cuisineRoutes];
