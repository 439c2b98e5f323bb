import { Routes } from '@angular/router';

/** At the top level: chat and message threads. */
export const messagesRootRoutes: Routes = [];

/** Below /tabs/home: the inbox of push messages. */
export const messagesRoutes: Routes = [
  { path: 'notifications', loadComponent: () => import('./notifications/notifications.page').then((m) => m.NotificationsPage) },
];
