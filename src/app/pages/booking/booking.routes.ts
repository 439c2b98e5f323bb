import { Routes } from '@angular/router';

/** Both at the top level and below /tabs/home: room booking. */
export const bookingRoutes: Routes = [];
