import { LocalStorage } from '../../../constants/local-storage';

/** The stored id of the current property; empty while there is none. */
export const storedHotel = (): string => localStorage.getItem(LocalStorage.hotelId) ?? '';
