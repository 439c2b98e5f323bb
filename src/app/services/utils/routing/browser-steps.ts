import { NavigationStart, Router } from '@angular/router';
import { filter, Observable } from 'rxjs';

/** Each step back or forward in the browser's history: what lies over the page is then to go with it. */
export const browserSteps = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));
