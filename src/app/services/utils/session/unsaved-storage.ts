/**
 * Lets the app run where the browser stores nothing. With cookies blocked, even reading `localStorage` throws; in some private windows and
 * on a full disk, every write does. What can't be stored is kept in memory until the page closes. `main.ts` imports this module first.
 */
const native = Object.getOwnPropertyDescriptors(Storage.prototype);

const memories = new WeakMap<Storage, Map<string, string>>();

const unsavedIn = (storage: Storage): Map<string, string> => {
  const values = memories.get(storage) ?? new Map<string, string>();
  memories.set(storage, values);
  return values;
};

/** Calls the browser's own method; undefined if that throws. */
const attempt = (storage: Storage, method: 'getItem' | 'setItem' | 'removeItem' | 'clear', ...args: string[]) => {
  try {
    return { result: Reflect.apply(native[method].value!, storage, args) as string | null };
  } catch {
    return undefined;
  }
};

Object.assign(Storage.prototype, {
  getItem(this: Storage, key: string) {
    return unsavedIn(this).get(key) ?? attempt(this, 'getItem', key)?.result ?? null;
  },
  setItem(this: Storage, key: string, value: string) {
    unsavedIn(this).delete(key);
    if (attempt(this, 'setItem', key, value)) return;
    // The next start must not find an older value.
    attempt(this, 'removeItem', key);
    unsavedIn(this).set(key, value);
  },
  removeItem(this: Storage, key: string) {
    unsavedIn(this).delete(key);
    attempt(this, 'removeItem', key);
  },
  clear(this: Storage) {
    unsavedIn(this).clear();
    attempt(this, 'clear');
  },
});

for (const name of ['localStorage', 'sessionStorage'] as const) {
  try {
    // Some web views have null here.
    window[name].getItem('');
  } catch {
    Object.defineProperty(window, name, { value: Object.create(Storage.prototype) as Storage });
  }
}

/** Whether the next start will miss something that this one has tried to store. */
export const isStorageRefused = (): boolean => !!unsavedIn(localStorage).size;
