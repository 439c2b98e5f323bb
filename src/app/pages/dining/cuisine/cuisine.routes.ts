import { Routes } from '@angular/router';

/** Below /tabs/home: the restaurant finder and table reservations. */
export const cuisineRoutes: Routes = [];
