import { Routes } from '@angular/router';

/** Below /tabs/home: the loyalty scheme. */
export const loyaltyRoutes: Routes = [];
