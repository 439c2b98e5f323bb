import { DestroyRef, DOCUMENT, ElementRef, inject, Service } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, fromEvent, merge } from 'rxjs';
import { Counter } from './counter';

/** Whether the tab bar makes room for a page that wants the whole screen. */
@Service()
export class TabBarService {
  private readonly pages = new Counter();
  readonly isHidden = this.pages.any;

  /** Hides the bar until the returned function is called. */
  hide(): () => void {
    return this.pages.begin();
  }
}

/** Called by a page, or by a part of one, as it is made: there is no tab bar while that page is on top. */
export const hideTabBar = (): void => {
  const tabBar = inject(TabBarService);
  const document = inject(DOCUMENT);
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  let show = tabBar.hide();

  // The UI kit sends these to the page alone; on their way down they pass the document.
  const events = ['ionViewWillEnter', 'ionViewWillLeave'].map((name) => fromEvent(document, name, { capture: true }));
  merge(...events)
    .pipe(
      filter(({ target }) => target instanceof Node && target.contains(element)),
      takeUntilDestroyed(),
    )
    .subscribe(({ type }) => {
      show();
      if (type === 'ionViewWillEnter') show = tabBar.hide();
    });
  inject(DestroyRef).onDestroy(() => show());
};
