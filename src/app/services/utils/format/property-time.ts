import { addMinutes } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { storedHotel } from '../session/stored-hotel';
import { dateText } from './days';

/** The fixed offset at which the chosen property shows its times, such as "GMT+03:00"; without one, the phone's time zone holds. */
export const propertyOffset = (): string | undefined => environment.hotelEnvironment.config.global.hotelTimezone?.[Number(storedHotel())];

/** Minutes by which an offset is ahead of the phone's time. */
const minutesAhead = (offset: string, date: Date): number => {
  const [, sign = '+', hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) + date.getTimezoneOffset();
};

/** A back-end moment, in seconds since 1970, by a pattern such as "EEE. dd MMM. yyyy", with English names. */
export const propertyTime = (seconds: number, pattern: string, offset = propertyOffset()): string => {
  const date = new Date(seconds * 1000);
  return dateText(offset ? addMinutes(date, minutesAhead(offset, date)) : date, pattern);
};
