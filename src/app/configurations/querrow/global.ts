import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('querrow'),
  globalStyling: theme({ primary: '#454b55', onPrimary: '#fdf9f3', secondary: '#a04c1f', onSecondary: '#fdf9f3', tertiary: '#2b6a70' }),
  hasLandingPage: true,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  defaultFeedback: [240, 282, 132],
  fetchReservationIfNotActive: true,
  fetchRoomIfNotActive: true,
  canConnectBooking: true,
  canChangeActiveReservation: true,
  bookingNumberRequiredOnConnectBooking: true,
  bookingNumberMinLength: 6,
  reservationGuardNotActive: true,
  restrictedUrls: ['querrow_timeslots'],
  restrictBookingDaysPrior: 14,
};
