import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroEventAreas } from '../shared/lusandro';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('lusandroresidences'),
  globalStyling: theme({ primary: '#3d4f3a', secondary: '#9a4a2c', font: "'EB Garamond Variable', Georgia, serif" }),
  loaderWidth: '20%',
  hotelId: 7,
  setloginAsStartingPage: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogin: '/tabs/home',
  redirectAfterLogout: '/log-in',
  fetchReservationIfNotActive: true,
  canChangeActiveReservation: true,
  fetchEventsFromAllHotels: true,
  eventFilterObject: lusandroEventAreas,
  customHeader: true,
};
