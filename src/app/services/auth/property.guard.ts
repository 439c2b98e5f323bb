import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';
import { chooserRoute } from './home.guard';

/** Guards log-in and sign-up, which are for one property: the guest of a group chooses it first, and then comes back to the URL. */
export const propertyGuard: CanActivateFn = (_route, { url }) => {
  const { global } = environment.hotelEnvironment.config;
  if (!global.hasLandingPage || localStorage.getItem(LocalStorage.groupHotelId)) return true;
  return inject(Router).createUrlTree([chooserRoute(global)], { queryParams: { path: url } });
};
