import { Observable } from 'rxjs';
import { isOnPhone } from '../../../native/on-phone';

export const WEB_URL = /^https?:\/\//i;

/** The empty tab that `holdTab` keeps ready, and how many replies may still bring its URL. */
let tab: Window | null = null;
let awaited = 0;

/**
 * Hands a URL to the system, which in a browser opens it in a new tab. That page gets no handle on the app's own tab, which it could
 * otherwise lead to a forged login.
 */
export const openWindow = (url: string): void => {
  if (!tab || !WEB_URL.test(url)) return void window.open(url, '_system', isOnPhone() ? undefined : 'noopener');
  tab.location.replace(url);
  tab = null;
};

/**
 * Wraps a request whose reply leads to `openWindow`. Safari opens a tab only in the guest's tap itself, so an empty one waits for the
 * reply, and closes if the app opens nothing right after it.
 */
export const holdTab = <T>(request: Observable<T>): Observable<T> =>
  new Observable<T>((subscriber) => {
    awaited++;
    subscriber.add(() =>
      setTimeout(() => {
        if (--awaited) return;
        tab?.close();
        tab = null;
      }),
    );
    request.subscribe(subscriber);
    if (subscriber.closed || tab || isOnPhone()) return;
    tab = window.open('', '_blank');
    if (tab) tab.opener = null;
  });
