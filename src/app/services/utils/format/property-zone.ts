import { addMinutes } from 'date-fns/addMinutes';
import { environment } from '../../../../environments/environment';
import { storedHotel } from '../session/stored-hotel';

/** The fixed UTC offset of the chosen property's times, such as "GMT+03:00"; without one, the device's time zone applies. */
export const propertyOffset = (): string | undefined => environment.hotelEnvironment.config.global.hotelTimezone?.[Number(storedHotel())];

/** Minutes by which an offset is ahead of the phone's time. */
const minutesAhead = (offset: string, date: Date): number => {
  const [, sign = '+', hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) + date.getTimezoneOffset();
};

/** A moment as the local date that the property's clocks show. */
export const atProperty = (date: Date, offset = propertyOffset()): Date => (offset ? addMinutes(date, minutesAhead(offset, date)) : date);
