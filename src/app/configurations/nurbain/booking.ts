import type { BookingRecord } from '../model';

export const booking: BookingRecord = { multiplePaymentMethod: true };
