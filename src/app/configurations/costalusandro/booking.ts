/*
 * Chooses the booking categories shown to guests of costalusandro and the rows of a restaurant
 * booking. The 'dual' row names two fields, name and surname; the others name one.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  myBookingsVisibleCategories: { vidaZeduro: true, iHost: true, zelmarReservations: true },
  showIhostDetailsPage: true,
  restaurantDetailsConfig: [
    { label: 'Restaurant', code: 'reservationName', type: 'normal' },
    { label: 'Reservation name', code: 'name', codeTwo: 'surname', type: 'dual' },
    { label: 'Arrival Time', code: 'arrivalTime', type: 'normal' },
    { label: 'Status', code: 'reservationsStatus', type: 'normal' },
  ],
};
