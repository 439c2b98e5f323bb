import type { Routes } from '@angular/router';

const weekPage = () => import('./events1/events1.page').then((m) => m.Events1Page);

/** Below /tabs/home: event lists, the calendar and event details. */
export const eventsRoutes: Routes = [
  { path: 'events1', loadComponent: weekPage },
  { path: 'events1/:day', loadComponent: weekPage },
  { path: 'events2', loadComponent: () => import('./events2/events2.page').then((m) => m.Events2Page) },
  { path: 'calendar', loadComponent: () => import('./events-calendar/events-calendar.page').then((m) => m.EventsCalendarPage) },
  { path: 'event-detail/:type/:day/:id', loadComponent: () => import('./event-detail/event-detail.page').then((m) => m.EventDetailPage) },
  { path: 'event-final', loadComponent: () => import('./event-final/event-final.page').then((m) => m.EventFinalPage) },
];
