import { addMinutes, subSeconds } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { storedHotel } from '../session/stored-hotel';
import { dateText, minuteText, type Moment } from './days';

/** The fixed UTC offset of the chosen property's times, such as "GMT+03:00"; without one, the device's time zone applies. */
export const propertyOffset = (): string | undefined => environment.hotelEnvironment.config.global.hotelTimezone?.[Number(storedHotel())];

/** Minutes by which an offset is ahead of the phone's time. */
const minutesAhead = (offset: string, date: Date): number => {
  const [, sign = '+', hours = 0, minutes = 0] = /([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) + date.getTimezoneOffset();
};

const atProperty = (date: Date, offset = propertyOffset()): Date => (offset ? addMinutes(date, minutesAhead(offset, date)) : date);

/** Formats a Unix timestamp in seconds with a pattern such as "EEE. dd MMM. yyyy", in English. */
export const propertyTime = (seconds: number, pattern: string, offset = propertyOffset()): string =>
  dateText(atProperty(new Date(seconds * 1000), offset), pattern);

/** What the property's clocks show now, as a local date. Guests choose their times by it. */
export const propertyNow = (): Date => atProperty(new Date());

/** A form may hold the present minute, which must not pass while the guest presses the button. */
const SECONDS_TO_SEND = 5;

/** Whether a time on the property's clocks lies in the past. One that can't be read doesn't. */
export const hasPassed = (time: Moment, now = propertyNow()): boolean => {
  const minute = minuteText(time);
  return !!minute && minute < minuteText(subSeconds(now, SECONDS_TO_SEND));
};
