import { ApplicationRef, inject, Injector, onIdle, runInInjectionContext, Service } from '@angular/core';
import { PreloadingStrategy, type Route } from '@angular/router';
import { defer, EMPTY, Observable, switchMap } from 'rxjs';

/** Preloads the routes that set `data.preload`, once the first screen and its data have rendered. */
@Service()
export class PreloadModulesStrategy implements PreloadingStrategy {
  private readonly app = inject(ApplicationRef);
  private readonly injector = inject(Injector);
  private firstScreen?: Promise<void>;

  preload(route: Route, load: () => Observable<unknown>): Observable<unknown> {
    return route.data?.preload === true ? defer(() => this.afterFirstScreen()).pipe(switchMap(load)) : EMPTY;
  }

  private afterFirstScreen(): Promise<void> {
    return (this.firstScreen ??= this.app.whenStable().then(() => runInInjectionContext(this.injector, onIdle)));
  }
}
