/*
 * Two route lists for the messaging pages, in which each route loads its page through a dynamic
 * import, so that the page's code needn't come with the list; the root routes also pass
 * `authGuard` before they activate.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** At the top level: chat and message threads. */
export const messagesRootRoutes: Routes = [
  { path: 'chat', canActivate: [authGuard], loadComponent: () => import('./chat/chat.page').then((m) => m.ChatPage) },
  { path: 'messages', canActivate: [authGuard], loadComponent: () => import('./messages/messages.page').then((m) => m.MessagesPage) },
  {
    path: 'new-message',
    canActivate: [authGuard],
    loadComponent: () => import('./new-message/new-message.page').then((m) => m.NewMessagePage),
  },
];

/** Below /tabs/home: the inbox of push messages. */
export const messagesRoutes: Routes = [
  { path: 'notifications', loadComponent: () => import('./notifications/notifications.page').then((m) => m.NotificationsPage) },
];
