import { Routes } from '@angular/router';

/** At the top level: the contact form and the feedback questionnaire. */
export const requestsRootRoutes: Routes = [];

/** Below /tabs/home: the request forms. */
export const requestsRoutes: Routes = [];
