import { LocalStorage } from '../../../constants/local-storage';

/** Id of the property that the phone holds as the current one; empty while there is none. */
export const storedHotel = (): string => localStorage.getItem(LocalStorage.hotelId) ?? '';
