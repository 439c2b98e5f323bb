/*
 * Joins the brand settings, theme, loading screen, web check-in and page tree of a property that
 * covers several hotels under the one id 7. Guests turned away by the guard and guests who log out
 * are both sent to the splash page.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { webCheckInHours, webCheckInPage } from '../shared/check-in';
import { theme } from '../shared/theme';
import { yavrel } from './zelmar-yavrel';

/**
 * hotelTimezone is keyed by the hotelId above it, so the two change together; at GMT+03:00, noon
 * GMT is 15:00. The keys of checkInMapHotelName repeat the hotel names of the map points in the
 * page tree, letter for letter. webCheckInHours is spread after them, so its keys win over equal
 * ones above.
 */
export const global: GlobalRecord = {
  ...brand('yavrel'),
  globalStyling: theme({ primary: '#1d2f4d', secondary: '#8a6522', tertiary: '#2f6f78' }),
  loaderWidth: '20%',
  firstLoaderPath: picturesOf('yavrel')('background', 'sea-dawn.jpg'),
  firstLoaderWidth: '100%',
  firstLoaderClass: 'overlayFirst',
  bannerOverScreen: true,
  hotelId: 7,
  hotelTimezone: { 7: 'GMT+03:00' },
  versionCheck: true,
  authGuardRedirectPath: '/splash',
  redirectAfterLogout: '/splash',
  disableSidebar: true,
  useListPage: true,
  useNewFinalView: true,
  hideMyMessages: true,
  hideGdprPreferences: true,
  checkInMapHotelName: {
    'Yavrel Bay': webCheckInPage('yavrel-bay'),
    'Yavrel Gardens': webCheckInPage('yavrel-gardens'),
    'Yavrel Hills': webCheckInPage('yavrel-hills'),
    'Yavrel Lagoon': webCheckInPage('yavrel-lagoon'),
    'Yavrel Old Town': webCheckInPage('yavrel-old-town'),
  },
  ...webCheckInHours('My Bookings', 'tabs/home/my-bookings'),
  zelmalConfig: yavrel,
};
