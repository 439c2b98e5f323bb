import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroAreaColours, lusandroEventAreas } from '../shared/lusandro';
import { theme } from '../shared/theme';

const picture = picturesOf('lusandroresidences');

export const global: GlobalRecord = {
  ...brand('lusandroresidences'),
  globalStyling: theme({ primary: '#3d4f3a', secondary: '#9a4a2c', font: "'EB Garamond Variable', Georgia, serif" }),
  colorObject: lusandroAreaColours,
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
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  cartButtonImage: picture('icon', 'cart.svg'),
};
