import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { propertyTime } from '../../../services/utils/format/property-time';

/** The days of a room booking, such as "01 May - 08 May. 2030": at a UTC offset, or else in the device's time zone. */
export const stayDates = ({ checkInDateTimestamp, checkOutDateTimestamp }: MyBookingRecord, offset = ''): string =>
  [
    checkInDateTimestamp && propertyTime(checkInDateTimestamp, 'dd MMM', offset),
    checkOutDateTimestamp && propertyTime(checkOutDateTimestamp, 'dd MMM. yyyy', offset),
  ]
    .filter(Boolean)
    .join(' - ');
