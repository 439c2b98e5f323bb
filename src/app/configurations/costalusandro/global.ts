import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroAreaColours, lusandroEventAreas } from '../shared/lusandro';
import { theme } from '../shared/theme';

const picture = picturesOf('costalusandro');

export const global: GlobalRecord = {
  ...brand('costalusandro'),
  globalStyling: theme({ primary: '#155a8a', secondary: '#a8502f' }),
  colorObject: lusandroAreaColours,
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
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  cartButtonImage: picture('icon', 'cart.svg'),
};
