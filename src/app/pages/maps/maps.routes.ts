import { Routes } from '@angular/router';

/** Below /tabs/home: maps and the weather. */
export const mapsRoutes: Routes = [];
