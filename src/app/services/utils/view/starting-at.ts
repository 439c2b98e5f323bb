import { linkedSignal, WritableSignal } from '@angular/core';

/** A state that begins at the first value of an input; later values don't change it. */
export const startingAt = <T>(input: () => T): WritableSignal<T> =>
  linkedSignal<T, T>({ source: input, computation: (value, last) => (last ? last.value : value) });
