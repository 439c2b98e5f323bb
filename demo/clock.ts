import { getUnixTime, lightFormat } from 'date-fns';
import { setOf } from './resort/sets.ts';

/** A clock time as "yyyy-MM-ddTHH:mm:ss", without an offset. */
export const clockTime = (time: Date | number): string => lightFormat(time, "yyyy-MM-dd'T'HH:mm:ss");

/** The Unix time at which the property's clocks show a time. A property without a UTC offset is in this machine's time zone. */
export const timestampAt = (property: string, time: Date | number): number => {
  const [offset = ''] = Object.values(setOf(property).global.hotelTimezone ?? {});
  return getUnixTime(new Date(clockTime(time) + offset.replace('GMT', '')));
};
