/*
 * Makes the restaurant history visible among the bookings of dessarine guests.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = { myBookingsVisibleCategories: { restaurantHistory: true } };
