import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('drumvale'),
  globalStyling: theme({ primary: '#46523a', secondary: '#8a4a1f', tertiary: '#39617a' }),
  hasLandingPage: true,
  landingPathPage: '/landing/results',
  showLandingResultPageHeader: true,
  redirectAfterLogout: '/landing/results',
  disableSidebar: true,
  useListPage: true,
  useNewFinalView: true,
  fetchReservationIfNotActive: true,
  customHeader: true,
};
