/*
 * Maps two top-level paths to their check-in pages, and loads the code of each when its route is
 * opened.
 */
import type { Routes } from '@angular/router';

/** At the top level: both online check-ins. */
export const checkInRootRoutes: Routes = [
  { path: 'fast-check-in', loadComponent: () => import('./fast-check-in/fast-check-in.page').then((m) => m.FastCheckInPage) },
  {
    path: 'no-paper-fast-check-in',
    loadComponent: () => import('./no-paper-fast-check-in/no-paper-fast-check-in.page').then((m) => m.NoPaperFastCheckInPage),
  },
];
