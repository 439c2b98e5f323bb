/*
 * Sets up the reservations page with a shared photo, shared details and a menu that filters by
 * type.
 */
import type { ReservationsRecord } from '../model';
import { itineraryPhoto } from '../shared/booking';
import { reservationDetails } from '../shared/details';

/**
 * RESTAURANT alone carries firstSelected. A second entry with that flag would make the starting
 * choice ambiguous.
 */
export const reservations: ReservationsRecord = {
  myActivitiesReservationsPageImage: itineraryPhoto,
  menuItems: {
    key: 'type',
    data: [
      { label: 'RESTAURANT', code: 'RESTAURANT', firstSelected: true },
      { label: 'FACILITY', code: 'FACILITY' },
      { label: 'SPA', code: 'SPA' },
      { label: 'EVENTS', code: 'EVENTS' },
    ],
  },
  nextWeekCalendar: false,
  detailsListConfig: reservationDetails,
};
