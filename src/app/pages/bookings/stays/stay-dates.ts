import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { propertyTime } from '../../../services/utils/format/property-time';

/** The days of a room booking at the property, such as "01 May - 08 May. 2030". */
export const stayDates = ({ checkInDateTimestamp, checkOutDateTimestamp }: MyBookingRecord): string =>
  [
    checkInDateTimestamp && propertyTime(checkInDateTimestamp, 'dd MMM'),
    checkOutDateTimestamp && propertyTime(checkOutDateTimestamp, 'dd MMM. yyyy'),
  ]
    .filter(Boolean)
    .join(' - ');
