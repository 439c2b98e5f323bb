import { Service } from '@angular/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { settings } from '../../../../environments/settings';
import { isOnPhone } from '../../../native/on-phone';
import { loadFile } from './lazy-file';

const withoutParameters = (address: string): string => address.replace(/[?#].*|;[^/?#]*/g, '');

/** For all events to come. By itself a browser would report whole URLs, whose parameters may hold a guest's data. */
const pageAddresses = () => ({ page_location: withoutParameters(location.href), page_referrer: withoutParameters(document.referrer) });

/** In a browser Firebase needs its project config; a native build bundles it. */
const startInBrowser = async (): Promise<boolean> => {
  if (!settings.firebase) return false;
  const load = () => Promise.all([import('firebase/app'), import('firebase/analytics')]);
  const [{ initializeApp }, { getAnalytics, setDefaultEventParameters }] = await loadFile(load);
  getAnalytics(initializeApp(settings.firebase));
  setDefaultEventParameters(pageAddresses());
  return true;
};

/** Reports the user id and screen name to the property's analytics. Calls are fire-and-forget, and errors are ignored. */
@Service()
export class FirebaseAnalyticsService {
  private started?: Promise<boolean>;
  private reported = Promise.resolve();

  /** In a browser, tracking begins at app start, before any screen name is set. */
  start(): void {
    this.started ??= isOnPhone() ? Promise.resolve(true) : startInBrowser();
    this.started.catch(() => undefined);
  }

  /** Null clears the id. */
  setUserId(userId: string | null): void {
    this.report((analytics) => analytics.setUserId({ userId }));
  }

  setScreenName(screenName: string): void {
    const addresses = pageAddresses();
    this.report(async (analytics) => {
      if (!isOnPhone()) (await import('firebase/analytics')).setDefaultEventParameters(addresses);
      await analytics.setCurrentScreen({ screenName });
    });
  }

  /** One after the other: the library's files load with the first ones, in any order. */
  private report(send: (analytics: FirebaseAnalyticsPlugin) => Promise<void>): void {
    this.reported = this.reported
      .then(async () => {
        if (!(await this.started)) return;
        const { FirebaseAnalytics } = await import('@capacitor-firebase/analytics');
        await send(FirebaseAnalytics);
      })
      .catch(() => undefined);
  }
}
