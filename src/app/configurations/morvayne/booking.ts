/*
 * Lets guests enter a voucher code in place of a booking code.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  hideBookingCode: true,
  showVoucherCode: true,
  askForEmailIfDoesNotExistForGuestPortal: true,
};
