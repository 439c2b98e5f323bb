import { Routes } from '@angular/router';

/** Below /tabs/home: event lists, the calendar and event details. */
export const eventsRoutes: Routes = [];
