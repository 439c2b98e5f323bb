import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Route, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { defer, filter, fromEvent, interval, merge, retry, switchMap } from 'rxjs';
import { ScreenService } from './screen.service';

/** How long to wait before another try, in milliseconds. */
const RETRY_DELAY = 10_000;

@Component({ selector: 'app-blank', template: '' })
class BlankPage {
  constructor() {
    const screens = inject(ScreenService);
    const retryTriggers = merge(fromEvent(window, 'online'), interval(RETRY_DELAY)).pipe(filter(() => navigator.onLine));
    // Emits after Ionic has destroyed the old pages. Any sooner, a new side menu would attach itself to the old tabs.
    inject(IonRouterOutlet)
      .activateEvents.pipe(
        filter((page) => page === this),
        // It fails if the next screen's file can't be loaded, and this page has nothing to show.
        switchMap(() => defer(() => screens.finishRestart()).pipe(retry({ delay: () => retryTriggers }))),
        takeUntilDestroyed(),
      )
      .subscribe();
  }
}

/** An empty page that `ScreenService.restart` passes through, so that Ionic destroys all others. It never shows in the address bar. */
export const restartRoute: Route = {
  path: 'restart',
  canMatch: [() => !!inject(Router).currentNavigation()?.extras.skipLocationChange],
  component: BlankPage,
};
