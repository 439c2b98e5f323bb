import { DestroyRef, inject, Service, signal, type WritableSignal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { injectPage } from '../routing/current-page';
import { SessionState } from '../session/session-state.service';

/** What guests had entered on pages that were open when a session was lost. */
@Service()
class WaitingEntries extends Map<string, unknown> {
  constructor() {
    super();
    inject(SessionState).ofWork(() => this.clear());
  }
}

/**
 * What the guest enters on the calling page. It ends with the page, unless the session was lost meanwhile: then it waits for the same
 * guest to log in and open that URL again. Make it in an injection context, with a text for what the page is about if the URL doesn't
 * tell, and keep no payment card in it.
 */
export class Entries {
  private readonly session = inject(SessionState);
  private readonly waiting = inject(WaitingEntries);
  private readonly page = `${injectPage()} ${JSON.stringify(inject(ActivatedRoute).snapshot.queryParams)}`;
  private readonly kept = new Map<string, unknown>();
  /** Before the next login, a page is anybody's. */
  private isGuests = !this.session.isInterrupted;

  constructor(private readonly about = '') {
    const { lostLogin } = this.session;
    inject(DestroyRef).onDestroy(() => {
      const wasInterrupted = this.session.lostLogin !== undefined && this.session.lostLogin !== lostLogin;
      if (this.isGuests && wasInterrupted) this.kept.forEach((entry, key) => this.waiting.set(key, entry));
    });
  }

  /** Returns what `create` makes, such as a form, or the one that waits under that name. A late reply thus also resets the form in use. */
  keep<T>(name: string, create: () => T): T {
    const key = `${this.page} ${this.about} ${name}`;
    const entry = this.isGuests && this.waiting.has(key) ? (this.waiting.get(key) as T) : create();
    if (this.isGuests) this.waiting.delete(key);
    this.kept.set(key, entry);
    return entry;
  }

  /** Returns a signal for one entry. */
  signal<T>(name: string, initial: T): WritableSignal<T> {
    return this.keep(name, () => signal(initial));
  }

  /** Call it when the entries have served their purpose, unless they are reset anyway. */
  forget(): void {
    this.isGuests = false;
    this.kept.forEach((_, key) => this.waiting.delete(key));
  }
}

/** Returns a signal for one entry of the calling page. */
export const injectEntry = <T>(name: string, initial: T): WritableSignal<T> => new Entries().signal(name, initial);

/** Returns the form of the calling page. */
export const injectForm = <F extends AbstractControl>(create: () => F): F => new Entries().keep('form', create);
