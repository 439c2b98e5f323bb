import type { ConfigurationSet } from '../../../configurations/model';
import { LocalStorage } from '../../../constants/local-storage';

/** The stored id of the current property; empty while there is none. */
export const storedHotel = (): string => localStorage.getItem(LocalStorage.hotelId) ?? '';

/** Whether the guest chooses among several properties, at a chooser or at the login. */
export const offersProperties = ({ global, login }: ConfigurationSet): boolean => !!global.hasLandingPage || !!login?.hotelListObject;
