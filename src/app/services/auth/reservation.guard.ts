import { inject } from '@angular/core';
import { type CanActivateFn, Router, UrlTree } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { environment } from '../../../environments/environment';
import { UserService } from '../api/user.service';
import { AlertService } from '../utils/dialogs/alert.service';
import { LoginNavigation } from '../utils/routing/login-navigation.service';
import { PageHistory } from '../utils/routing/page-history.service';
import { BLANK } from '../utils/routing/screen.service';
import { isSignInPage } from '../utils/routing/sign-in-pages';

/** Like `authGuard`, but takes the stored login's word for it. Call it in an injection context. */
export const requireLogin = (url: string): boolean | UrlTree => {
  if (!inject(UserService).isLoggedIn()) return inject(LoginNavigation).askForLogin(url);
  inject(PageHistory).markGuarded(url);
  return true;
};

/** Guards the table reservation form, which needs a login with stay dates. A guest without them is offered to connect a booking. */
export const reservationGuard: CanActivateFn = (_route, { url }) => {
  const { global, cuisine = {} } = environment.hotelEnvironment.config;
  if (global.reservationGuardNotActive) return true;
  const guest = inject(UserService).getUserInfo();
  if (!guest || (guest.checkin && guest.checkout)) return requireLogin(url);

  const alerts = inject(AlertService);
  const router = inject(Router);
  // After a reload or a login there is no screen to stay on, and none to go back to.
  const hasScreen = router.navigated && !isSignInPage(router.url) && router.url !== BLANK;
  inject(TranslateService)
    .get('cuisine.reservationGuardPopupMessage')
    .subscribe((message: string) => {
      const { emailsObject, navigateToConnectBooking = '/tabs/home' } = cuisine;
      const onCancel = hasScreen ? 'back' : undefined;
      if (emailsObject) void alerts.AlertContactPrompt(undefined, undefined, emailsObject);
      else void alerts.presentTwoButtonAlert('', message, 'CONNECT MY BOOKING', 'Cancel', navigateToConnectBooking, onCancel, false);
    });
  return hasScreen ? false : router.parseUrl('/');
};
