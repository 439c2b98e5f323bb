import { NavigationStart, Router } from '@angular/router';
import { filter, merge, Observable, Subject, takeUntil } from 'rxjs';
import { BLANK } from './screen.service';

/** Emits before a push message or a link opens its screen, which the side menu or an overlay would cover. */
export const arrivals = new Subject<void>();

/** Emits on each back or forward step in the browser's history, so that overlays can close with the page. */
export const browserSteps = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));

const restarts = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.url === BLANK));

/**
 * Dismisses an overlay on the browser's next step, on an arrival, or when all pages are destroyed. A message that the guest must read
 * passes `outlasts`: arrivals leave it open, and so does a step or the end of the pages if the function says so.
 */
export const closeWithPage = (
  overlay: Pick<HTMLIonModalElement, 'dismiss' | 'onWillDismiss'>,
  router: Router,
  outlasts?: (event: 'step' | 'restart') => boolean,
): void => {
  merge(
    browserSteps(router).pipe(filter(() => !outlasts?.('step'))),
    restarts(router).pipe(filter(() => !outlasts?.('restart'))),
    arrivals.pipe(filter(() => !outlasts)),
  )
    .pipe(takeUntil(overlay.onWillDismiss()))
    .subscribe(() => void overlay.dismiss());
};
