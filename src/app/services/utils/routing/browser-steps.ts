import { NavigationStart, Router } from '@angular/router';
import { filter, Observable } from 'rxjs';

/** Emits on each back or forward step in the browser's history, so that overlays can close with the page. */
export const browserSteps = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));
