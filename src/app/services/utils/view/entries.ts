import { DestroyRef, inject, Service, signal, type WritableSignal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { injectPage } from '../routing/current-page';
import { SessionState } from '../session/session-state.service';

/** What guests had entered on pages that a lost session has closed. */
@Service()
class WaitingEntries extends Map<string, WritableSignal<unknown>> {
  constructor() {
    super();
    inject(SessionState).ofWork(() => this.clear());
  }
}

/**
 * Returns a signal for what the guest enters on the calling page. It ends with the page, unless a lost session closes that:
 * then it waits for the same guest to open the page again. Call it in an injection context, with a name for each entry of a page.
 */
export const injectEntry = <T>(name: string, initial: T): WritableSignal<T> => {
  const [session, waiting, key] = [inject(SessionState), inject(WaitingEntries), `${injectPage()} ${name}`];
  const entry = (waiting.get(key) as WritableSignal<T> | undefined) ?? signal(initial);
  waiting.delete(key);
  inject(DestroyRef).onDestroy(() => {
    if (session.isInterrupted) waiting.set(key, entry);
  });
  return entry;
};

/** Does the same for a whole form. */
export const keepEntries = (form: AbstractControl): void => {
  const entry = injectEntry<unknown>('form', form.getRawValue());
  form.setValue(entry());
  // Also after the page is gone: a late reply that accepts the form empties it.
  form.valueChanges.subscribe(() => entry.set(form.getRawValue()));
};
