import { Service } from '@angular/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { settings } from '../../../../environments/settings';
import { isOnPhone } from '../../../native/on-phone';
import { loadFile } from './lazy-file';

/** In a browser Firebase needs its project config; a native build bundles it. */
const startInBrowser = async (): Promise<boolean> => {
  if (!settings.firebase) return false;
  const [{ initializeApp }, { getAnalytics }] = await loadFile(() => Promise.all([import('firebase/app'), import('firebase/analytics')]));
  getAnalytics(initializeApp(settings.firebase));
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
    this.report((analytics) => analytics.setCurrentScreen({ screenName }));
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
