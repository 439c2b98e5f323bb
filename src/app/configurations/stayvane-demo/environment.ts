/*
 * Names the demo property, turns on extra booking types and vouchers, and lists two facilities for
 * fast check-in, each with its code and name.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = {
  hotelName: 'stayvane-demo',
  additionalBookingTypes: { activities: true, iHost: true },
  webhotelierVouchers: true,
  customCountryList: true,
  npFastCheckin: {
    facilities: [
      { facilityCode: 'SVBAY', name: 'Stayvane Bay' },
      { facilityCode: 'SVTOWN', name: 'Stayvane Old Town' },
    ],
  },
};
