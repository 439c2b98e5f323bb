import { Routes } from '@angular/router';

/** Below /tabs/home: offers and the photo gallery. */
export const offersRoutes: Routes = [];
