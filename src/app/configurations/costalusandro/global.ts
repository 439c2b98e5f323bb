import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroEventAreas } from '../shared/lusandro';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('costalusandro'),
  globalStyling: theme({ primary: '#155a8a', secondary: '#a8502f' }),
  loaderWidth: '20%',
  versionCheck: true,
  setloginAsStartingPage: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogin: '/tabs/home',
  redirectAfterLogout: '/log-in',
  defaultFeedback: [120],
  fetchReservationIfNotActive: true,
  fetchEventsFromAllHotels: true,
  eventFilterObject: lusandroEventAreas,
  customHeader: true,
};
