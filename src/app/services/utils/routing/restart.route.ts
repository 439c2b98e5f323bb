import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Route, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { filter } from 'rxjs';
import { ScreenService } from './screen.service';

@Component({ selector: 'app-blank', template: '' })
class BlankPage {
  constructor() {
    const screens = inject(ScreenService);
    // Emits after Ionic has destroyed the old pages. Any sooner, a new side menu would attach itself to the old tabs.
    inject(IonRouterOutlet)
      .activateEvents.pipe(
        filter((page) => page === this),
        takeUntilDestroyed(),
      )
      .subscribe(() => void screens.finishRestart());
  }
}

/** An empty page that `ScreenService.restart` passes through, so that Ionic destroys all others. It never shows in the address bar. */
export const restartRoute: Route = {
  path: 'restart',
  canMatch: [() => !!inject(Router).currentNavigation()?.extras.skipLocationChange],
  component: BlankPage,
};
