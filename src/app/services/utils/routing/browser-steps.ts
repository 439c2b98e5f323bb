import { NavigationStart, Router } from '@angular/router';
import { filter, Observable, takeUntil } from 'rxjs';

/** Emits on each back or forward step in the browser's history, so that overlays can close with the page. */
export const browserSteps = ({ events }: Router): Observable<unknown> =>
  events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));

/** Dismisses a presented overlay on the browser's next step. */
export const closeWithPage = (overlay: Pick<HTMLIonModalElement, 'dismiss' | 'onWillDismiss'>, router: Router): void => {
  browserSteps(router)
    .pipe(takeUntil(overlay.onWillDismiss()))
    .subscribe(() => void overlay.dismiss());
};
