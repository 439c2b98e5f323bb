import { environment } from '../../../../environments/environment';

/** Where a guest is sent who needs a login. */
export const signInRoute = environment.hotelEnvironment.config.global.authGuardRedirectPath ?? '/sign-in';

/** Whether a URL is the login page or one that leads to it. */
export const isSignInPage = (url: string): boolean => ['/log-in', '/sign-in', signInRoute].includes(url.replace(/[;?#].*/, ''));

/** Whether a page is a sign-in page, or one that the guest may visit on the way to a login. */
export const isBeforeLogin = (page: string): boolean => isSignInPage(page) || ['/sign-up', '/forgot-password'].includes(page);
