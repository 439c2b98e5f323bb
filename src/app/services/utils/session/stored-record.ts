import { BehaviorSubject } from 'rxjs';

/** Parses the JSON stored under a key; null if it is missing or invalid. */
export const storedJson = <T>(key: string, storage = localStorage): T | null => {
  try {
    return JSON.parse(storage.getItem(key) ?? 'null') as T | null;
  } catch {
    return null;
  }
};

/** The same for objects only: null for any other value, and for an empty object. */
export const storedRecord = <T extends object>(key: string, storage = localStorage): T | null => {
  const value = storedJson<T>(key, storage);
  return typeof value === 'object' && !Array.isArray(value) && Object.keys(value ?? {}).length ? value : null;
};

/** A `BehaviorSubject` persisted in `localStorage`; each value is stored before subscribers get it. */
export class StoredRecord<T extends object> extends BehaviorSubject<T | null> {
  private readonly key: string;

  constructor(key: string) {
    super(storedRecord<T>(key));
    this.key = key;
  }

  override next(record: T | null): void {
    if (record) localStorage.setItem(this.key, JSON.stringify(record));
    else localStorage.removeItem(this.key);
    super.next(record);
  }
}
