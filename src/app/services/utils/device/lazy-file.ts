import { inject, Injector, onIdle, type Signal, signal, type Type } from '@angular/core';
import { defer, firstValueFrom, retry, timer } from 'rxjs';

/** Loads a file of the app. If that fails, it tries again after a second, then after two, and so on. */
export const loadFile = <T>(load: () => Promise<T>, retries = 3): Promise<T> =>
  firstValueFrom(defer(load).pipe(retry({ count: retries, delay: (_, attempt) => timer(attempt * 1000) })));

/**
 * Gives a service whose file loads once the browser is idle, or at the first use.
 * Angular's `injectAsync` would never try again after a failure.
 */
export const injectLazy = <T>(load: () => Promise<Type<T>>): (() => Promise<T>) => {
  const injector = inject(Injector);
  const service = async () => injector.get(await loadFile(load));
  onIdle()
    .then(service)
    .catch(() => undefined);
  return service;
};

/** Turns true once a file has loaded, for `@defer (when …)`: a block that loads it by itself would stay empty for good after a failure. */
export const whenLoaded = (load: () => Promise<unknown>, start = Promise.resolve()): Signal<boolean> => {
  const hasLoaded = signal(false);
  void start.then(() => loadFile(load, Infinity)).then(() => hasLoaded.set(true));
  return hasLoaded;
};
