import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { UserService } from '../../../../services/api/user.service';
import { requireLogin, reservationGuard } from '../../../../services/auth/reservation.guard';
import { fitsStay } from '../table-booking';

/**
 * The details page needs a login and a booking in progress for a day of the stay. Without one, as after a reload, the restaurant's form
 * opens, or else home. A quick search comes here past the form, so the form's guard applies too.
 */
export const handOverGuard: CanActivateFn = (route, state) => {
  const access = requireLogin(state.url);
  if (access !== true) return access;
  const { queryParams, queryParamMap } = route;
  const restaurantId = queryParamMap.get('restaurantId');
  const { data } = inject(ReservationsService);
  if (data?.restaurantId === restaurantId && fitsStay(data.date, inject(UserService).getUserInfo())) return reservationGuard(route, state);
  const router = inject(Router);
  return restaurantId && queryParamMap.get('restaurant')
    ? router.createUrlTree(['/tabs/home/cuisine/availability'], { queryParams })
    : router.parseUrl('/tabs/home');
};
