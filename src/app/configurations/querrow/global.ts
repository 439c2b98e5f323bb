/*
 * Holds the settings that the Querrow hotels share: colours, login redirect and the rules for
 * connecting a booking. The page trees are keyed by hotel id, and those ids recur in the chooser
 * and on the home page.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { querrowBeach } from './zelmar-querrow-beach';
import { querrowTown } from './zelmar-querrow-town';
import { querrowVillage } from './zelmar-querrow-village';

/**
 * In defaultFeedback, 240 is the id of the feedback page in querrowBeach.
 */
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
  zelmalConfig: { 2: querrowBeach, 3: querrowTown, 4: querrowVillage },
};
