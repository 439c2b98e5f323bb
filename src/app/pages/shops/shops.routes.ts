import { Routes } from '@angular/router';

/** Below /tabs/home: the bike shop and the extras shop. */
export const shopsRoutes: Routes = [];
