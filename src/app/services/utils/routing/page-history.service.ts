import { computed, inject, Service, signal } from '@angular/core';
import { GuardsCheckEnd, NavigationEnd, NavigationSkipped, NavigationStart, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { currentPage, pageOf } from './current-page';
import { OwnSteps } from './own-steps.service';
import { isBeforeLogin } from './sign-in-pages';

export const HOME = '/tabs/home';

/** A page on the stack. */
interface OpenPage {
  /** With its query string. */
  readonly url: string;
  /** The navigation that has opened it. */
  readonly id: number;
  /** The place in the browser's history where it was last on top. */
  readonly position: number;
}

/** Tracks what Ionic and the browser don't expose: the pages on the stack, and the history entries that signing in has added. */
@Service()
export class PageHistory {
  private readonly nav = inject(NavController);
  private readonly router = inject(Router);
  private readonly steps = inject(OwnSteps);

  private readonly stack = signal<readonly OpenPage[]>([]);
  private readonly guardedPages = new Set<string>();
  private readonly lastingPages = new Set<string>();
  /** `signInSteps` of each history entry, by its navigation id. */
  private readonly stepsByEntry = new Map<number | undefined, number | undefined>();
  /** The navigation that has written the entry to which a step in the browser's history leads. */
  private restoredId?: number;
  /** Where the last navigation has ended in the browser's history. */
  private lastPosition = this.steps.position;

  /** How many history entries back the screen lies that signing in has interrupted; undefined if there is none. */
  signInSteps?: number;

  /** The step that the way back undoes: `from` the page below, `to` the one on top. Both are URLs. */
  readonly lastStep = computed(() => ({ from: this.stack().at(-2)?.url, to: this.stack().at(-1)?.url }));

  constructor() {
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart) {
        this.restoredId = event.restoredState?.navigationId;
        this.correctDirection();
      }
      if (event instanceof GuardsCheckEnd && event.url === event.urlAfterRedirects) this.keepPageBelow();
      if (!(event instanceof NavigationEnd || event instanceof NavigationSkipped)) return;
      this.passTwin(event);
      if (event instanceof NavigationSkipped) this.steps.keepPosition();
      else {
        this.updateStack(event);
        this.countSignInSteps(event);
      }
      this.lastPosition = this.steps.position;
    });
  }

  has(page: string): boolean {
    return this.positionOf(page) !== undefined;
  }

  /** Tells a page from one that is opened at the same URL later. */
  idOf(page: string): number | undefined {
    return this.stack()[this.positionOf(page) ?? -1]?.id;
  }

  /** Identifies the page to which Ionic would return at a URL, also one below home. */
  heldId(page: string): number | undefined {
    return this.stack().findLast(({ url }) => pageOf(url) === page)?.id;
  }

  /** How far back in the browser's history the page `count` below the top lies: pages that the guest has left may stand between the two. */
  stepsBackTo(count: number): number {
    const page = this.stack().at(-1 - count);
    return page ? this.steps.position - page.position : count;
  }

  clear(): void {
    this.stack.set([]);
    this.guardedPages.clear();
    this.lastingPages.clear();
  }

  /** Notes that the page at a URL needs a login, and with it the pages of its child routes. */
  markGuarded(url: string): void {
    this.guardedPages.add(pageOf(url));
  }

  /** Notes that a page holds work that a lost session must not end. */
  markLasting(page: string): void {
    this.lastingPages.add(page);
  }

  isLasting(url: string): boolean {
    return this.lastingPages.has(pageOf(url)) && !this.isGuarded(url);
  }

  isGuarded(url: string): boolean {
    const page = pageOf(url);
    return [...this.guardedPages].some((guarded) => page === guarded || page.startsWith(`${guarded}/`));
  }

  hasGuardedPage(): boolean {
    return this.stack().some(({ url }) => this.isGuarded(url));
  }

  /** No step back leads below home, so a page from before it, such as the one that the app was opened on, counts as new. */
  private positionOf(page: string): number | undefined {
    const pages = this.stack().map(({ url }) => pageOf(url));
    const position = pages.indexOf(page, Math.max(0, pages.indexOf(HOME)));
    return position < 0 ? undefined : position;
  }

  /** How far the current navigation has moved in the browser's history. */
  private get step(): number {
    return this.steps.position - this.lastPosition;
  }

  private get isBrowserStep(): boolean {
    return this.router.currentNavigation()?.trigger === 'popstate';
  }

  /**
   * Ionic guesses the direction of a step in the browser's history from navigation ids. They start anew with each reload, and each step
   * gives its entry a new one. After a wrong guess, a page that the guest has left stays below the next, or those below are gone.
   */
  private correctDirection(): void {
    // eslint-disable-next-line @typescript-eslint/dot-notation -- `setDirection` would reach only one outlet
    if (this.isBrowserStep) this.nav['guessDirection'] = this.nav['guessAnimation'] = this.step < 0 ? 'back' : 'forward';
  }

  /**
   * Angular marks each step in the browser's history as one that replaces the URL, upon which Ionic drops the top page of the stack:
   * on a step forward, or back into the tabs, that is a page to which the guest may return. A redirect must still replace the URL.
   */
  private keepPageBelow(): void {
    const navigation = this.router.currentNavigation();
    if (navigation?.trigger === 'popstate') navigation.extras.replaceUrl = false;
  }

  /**
   * A guard that led back to the page below after a reload has left it in the history twice. A step back from one to the other goes on.
   * A step forward doesn't: the two could answer each other for ever.
   */
  private passTwin(event: NavigationEnd | NavigationSkipped): void {
    const stays = event instanceof NavigationSkipped ? this.isBrowserStep : this.router.url === this.lastStep().to;
    if (stays && this.step === -1) this.steps.historyGo(-1);
  }

  private updateStack({ id }: NavigationEnd): void {
    this.stack.update((pages) => {
      const index = this.positionOf(currentPage(this.router));
      // As Ionic does: a page that opens in place of another ends it, and a step back to one that has gone, as after a reload, ends all.
      const replaced = this.router.currentNavigation()?.extras.replaceUrl ? 1 : 0;
      const kept = this.isBrowserStep && this.step < 0 ? 0 : pages.length - replaced;
      return [...pages.slice(0, index ?? kept), { url: this.router.url, id: pages[index ?? -1]?.id ?? id, position: this.steps.position }];
    });
  }

  private countSignInSteps({ id }: NavigationEnd): void {
    this.signInSteps = this.signInStepsOf(currentPage(this.router));
    this.stepsByEntry.set(id, this.signInSteps);
  }

  private signInStepsOf(page: string): number | undefined {
    if (!isBeforeLogin(page)) return 0;
    // The first navigation and the browser's own steps add no entry either.
    const navigation = this.router.lastSuccessfulNavigation();
    if (navigation?.trigger === 'popstate' || navigation?.extras.replaceUrl) return this.stepsByEntry.get(this.restoredId);
    return this.signInSteps === undefined ? undefined : this.signInSteps + 1;
  }
}
