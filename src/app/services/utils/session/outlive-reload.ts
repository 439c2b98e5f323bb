import { storedHotel } from './stored-hotel';
import { storedRecord } from './stored-record';

interface Kept<T> {
  readonly hotelId: string;
  readonly value?: T;
}

/** What one screen hands to the next in memory outlives a reload of the page, unless the property has changed. */
export const outliveReload = <T extends object>(key: string, value: () => T, restore: (value: T) => void): void => {
  const kept = storedRecord<Kept<T>>(key, sessionStorage);
  if (kept?.value && kept.hotelId === storedHotel()) restore(kept.value);
  addEventListener('pagehide', () => {
    try {
      sessionStorage.setItem(key, JSON.stringify({ hotelId: storedHotel(), value: value() } satisfies Kept<T>));
    } catch {
      // Too large for the session's store: the screen then says that it has nothing to show.
      sessionStorage.removeItem(key);
    }
  });
};
