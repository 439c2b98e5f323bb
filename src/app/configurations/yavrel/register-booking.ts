/*
 * Gives the booking registration its property name and the shared photo for the confirmation page.
 */
import type { RegisterBookingRecord } from '../model';
import { bookingConnectedPhoto } from '../shared/booking';

export const registerBooking: RegisterBookingRecord = { confirmationPageImage: bookingConnectedPhoto, propertyName: 'Yavrel' };
