import type { Routes } from '@angular/router';
import { authGuard } from '../../services/auth/auth.guard';

/** At the top level: mobile keys and smart locks. */
export const keysRootRoutes: Routes = [
  { path: 'keys', canActivate: [authGuard], loadComponent: () => import('./keys/keys.page').then((m) => m.KeysPage) },
  {
    path: 'sclak-keys',
    canActivate: [authGuard],
    loadComponent: () => import('./sclak-keys/sclak-keys.page').then((m) => m.SclakKeysPage),
  },
];
