import { inject, Service } from '@angular/core';
import { Observable } from 'rxjs';
import { whileOnTop } from '../routing/current-page';
import { Counter } from './counter';

/** Tracks whether the tab bar is hidden for a full-screen page. */
@Service()
export class TabBarService {
  private readonly pages = new Counter();
  readonly isHidden = this.pages.any;

  /** Hides the bar until the returned function is called. */
  hide(): () => void {
    return this.pages.begin();
  }
}

/** Hides the tab bar while the calling page is on top. Call it in the injection context of a page or of a part of one. */
export const hideTabBar = (): void => {
  const tabBar = inject(TabBarService);
  whileOnTop(new Observable(() => tabBar.hide())).subscribe();
};
