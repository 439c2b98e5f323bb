import { effect, inject, type Signal, untracked } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, type ActivatedRouteSnapshot, NavigationEnd, NavigationStart, Router } from '@angular/router';
import { distinctUntilChanged, EMPTY, filter, from, lastValueFrom, map, Observable, of, skip, startWith, switchMap, takeUntil } from 'rxjs';

/** Identifies the page at a URL. Ionic keeps one page per path and matrix parameters, whatever the query string. */
export const pageOf = (url: string): string => url.replace(/[?#].*/, '');

/** Identifies the page on top. */
export const currentPage = ({ url }: Router): string => pageOf(url);

/** Resolves as `awaited` does, or to undefined as soon as the guest goes on to another page. */
export const whileHere = <T>(router: Router, awaited: Promise<T> | Observable<T>): Promise<T | undefined> => {
  const page = currentPage(router);
  const left = router.events.pipe(filter((event) => pageOf(event instanceof NavigationStart ? event.url : router.url) !== page));
  return lastValueFrom(from(awaited).pipe(takeUntil(left)), { defaultValue: undefined });
};

/** The URL of a route, without a query string. */
export const pathOf = ({ pathFromRoot }: ActivatedRouteSnapshot): string =>
  `/${pathFromRoot.flatMap(({ url }) => url.map(String)).join('/')}`;

/** Identifies the calling page. Call it in an injection context. */
export const injectPage = (): string => pathOf(inject(ActivatedRoute).snapshot);

const onTopChanges = (): Observable<boolean> => {
  const router = inject(Router);
  const page = injectPage();
  return router.events.pipe(
    filter((event) => event instanceof NavigationEnd),
    startWith(null),
    map(() => currentPage(router) === page),
    distinctUntilChanged(),
  );
};

/**
 * Whether the calling page is the one shown, as a signal. Call it in the injection context of a page or of a part of one.
 * Ionic detaches a covered page from change detection, so its template and effects only run again once it is back on top:
 * use `whileOnTop` for anything that must stop meanwhile.
 */
export const injectOnTop = (): Signal<boolean> => toSignal(onTopChanges(), { requireSync: true });

/**
 * Subscribes to `source` each time the calling page comes to the top, and unsubscribes when it is covered or destroyed:
 * `whileOnTop(timer(0, 8000))` polls. Call it in an injection context, like `injectOnTop`.
 */
export const whileOnTop = <T>(source: Observable<T>): Observable<T> =>
  onTopChanges().pipe(
    switchMap((isOnTop) => (isOnTop ? source : EMPTY)),
    takeUntilDestroyed(),
  );

/** Runs `action` each time the calling page is back on top, but not when it first opens. Call it in an injection context. */
export const onReturn = (action: () => unknown): void => void whileOnTop(of(null)).pipe(skip(1)).subscribe(action);

/** The same, and also when the page first opens, as soon as its inputs are set. */
export const onEnter = (action: () => unknown): void => {
  effect(() => untracked(action));
  onReturn(action);
};
