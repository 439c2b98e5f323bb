import { Service } from '@angular/core';
import { delMany, get, set } from 'idb-keyval';

/** The asynchronous store: its values keep their form and outlive a clearing of both web storages. */
@Service()
export class LocalStorageService {
  get<T>(key: string): Promise<T | undefined> {
    return get<T>(key);
  }

  set(key: string, value: unknown): Promise<void> {
    return set(key, value);
  }

  remove(...keys: string[]): Promise<void> {
    return delMany(keys);
  }
}
