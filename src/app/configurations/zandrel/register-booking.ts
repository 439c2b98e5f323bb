import type { RegisterBookingRecord } from '../model';
import { bookingConnectedPhoto } from '../shared/booking';

export const registerBooking: RegisterBookingRecord = {
  confirmationPageImage: bookingConnectedPhoto,
  emailPerHotel: Object.fromEntries([1, 2, 4, 5, 6, 7, 8].map((id) => [id, `reservations${id}@zandrel.example`])),
};
