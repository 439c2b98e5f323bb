/*
 * Holds one property's booking settings: visible booking categories, a guest id switch and tax
 * notes by code.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  myBookingsVisibleCategories: { vidaZeduro: true, iHost: true, zelmarReservations: true },
  sendWebHotelierGuestIdAtAvailability: true,
  taxNotes: { BRANNOCKP: 'Booking.BookingStep.Tax_3', BRANNOCKH: 'Booking.BookingStep.Tax_3' },
};
