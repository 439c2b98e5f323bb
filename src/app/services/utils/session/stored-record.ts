import { BehaviorSubject } from 'rxjs';

/** The record under a key of the phone's storage; none where the text is no JSON. */
export const storedJson = <T>(key: string, storage = localStorage): T | null => {
  try {
    return JSON.parse(storage.getItem(key) ?? 'null') as T | null;
  } catch {
    return null;
  }
};

/** The same where only a record can be meant: anything else counts as none, and so does an empty one. */
export const storedRecord = <T extends object>(key: string, storage = localStorage): T | null => {
  const value = storedJson<T>(key, storage);
  return typeof value === 'object' && !Array.isArray(value) && Object.keys(value ?? {}).length ? value : null;
};

/** A record that outlives the app's end: whoever follows it finds the same in storage. */
export class StoredRecord<T extends object> extends BehaviorSubject<T | null> {
  constructor(private readonly key: string) {
    super(storedRecord<T>(key));
  }

  override next(record: T | null): void {
    if (record) localStorage.setItem(this.key, JSON.stringify(record));
    else localStorage.removeItem(this.key);
    super.next(record);
  }
}
