import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  myBookingsVisibleCategories: { vidaZeduro: true, iHost: true, zelmarReservations: true },
  sendWebHotelierGuestIdAtAvailability: true,
};
