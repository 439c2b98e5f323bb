/*
 * Sets fenmarra's brand, theme, icons and app-wide switches. The landing path and the path after
 * logout are the same, /landing/results, while the auth guard redirects to /log-in.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

const picture = picturesOf('fenmarra');

/**
 * '--lightGrey' follows the theme spread, so it wins over a theme value of that name. The
 * sidebar's back button colour reads it.
 */
export const global: GlobalRecord = {
  ...brand('fenmarra'),
  globalStyling: { ...theme({ primary: '#5d6322', secondary: '#2a6072', tertiary: '#8b4c2a' }), '--lightGrey': '#868d92' },
  hasLandingPage: true,
  landingPathPage: '/landing/results',
  showLandingResultPageHeader: true,
  landingPageHeaderImage: picture('logos', 'logo-white.svg'),
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogout: '/landing/results',
  useListPage: true,
  useNewFinalView: true,
  fetchReservationIfNotActive: true,
  canConnectBooking: true,
  canChangeActiveReservation: true,
  customHeader: true,
  backButtonImage: picture('icon', 'back.svg'),
  backButtonImg: picture('icon', 'back.svg'),
};
