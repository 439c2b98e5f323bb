import { NavigationStart, Router } from '@angular/router';
import { filter, merge, Observable, takeUntil } from 'rxjs';
import { BLANK } from './screen.service';

/** Emits on each back or forward step in the browser's history, so that overlays can close with the page. */
export const browserSteps = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));

const restarts = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.url === BLANK));

/** Dismisses an overlay on the browser's next step, or when all pages are destroyed, unless `outlasts` says that it stays open then. */
export const closeWithPage = (
  overlay: Pick<HTMLIonModalElement, 'dismiss' | 'onWillDismiss'>,
  router: Router,
  outlasts: () => boolean = () => false,
): void => {
  merge(browserSteps(router), restarts(router).pipe(filter(() => !outlasts())))
    .pipe(takeUntil(overlay.onWillDismiss()))
    .subscribe(() => void overlay.dismiss());
};
