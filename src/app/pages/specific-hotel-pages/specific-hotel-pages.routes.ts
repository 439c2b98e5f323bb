import { Routes } from '@angular/router';

/** At the top level: the pages of single properties. */
export const specificHotelPagesRootRoutes: Routes = [];
