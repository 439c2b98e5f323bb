import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { webCheckInHours, webCheckInPage } from '../shared/check-in';
import { theme } from '../shared/theme';
import { zandrel } from './zelmar-zandrel';

const picture = picturesOf('zandrel');

export const global: GlobalRecord = {
  ...brand('zandrel'),
  globalStyling: theme({ primary: '#97285f', secondary: '#1a5a8e', tertiary: '#8f5d12' }),
  bannerOverScreen: true,
  hasLandingPage: true,
  zelmalConfig: zandrel,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  useListPage: true,
  useNewFinalView: true,
  fetchReservationIfNotActive: true,
  canConnectBooking: true,
  canChangeActiveReservation: true,
  hideMyMessages: true,
  hideGdprPreferences: true,
  checkInMapHotelId: Object.fromEntries([1, 2, 4, 5, 6, 7, 8].map((id) => [id, webCheckInPage(`zandrel-${id}`)])),
  ...webCheckInHours('Room Reservations', '/my-room-reservations'),
  customHeader: true,
  backButtonImage: picture('icon', 'back.svg'),
  backButtonImg: picture('icon', 'back.svg'),
  backButtonSvg: '/assets/img/back-slender.svg',
};
