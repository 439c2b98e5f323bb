/*
 * Maps the paths of this section to their pages. Fast check-in is open to guests without a login,
 * while the other pages ask authGuard first; the excursions page has stopover as a second guard.
 */
import type { Routes } from '@angular/router';
import { authGuard } from '../../../services/auth/auth.guard';
import { stopover } from '../../../services/utils/routing/stopovers.service';
import { BookExcursionComponent } from './book-excursion/book-excursion.component';
import { BookYourExcursionsComponent } from './book-your-excursions/book-your-excursions.component';
import { CrewListComponent } from './crew-list/crew-list.component';
import { CrewComponent } from './crew/crew.component';
import { FastCheckInComponent } from './fast-check-in/fast-check-in.component';
import { MyBalanceComponent } from './my-balance/my-balance.component';
import { MyCruiseComponent } from './my-cruise/my-cruise.component';

/**
 * The paths are relative to wherever this list is mounted. Other code names them in full, as
 * CrewComponent does with crew-list, so renaming one means changing those places too.
 */
export const pemmoryRoutes: Routes = [
  { path: 'fast-check-in', component: FastCheckInComponent },
  { path: 'my-cruise', canActivate: [authGuard], component: MyCruiseComponent },
  { path: 'my-balance', canActivate: [authGuard], component: MyBalanceComponent },
  { path: 'book-your-excursions', canActivate: [authGuard, stopover], component: BookYourExcursionsComponent },
  { path: 'book-excursion', canActivate: [authGuard], component: BookExcursionComponent },
  { path: 'crew-categories', canActivate: [authGuard], component: CrewComponent },
  { path: 'crew-list', canActivate: [authGuard], component: CrewListComponent },
];
