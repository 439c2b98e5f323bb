import { Routes } from '@angular/router';

/** At the top level: both online check-ins. */
export const checkInRootRoutes: Routes = [];
