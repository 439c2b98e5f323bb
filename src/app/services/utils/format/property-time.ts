import { addMinutes } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { storedHotel } from '../session/stored-hotel';
import { dateText } from './days';

/** The fixed UTC offset of the chosen property's times, such as "GMT+03:00"; without one, the device's time zone applies. */
export const propertyOffset = (): string | undefined => environment.hotelEnvironment.config.global.hotelTimezone?.[Number(storedHotel())];

/** Minutes by which an offset is ahead of the phone's time. */
const minutesAhead = (offset: string, date: Date): number => {
  const [, sign = '+', hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) + date.getTimezoneOffset();
};

/** Formats a Unix timestamp in seconds with a pattern such as "EEE. dd MMM. yyyy", in English. */
export const propertyTime = (seconds: number, pattern: string, offset = propertyOffset()): string => {
  const date = new Date(seconds * 1000);
  return dateText(offset ? addMinutes(date, minutesAhead(offset, date)) : date, pattern);
};
