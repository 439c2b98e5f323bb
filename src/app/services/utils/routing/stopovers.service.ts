import { computed, inject, Service } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { pageOf } from './current-page';
import { PageHistory } from './page-history.service';

const isInTabs = (url: string): boolean => url.startsWith('/tabs/');

/**
 * Keeps the way back through a stopover: a page outside the tabs that leads on to pages inside them.
 * Ionic holds the tabs once on its stack, so on returning to them it drops the stopover, and its own step back would skip it.
 */
@Service()
export class Stopovers {
  private readonly history = inject(PageHistory);
  private readonly nav = inject(NavController);

  private readonly pages = new Set<string>();

  /** The step back from the page on top, where it isn't Ionic's own: for the header's button and the phone's. */
  readonly back = computed(() => {
    const { from = '', to = '' } = this.history.lastStep();
    // A backward navigation to a page that is not on the stack would destroy the tabs.
    if (this.pages.has(pageOf(from)) && isInTabs(to)) return () => void this.nav.navigateForward(from, { animationDirection: 'back' });
    return this.pages.has(pageOf(to)) ? () => void this.nav.navigateBack(isInTabs(from) ? from : '/') : undefined;
  });

  mark(url: string): void {
    this.pages.add(pageOf(url));
  }
}

/** Marks a route as a stopover; list it in `canActivate`. */
export const stopover: CanActivateFn = (_route, { url }) => {
  inject(Stopovers).mark(url);
  return true;
};
