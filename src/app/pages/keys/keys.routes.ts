import { Routes } from '@angular/router';

/** At the top level: mobile keys and smart locks. */
export const keysRootRoutes: Routes = [];
