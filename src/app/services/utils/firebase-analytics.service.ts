import { Service } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { FirebaseAnalytics } from '@capacitor-firebase/analytics';
import { settings } from '../../../environments/settings';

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
    this.report(() => Promise.resolve());
  }

  setUserId(userId: string): void {
    this.report(() => FirebaseAnalytics.setUserId({ userId }));
  }

  setScreenName(screenName: string): void {
    this.report(() => FirebaseAnalytics.setCurrentScreen({ screenName }));
  }

  private report(send: () => Promise<void>): void {
    this.started ??= Capacitor.isNativePlatform() ? Promise.resolve(true) : startInBrowser();
    this.started.then((started) => (started ? send() : undefined)).catch(() => undefined);
  }
}
