/*
 * Shows iHost and zelmarReservations bookings under "my bookings" for Brisquel.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = { myBookingsVisibleCategories: { iHost: true, zelmarReservations: true } };
