import { Routes } from '@angular/router';

/** Below /tabs/home: reservations of excursions, tables, treatments and tee times. */
export const facilitiesRoutes: Routes = [];
