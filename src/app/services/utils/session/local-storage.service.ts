import { Service } from '@angular/core';
import { del, get, set } from 'idb-keyval';

/** The asynchronous store: its values keep their form and outlive a clearing of both web storages. */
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
