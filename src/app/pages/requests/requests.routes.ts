import type { Route, Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';
import type { RequestKind } from './request/variants';

const request = (path: string, kind: RequestKind): Route => ({
  path,
  data: { kind },
  loadComponent: () => import('./request/request.page').then((m) => m.RequestPage),
});

const checkInForm = (path: string): Route => ({
  path,
  loadComponent: () => import('./check-in-form/check-in-form.page').then((m) => m.CheckInFormPage),
});

const amenities = [request('amenities', 'amenities'), request('amenities/:group', 'amenities')];

/** At the top level: the contact form and the feedback questionnaire. */
export const requestsRootRoutes: Routes = [
  request('contact', 'contact'),
  { path: 'feedback', canActivate: [authGuard], loadComponent: () => import('./feedback/feedback.page').then((m) => m.FeedbackPage) },
];

/** Below /tabs: two forms that a property can link to without a login. */
export const requestsTabRoutes: Routes = [...amenities, checkInForm('check-in-form')];

/** Below /tabs/home: the request forms and the check-in questionnaire. */
export const requestsRoutes: Routes = [
  request('laundry', 'laundry'),
  request('luggage', 'luggage'),
  request('cleaning', 'cleaning'),
  request('wake-up', 'wakeUp'),
  request('checkout', 'checkout'),
  request('contact', 'contact'),
  request('maintenance', 'maintenance'),
  request('transport', 'transport'),
  ...amenities,
  checkInForm('check-in'),
].map((route) => ({ ...route, canActivate: [authGuard] }));
