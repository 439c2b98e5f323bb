import { Service } from '@angular/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { settings } from '../../../../environments/settings';
import { isOnPhone } from '../../../native/on-phone';

/** A browser has to be told the cloud project; a phone's build carries it. */
const startInBrowser = async (): Promise<boolean> => {
  if (!settings.firebase) return false;
  const [{ initializeApp }, { getAnalytics }] = await Promise.all([import('firebase/app'), import('firebase/analytics')]);
  getAnalytics(initializeApp(settings.firebase));
  return true;
};

/** Tells the property's analytics who uses the app and on which screen. Nobody waits for it, and a failure harms nobody. */
@Service()
export class FirebaseAnalyticsService {
  private started?: Promise<boolean>;

  /** A browser begins to count with the app's start, before any screen has a name. */
  start(): void {
    this.started ??= isOnPhone() ? Promise.resolve(true) : startInBrowser();
    this.started.catch(() => undefined);
  }

  setUserId(userId: string): void {
    this.report((analytics) => analytics.setUserId({ userId }));
  }

  setScreenName(screenName: string): void {
    this.report((analytics) => analytics.setCurrentScreen({ screenName }));
  }

  private report(send: (analytics: FirebaseAnalyticsPlugin) => Promise<void>): void {
    const reported = async () => {
      if (!(await this.started)) return;
      const { FirebaseAnalytics } = await import('@capacitor-firebase/analytics');
      await send(FirebaseAnalytics);
    };
    reported().catch(() => undefined);
  }
}
