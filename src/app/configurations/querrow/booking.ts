/*
 * Makes activities a visible category among the bookings of Querrow.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = { myBookingsVisibleCategories: { activities: true } };
