/*
 * Sets the picture and the detail rows of the activity reservations; the picture is the one behind
 * the profile menu too.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ReservationsRecord } from '../model';
import { reservationDetails } from '../shared/details';

export const reservations: ReservationsRecord = {
  myActivitiesReservationsPageImage: picturesOf('yavrel')('profile', 'sunset-terrace.jpg'),
  detailsListConfig: reservationDetails,
};
