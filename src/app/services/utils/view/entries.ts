import { DestroyRef, inject, Service, signal, type WritableSignal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { ActivatedRoute, Router } from '@angular/router';
import { debounceTime, exhaustMap, filter, fromEvent, map, merge, take } from 'rxjs';
import { arrivals } from '../routing/browser-steps';
import { currentPage, injectOnTop, injectPage } from '../routing/current-page';
import { SessionState } from '../session/session-state.service';

type Kept = Map<string, { readonly entry: unknown; readonly empty: () => void }>;

/** Whether something happened on a page, and not in a dialog above it. */
const isOnPage = ({ target }: Event): boolean => !!(target as Element).closest('ion-router-outlet');

/** What the guest had entered on pages that a lost session, a message or a link has ended, by what each page is about. */
@Service()
class WaitingEntries {
  /** The next guest gets another one, since a page may end only after its guest has left. */
  ofGuest = new Map<string, Kept>();

  constructor() {
    inject(SessionState).ofWork(() => (this.ofGuest = new Map()));
  }
}

/** What the calling page is about. The caption and the node's id that a tile adds don't tell: the side menu opens it without them. */
const injectSubject = (): string => {
  const { queryParams } = inject(ActivatedRoute).snapshot;
  return injectPage().replace(/;caption=[^;/]*/, '') + JSON.stringify({ ...queryParams, caption: undefined, id: undefined });
};

/**
 * What the guest enters on the calling page. It ends with the page, unless the session was lost meanwhile, or a message or a link has led
 * the guest away: then it waits for the same guest to open that URL again. Make it in an injection context, and keep no payment card in it.
 * `about` says what the page is about if the URL doesn't tell, and keeps several `Entries` of one page apart.
 */
export class Entries {
  private readonly isOnTop = injectOnTop();
  private readonly session = inject(SessionState);
  private readonly waiting = inject(WaitingEntries).ofGuest;
  private readonly subject: string;
  private kept: Kept;
  /** Before the next login, a page is anybody's. */
  private readonly isGuests = !this.session.isInterrupted;

  /** Whether the guest finds the entries again once the page has ended. */
  isWaiting = false;

  constructor(about = '') {
    this.subject = `${injectSubject()} ${about}`;
    this.kept = (this.isGuests ? this.waiting.get(this.subject) : undefined) ?? (new Map() as Kept);
    this.takeBack();
    this.waitOnArrivals();
    const { lostLogin } = this.session;
    inject(DestroyRef).onDestroy(() => {
      if (this.session.lostLogin !== undefined && this.session.lostLogin !== lostLogin) this.wait();
    });
  }

  /**
   * Returns what `create` makes, such as a form, or the one that is kept under that name. A late reply thus also resets the form in use.
   * By default, `empty` resets a form.
   */
  keep<T>(name: string, create: () => T, empty = (entry: T) => (entry as Partial<AbstractControl>).reset?.()): T {
    const held = this.kept.get(name);
    if (held) return held.entry as T;
    const entry = create();
    this.kept.set(name, { entry, empty: () => empty(entry) });
    return entry;
  }

  /** Returns a signal for one entry. */
  signal<T>(name: string, initial: T): WritableSignal<T> {
    return this.keep(
      name,
      () => signal(initial),
      (entry) => entry.set(initial),
    );
  }

  /**
   * Call it when the entries have served their purpose, unless they are reset anyway. The page on top leads on by itself; one in which the
   * guest finds them again is emptied. `flow` is a part of the URL that the pages of a flow share: nothing of these waits any longer.
   */
  forget(flow = this.subject): void {
    if (this.isOnTop()) this.kept = new Map();
    else for (const { empty } of this.kept.values()) empty();
    this.takeBack();
    if (this.isGuests) for (const subject of this.waiting.keys()) if (subject.includes(flow)) this.waiting.delete(subject);
  }

  /**
   * A message mostly leads into the tabs, which ends all pages above them. Once the guest is back from there, nothing waits; nor does it
   * where the message has led nowhere, and the guest goes on with the page.
   */
  private waitOnArrivals(): void {
    const [page, router] = [injectPage(), inject(Router)];
    arrivals
      .pipe(
        map(() => currentPage(router)),
        filter((top) => top === page || !page.startsWith('/tabs/')),
        exhaustMap((top) => {
          this.wait();
          // A login passes the page that it has interrupted on its way on.
          const settled = router.events.pipe(debounceTime(0));
          // Ahead of the button's own handler, which may lead on.
          const taps = fromEvent(document, 'click', { capture: true }).pipe(filter(isOnPage));
          return merge(settled, taps).pipe(
            filter(() => !router.currentNavigation() && [top, page].includes(currentPage(router))),
            take(1),
          );
        }),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.takeBack());
  }

  private wait(): void {
    if (!this.isGuests) return;
    this.waiting.set(this.subject, this.kept);
    this.isWaiting = true;
  }

  private takeBack(): void {
    if (this.isGuests) this.waiting.delete(this.subject);
    this.isWaiting = false;
  }
}

/** Returns a signal for one entry of the calling page. */
export const injectEntry = <T>(name: string, initial: T): WritableSignal<T> => new Entries(name).signal(name, initial);

/** Returns the form of the calling page. */
export const injectForm = <F extends AbstractControl>(create: () => F): F => new Entries('form').keep('form', create);
