import type { Routes } from '@angular/router';
import { RegisterBookingConfirmationPage } from './register-booking-confirmation.page';
import { RegisterBookingDetailsPage } from './register-booking-details.page';
import { RegisterBookingMainPage } from './register-booking-main.page';
import { ReservationDetailsPage } from './reservation-details.page';

/** Below register-booking-main. Wherever the flow begins, its pages navigate to the top-level routes. */
export const registerBookingRoutes: Routes = [
  { path: '', pathMatch: 'full', component: RegisterBookingMainPage },
  { path: 'details', component: RegisterBookingDetailsPage },
  { path: 'confirmation', component: RegisterBookingConfirmationPage },
  { path: 'reservation-details', component: ReservationDetailsPage },
];
