import { ApplicationRef, inject, Service } from '@angular/core';
import { PreloadingStrategy, Route } from '@angular/router';
import { defer, EMPTY, Observable, switchMap } from 'rxjs';

/** Preloads the routes that set `data.preload`, once the first screen and its data have rendered. */
@Service()
export class PreloadModulesStrategy implements PreloadingStrategy {
  private readonly app = inject(ApplicationRef);

  preload(route: Route, load: () => Observable<unknown>): Observable<unknown> {
    return route.data?.preload === true ? defer(() => this.app.whenStable()).pipe(switchMap(load)) : EMPTY;
  }
}
