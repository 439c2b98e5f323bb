import type { ReservationsRecord } from '../model';
import { reservationDetails } from '../shared/details';

export const reservations: ReservationsRecord = {
  menuItems: {
    key: 'type',
    data: [
      { label: 'RESTAURANT', code: 'RESTAURANT', firstSelected: true },
      { label: 'SPA', code: 'SPA' },
    ],
  },
  nextWeekCalendar: false,
  detailsListConfig: reservationDetails,
};
