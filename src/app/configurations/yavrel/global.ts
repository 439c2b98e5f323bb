import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { webCheckInHours } from '../shared/check-in';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('yavrel'),
  globalStyling: theme({ primary: '#1d2f4d', secondary: '#8a6522', tertiary: '#2f6f78' }),
  loaderWidth: '20%',
  hotelId: 7,
  hotelTimezone: { 7: 'GMT+03:00' },
  versionCheck: true,
  authGuardRedirectPath: '/splash',
  redirectAfterLogout: '/splash',
  disableSidebar: true,
  useListPage: true,
  useNewFinalView: true,
  ...webCheckInHours('My Bookings', 'tabs/home/my-bookings'),
};
