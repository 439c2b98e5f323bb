import { min, subSeconds } from 'date-fns';
import { dateText, minuteText, type Moment } from './days';
import { atProperty, propertyOffset } from './property-zone';

/** Formats a Unix timestamp in seconds with a pattern such as "EEE. dd MMM. yyyy", in English. */
export const propertyTime = (seconds: number, pattern: string, offset = propertyOffset()): string =>
  dateText(atProperty(new Date(seconds * 1000), offset), pattern);

/** What the property's clocks show now, as a local date. Guests choose their times by it. */
export const propertyNow = (): Date => atProperty(new Date());

/** A form may hold the present minute, which must not pass while the guest presses the button. */
const SECONDS_TO_SEND = 5;

/**
 * Whether a time on the property's clocks lies in the past. One that can't be read doesn't. Its offset is fixed, so its clocks may show an
 * hour less in winter: what the phone's clock has yet to reach is left to the back end.
 */
export const hasPassed = (time: Moment, now = min([propertyNow(), new Date()])): boolean => {
  const minute = minuteText(time);
  return !!minute && minute < minuteText(subSeconds(now, SECONDS_TO_SEND));
};
