import { Service } from '@angular/core';
import { del, get, set } from 'idb-keyval';

/** The asynchronous IndexedDB store: values keep their types and survive clearing `localStorage` and `sessionStorage`. */
@Service()
export class LocalStorageService {
  /** Resolves to undefined also where the browser refuses IndexedDB. */
  async get<T>(key: string): Promise<T | undefined> {
    try {
      return await get<T>(key);
    } catch {
      return undefined;
    }
  }

  async set(key: string, value: unknown): Promise<void> {
    await set(key, value);
  }

  async remove(key: string): Promise<void> {
    await del(key);
  }
}
