import type { Route, Routes } from '@angular/router';

const booking: Route = { path: 'booking', loadChildren: () => import('./booking-pages.routes').then((m) => m.bookingPagesRoutes) };

/** At the top level, for a guest who has chosen no property yet. */
export const bookingRootRoutes: Routes = [booking];

/** The same pages below /tabs/home. */
export const bookingRoutes: Routes = [{ ...booking, data: { preload: true } }];
