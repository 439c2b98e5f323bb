/*
 * Offers transport on the hour from 9 to 21, and writes dates day first.
 */
import type { GuestServicesRecord } from '../model';

export const guestServices: GuestServicesRecord = {
  amenitiesDatepickerPresentation: 'date',
  amenitiesDisplayDateFormat: 'dd/MM/yy',
  transportHourtValues: [9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21],
};
