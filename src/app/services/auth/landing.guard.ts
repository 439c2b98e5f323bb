import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { environment } from '../../../environments/environment';
import type { ConfigurationSet } from '../../configurations/model';
import { LocalStorage } from '../../constants/local-storage';
import { UserService } from '../api/user.service';
import { RememberedLogin } from '../utils/session/remembered-login.service';
import { storedJson } from '../utils/session/stored-record';

/** What is stored on the device about the guest, available before any response arrives. */
interface StoredChoices {
  readonly loggedIn: boolean;
  readonly remembered: boolean;
  readonly propertyChosen: boolean;
  readonly walkthroughSeen: boolean;
}

export const firstScreen = ({ global, login, walkthrough }: ConfigurationSet, stored: StoredChoices): string => {
  if (global.setloginAsStartingPage) {
    return stored.loggedIn || (stored.remembered && login?.hasRememberMeAction) ? '/tabs/home' : '/log-in';
  }
  if (walkthrough?.openWalkthrough && !stored.walkthroughSeen) return '/walkthrough';
  if (global.hasLandingPage && !stored.propertyChosen) return global.landingPathPage ?? '/landing';
  return '/tabs/home';
};

/** The root route has no page of its own: it always redirects to the first screen. */
export const landingGuard: CanActivateFn = () => {
  const screen = firstScreen(environment.hotelEnvironment.config, {
    loggedIn: inject(UserService).isLoggedIn(),
    remembered: inject(RememberedLogin).isHeld,
    propertyChosen: !!localStorage.getItem(LocalStorage.groupHotelId),
    walkthroughSeen: storedJson(LocalStorage.walkthroughNeverShow) === true,
  });
  return inject(Router).parseUrl(screen);
};
