import { inject, Injector } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { catchError, map, of } from 'rxjs';
import { environment } from '../../../environments/environment';
import { UserService } from '../api/user.service';
import { lateAlerts } from '../utils/dialogs/late-alerts';
import { pathOf } from '../utils/routing/current-page';
import { LoginNavigation } from '../utils/routing/login-navigation.service';
import { PageHistory } from '../utils/routing/page-history.service';
import { signInRoute } from '../utils/routing/sign-in-pages';
import { RememberedLogin } from '../utils/session/remembered-login.service';

/** Guards pages that need a login. Unless the login is remembered, and so renewed at start-up, the back end confirms it first. */
export const authGuard: CanActivateFn = (route, { url }) => {
  const { needLoginToNavigate } = environment.hotelEnvironment.config.global;
  const users = inject(UserService);
  const injector = inject(Injector);
  const router = inject(Router);
  const logIn = router.createUrlTree([signInRoute], { queryParams: { path: url } });

  if (!users.isLoggedIn()) return inject(LoginNavigation).askForLogin(url);
  inject(PageHistory).markGuarded(pathOf(route));
  if (inject(RememberedLogin).isHeld) return true;
  return users.healthCheck().pipe(
    // Where the whole app needs a login, the logout has already started its own navigation to the first screen.
    map(() => users.isLoggedIn() || (needLoginToNavigate ? false : logIn)),
    catchError((failure: unknown) => {
      void lateAlerts(injector).then((alerts) => alerts.presentFailure(failure));
      return of(router.navigated ? false : router.parseUrl('/'));
    }),
  );
};
