import { Routes } from '@angular/router';

/** At the top level: property-specific pages. */
export const specificHotelPagesRootRoutes: Routes = [];
