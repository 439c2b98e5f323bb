import { Service } from '@angular/core';
import { PreloadingStrategy, Route } from '@angular/router';
import { EMPTY, Observable } from 'rxjs';

/** Loads the screens ahead of their first visit whose route asks for it. */
@Service()
export class PreloadModulesStrategy implements PreloadingStrategy {
  preload(route: Route, load: () => Observable<unknown>): Observable<unknown> {
    return route.data?.preload === true ? load() : EMPTY;
  }
}
