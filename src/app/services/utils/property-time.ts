import { formatDate } from '@angular/common';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';

/** The fixed offset at which the chosen property shows its times, such as "GMT+03:00"; without one, the phone's time zone holds. */
export const propertyOffset = (): string | undefined =>
  environment.hotelEnvironment.config.global.hotelTimezone?.[Number(localStorage.getItem(LocalStorage.hotelId))];

/** A back-end moment, in seconds since 1970, by a pattern such as "EEE. dd MMM. yyyy", with English names. */
export const propertyTime = (seconds: number, pattern: string, offset = propertyOffset()): string =>
  formatDate(seconds * 1000, pattern, 'en-US', offset);
