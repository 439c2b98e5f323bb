/*
 * Configures drumvale's reservations: a menu keyed by 'type' that starts on RESTAURANT and also
 * offers SPA, with the shared itinerary photo and details list.
 */
import type { ReservationsRecord } from '../model';
import { itineraryPhoto } from '../shared/booking';
import { reservationDetails } from '../shared/details';

export const reservations: ReservationsRecord = {
  myActivitiesReservationsPageImage: itineraryPhoto,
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
