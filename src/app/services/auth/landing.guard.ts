import { inject } from '@angular/core';
import { type RedirectFunction, Router } from '@angular/router';
import { environment } from '../../../environments/environment';
import type { ConfigurationSet } from '../../configurations/model';
import { LocalStorage } from '../../constants/local-storage';
import { UserService } from '../api/user.service';
import { isSignInPage } from '../utils/routing/sign-in-pages';
import { RememberedLogin } from '../utils/session/remembered-login.service';
import { storedJson } from '../utils/session/stored-record';
import { chooserRoute, mayOpenHome } from './home.guard';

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
  return mayOpenHome(global, stored) ? '/tabs/home' : chooserRoute(global);
};

/**
 * Leads from "/" to the first screen. It is the route's `redirectTo`, because a redirect from `canActivate` cancels the navigation,
 * after which Ionic takes it for a step forward and keeps the old pages.
 */
export const landingGuard: RedirectFunction = () => {
  const { config } = environment.hotelEnvironment;
  const router = inject(Router);
  const screen = firstScreen(config, {
    loggedIn: inject(UserService).hasLogin(),
    remembered: inject(RememberedLogin).isHeld,
    propertyChosen: !!localStorage.getItem(LocalStorage.groupHotelId),
    walkthroughSeen: storedJson(LocalStorage.walkthroughNeverShow) === true,
  });
  const { url } = router;
  // After going back from the login to correct the property, the guest still wants the page that asked for it.
  const isCorrection = screen === chooserRoute(config.global) && isSignInPage(url) && url.includes('?path=');
  return isCorrection ? router.createUrlTree([screen], { queryParams: { path: url } }) : screen;
};
