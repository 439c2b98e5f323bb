import { Routes } from '@angular/router';

/** Below /tabs/home: the villa owner's calendar. */
export const rentalManagementRoutes: Routes = [];
