import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';
import { chooserRoute } from './home.guard';

/** Guards the sign-in pages: a login is for one property, so the guest of a group first chooses it, and then comes back to the URL. */
export const propertyGuard: CanActivateFn = (_route, { url }) => {
  const { global } = environment.hotelEnvironment.config;
  if (!global.hasLandingPage || localStorage.getItem(LocalStorage.groupHotelId)) return true;
  return inject(Router).createUrlTree([chooserRoute(global)], { queryParams: { path: url } });
};
