import { environment } from '../../../../environments/environment';

/** Where a guest is sent who needs a login. */
export const signInRoute = environment.hotelEnvironment.config.global.authGuardRedirectPath ?? '/sign-in';

/** Whether a URL is the login page or one that leads to it. */
export const isSignInPage = (url: string): boolean => ['/log-in', '/sign-in', signInRoute].includes(url.replace(/[;?#].*/, ''));
