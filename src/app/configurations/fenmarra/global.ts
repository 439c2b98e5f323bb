import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('fenmarra'),
  globalStyling: theme({ primary: '#5d6322', secondary: '#2a6072', tertiary: '#8b4c2a' }),
  hasLandingPage: true,
  landingPathPage: '/landing/results',
  showLandingResultPageHeader: true,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogout: '/landing/results',
  useListPage: true,
  useNewFinalView: true,
  fetchReservationIfNotActive: true,
  canConnectBooking: true,
  canChangeActiveReservation: true,
  customHeader: true,
};
