import type { ReservationsRecord } from '../model';
import { itineraryPhoto } from '../shared/booking';
import { reservationDetails } from '../shared/details';

export const reservations: ReservationsRecord = {
  myActivitiesReservationsPageImage: itineraryPhoto,
  nextWeekCalendar: false,
  detailsListConfig: reservationDetails,
};
