import { Service } from '@angular/core';
import { del, get, set } from 'idb-keyval';

/** The asynchronous IndexedDB store: values keep their types and survive clearing `localStorage` and `sessionStorage`. */
@Service()
export class LocalStorageService {
  get<T>(key: string): Promise<T | undefined> {
    return get<T>(key);
  }

  set(key: string, value: unknown): Promise<void> {
    return set(key, value);
  }

  async remove(key: string): Promise<void> {
    await del(key);
  }
}
