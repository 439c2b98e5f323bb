import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { requireLogin } from '../../../../services/auth/reservation.guard';

/** The details page needs a login and the booking in progress, which a reload loses: then the restaurant's form opens, or else home. */
export const handOverGuard: CanActivateFn = ({ queryParams, queryParamMap }, { url }) => {
  const access = requireLogin(url);
  const restaurantId = queryParamMap.get('restaurantId');
  if (access !== true || inject(ReservationsService).data?.restaurantId === restaurantId) return access;
  const router = inject(Router);
  return restaurantId && queryParamMap.get('restaurant')
    ? router.createUrlTree(['/tabs/home/cuisine/availability'], { queryParams })
    : router.parseUrl('/tabs/home');
};
