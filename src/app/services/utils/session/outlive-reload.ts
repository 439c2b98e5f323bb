import { inject } from '@angular/core';
import type { StorageKey } from '../../../constants/local-storage';
import { SessionState } from './session-state.service';
import { storedHotel } from './stored-hotel';
import { storedRecord } from './stored-record';

interface Saved<T> {
  readonly hotelId: string;
  readonly value?: T;
}

/**
 * Carries in-memory state across a page reload, under a session-storage key. Call it in an injection context.
 * `restore` gets the saved state at once, and an empty object whenever the key is cleared with its owner.
 */
export const outliveReload = <T extends object>(key: StorageKey, value: () => T, restore: (value: Partial<T>) => void): void => {
  const saved = storedRecord<Saved<T>>(key, sessionStorage);
  if (saved?.value && saved.hotelId === storedHotel()) restore(saved.value);
  inject(SessionState).ofKey(key, () => restore({}));
  addEventListener('pagehide', () => {
    try {
      sessionStorage.setItem(key, JSON.stringify({ hotelId: storedHotel(), value: value() } satisfies Saved<T>));
    } catch {
      // Over the storage quota: after the reload the screen says that it has nothing to show.
      sessionStorage.removeItem(key);
    }
  });
};
