import { Location } from '@angular/common';
import { inject, Service } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { NavController, type NavigationOptions } from '@ionic/angular/nav-controller';
import { filter, firstValueFrom } from 'rxjs';
import { currentPage, pageOf } from './current-page';
import { HOME, PageHistory } from './page-history.service';
import { isBeforeLogin } from './sign-in-pages';
import { Stopovers } from './stopovers.service';
import { isUnknownAddress } from './unknown-address';
import { noteUrlTexts } from './url-texts';

type Parameters = Readonly<Record<string, unknown>>;

/** Drops null and undefined parameters, which would otherwise reach the URL as text such as "undefined". */
const present = (parameters: Parameters): Parameters =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== undefined && value !== null));

/** Angular's commands for a path with matrix parameters. The root takes none, not even an empty record. */
const commandsOf = (segments: readonly string[], parameters: Parameters): unknown[] => {
  const given = present(parameters);
  return Object.keys(given).length ? [...segments, given] : [...segments];
};

/** The `info` of a navigation to a page that gives way to another at once. */
export const IN_PASSING = 'in passing';

/** The page that `restart` passes through. */
export const BLANK = '/restart';

/** Opens screens by their route. The route "/" is the first screen, which `landingGuard` works out. */
@Service()
export class ScreenService {
  private readonly history = inject(PageHistory);
  private readonly location = inject(Location);
  private readonly nav = inject(NavController);
  private readonly router = inject(Router);
  private readonly stopovers = inject(Stopovers);

  /** Whether the present step in the browser's history is that of a page that closes itself. */
  isLeaving = false;
  private restartUrl = '/';

  /** Pushes a screen. In an array, each item after the first is one path segment; an unknown route opens nothing. */
  open(path: string | readonly string[], parameters: Parameters = {}, options: NavigationOptions = {}): Promise<void> {
    const segments = typeof path === 'string' ? [path] : path;
    noteUrlTexts({ ...parameters, ...options.queryParams });
    return this.ignoreUnknownRoute(
      this.nav.navigateForward(commandsOf(segments, parameters), {
        ...options,
        ...(options.queryParams && { queryParams: present(options.queryParams) }),
      }),
    );
  }

  /**
   * Pushes a screen that shows what was handed over to it, not what its URL says. A page that is open at the same URL would come back with
   * what it holds, so the new one gets a URL of its own.
   */
  openNew(path: string, parameters: Parameters = {}, options?: NavigationOptions): Promise<void> {
    const page = this.pageAt(path, parameters);
    // After a double tap, the page on top is the one that is asked for.
    const older = page === currentPage(this.router) ? undefined : this.history.heldId(page);
    return older === undefined ? this.open(path, parameters, options) : this.openNew(path, { ...parameters, copy: older }, options);
  }

  /** Returns to a screen on the stack, or opens it with the back animation. */
  back(path: string, parameters: Parameters = {}): Promise<void> {
    return this.ignoreUnknownRoute(this.nav.navigateBack(commandsOf([path], parameters)));
  }

  /** Leaves the page on top as its back button does, for the first screen if no page lies under it. */
  async pop(): Promise<void> {
    const back = this.stopovers.back();
    if (back) back();
    // A step back in the browser's history would reopen a page that the standard back button has just closed.
    else if (!(await this.nav.pop())) await this.nav.navigateBack('/');
  }

  /**
   * Leaves a page that closes itself, for the page below or for `root`. It also leaves the browser's history, where each step back would
   * reopen it, only to see it close again.
   */
  async leave(root?: string): Promise<void> {
    const { from } = this.history.lastStep();
    const steps = this.history.stepsBackTo(1);
    // A sign-in page has given way to this one there. Without a step, the browser would reload the app.
    if (root || !from || !steps || isBeforeLogin(pageOf(from))) return this.replace(root ?? '/');
    this.isLeaving = true;
    await this.stepBack(steps);
    this.isLeaving = false;
  }

  /** Opens a screen as the root of its stack. */
  openRoot(path: string, queryParams: Parameters = {}): Promise<void> {
    return this.ignoreUnknownRoute(this.navigateRoot([path], { queryParams: present(queryParams) }));
  }

  /** Opens a tab's screen directly above home, so that back leads there; returns to the screen if it is on the stack. */
  async openTab(path: string, parameters: Parameters = {}): Promise<void> {
    const page = this.pageAt(path, parameters);
    // Angular would skip the navigation, and Ionic keep its direction for the guest's next step.
    if (page === this.router.url) return;
    if (page === HOME || this.history.has(page)) return this.back(path, parameters);
    if (currentPage(this.router).startsWith(`${HOME}/`)) await this.nav.navigateBack([HOME], { animated: false, info: IN_PASSING });
    await this.open(path, parameters, { animationDirection: 'back' });
  }

  /** Destroys every page with all that it holds, and opens a URL; the first screen if the URL leads nowhere. */
  async restart(url = '/'): Promise<void> {
    this.restartUrl = url;
    await this.ignoreUnknownRoute(this.navigateRoot([BLANK], { skipLocationChange: true }));
  }

  /** The second half of `restart`: the blank page calls it once the other pages are gone. */
  async finishRestart(): Promise<void> {
    const isIdle = () => this.router.url === BLANK && !this.router.currentNavigation();
    this.history.clear();
    // A link or a step in the browser's history has come first; without a direction, the blank page would stay below its page.
    if (this.router.currentNavigation()) this.nav.setDirection('root');
    if (isIdle()) await this.replace(this.restartUrl);
    // A guard has refused the URL.
    if (isIdle()) await this.replace('/');
  }

  /** Opens a URL in place of the sign-in pages, so that back leads to the screen that they have interrupted. */
  async leaveSignIn(url: string): Promise<void> {
    const steps = this.history.signInSteps;
    if (!steps) return this.replace(url);
    // With `replaceUrl`, Ionic would also drop the top page of the tabs' outlet.
    await this.stepBack(steps);
    await this.orFirstScreen(() => this.nav.navigateForward(url));
  }

  /** Opens a screen in place of the top `count` pages, also in the browser's history: the end of a flow that back must not reopen. */
  async openInstead(count: number, path: string, options: NavigationOptions = {}): Promise<void> {
    const steps = count > 1 && this.history.stepsBackTo(count - 1);
    if (steps) await this.stepBack(steps);
    await this.openNew(path, {}, { ...options, replaceUrl: true });
  }

  private pageAt(path: string, parameters: Parameters): string {
    return this.router.createUrlTree(commandsOf([path], parameters)).toString();
  }

  private async stepBack(steps: number): Promise<void> {
    const returned = firstValueFrom(this.router.events.pipe(filter((event) => event instanceof NavigationEnd)));
    this.nav.setDirection('back', false);
    this.location.historyGo(-steps);
    await returned;
  }

  private replace(url: string): Promise<void> {
    return this.orFirstScreen(() => this.navigateRoot(url, { replaceUrl: true }));
  }

  /** A URL from outside may have no route, or not even parse. */
  private async orFirstScreen(navigate: () => Promise<boolean>): Promise<void> {
    try {
      await navigate();
    } catch {
      await this.navigateRoot('/', { replaceUrl: true });
    }
  }

  private navigateRoot(url: string | string[], options: NavigationOptions): Promise<boolean> {
    const navigation = this.nav.navigateRoot(url, options);
    // Ionic forgets the direction when the new navigation cancels one in progress.
    this.nav.setDirection('root');
    return navigation;
  }

  private async ignoreUnknownRoute(navigation: Promise<unknown>): Promise<void> {
    try {
      await navigation;
    } catch (error) {
      if (!isUnknownAddress(error)) throw error;
    }
  }
}
