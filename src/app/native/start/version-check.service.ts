import { inject, Service } from '@angular/core';
import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { AppUpdate, type AppUpdateInfo } from '@capawesome/capacitor-app-update';
import type { AlertOptions } from '@ionic/core';
import { EMPTY, forkJoin, map, Observable, Subscription, switchMap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { VersionService } from '../../services/api/version.service';
import { AlertService } from '../../services/utils/dialogs/alert.service';
import { compareVersions, type VersionStep, versionStep } from './versions';

const { config, hotelName } = environment.hotelEnvironment;

const openStore = (): void => {
  AppUpdate.openAppStore({ appId: settings.appStoreId }).catch((error: unknown) => console.error(error));
};

const UPDATE = 'Please Update to our latest app version to fully enjoy our services.';

const ALERTS: Readonly<Record<Exclude<VersionStep, 'report'>, AlertOptions>> = {
  optionalUpdate: {
    header: 'New Update Available',
    message: UPDATE,
    buttons: [
      { text: 'Update Later', role: 'cancel' },
      { text: 'Update Now', handler: openStore },
    ],
  },
  forceUpdate: { header: 'Update Required', message: UPDATE, backdropDismiss: false, buttons: [{ text: 'UPDATE', handler: openStore }] },
  maintenance: {
    header: 'Maintenance Mode',
    message: 'Our App is currently undergoing scheduled maintenance. Thank you for your understanding.',
    backdropDismiss: false,
  },
};

/** Apple's store reports version names, Google's only version codes. */
const storeHasNewer = (store: AppUpdateInfo): boolean => {
  const [installed, available] =
    Capacitor.getPlatform() === 'ios'
      ? [store.currentVersionName, store.availableVersionName]
      : [store.currentVersionCode, store.availableVersionCode];
  return !!available && compareVersions(installed, '<', available);
};

/** Checks whether the installed version is still supported, and alerts the guest if it isn't. */
@Service()
export class VersionCheckService {
  private readonly alerts = inject(AlertService);
  private readonly versions = inject(VersionService);
  private check?: Subscription;

  /** Cancels any earlier check and closes its alert. */
  initVerionCheck(): void {
    if (!config.global.versionCheck) return;
    this.check?.unsubscribe();
    this.check = forkJoin([App.getInfo(), AppUpdate.getAppUpdateInfo()])
      .pipe(switchMap(([{ version }, store]) => this.onManageVersion(version, Capacitor.getPlatform(), store)))
      .subscribe({ error: (error: unknown) => console.error(error) });
  }

  private onManageVersion(installed: string, platform: string, store: AppUpdateInfo): Observable<unknown> {
    return this.versions.getLatestVersion(platform).pipe(
      map((reply) => versionStep(reply, installed, storeHasNewer(store))),
      switchMap((step) => {
        if (!step) return EMPTY;
        if (step !== 'report') return this.present(ALERTS[step]);
        return this.versions.updateLatestVersion({ appName: hotelName, platform, latestVersion: installed });
      }),
    );
  }

  /** The alert stays open until the check is unsubscribed or the guest closes it. */
  private present(options: AlertOptions): Observable<never> {
    return new Observable(() => {
      const alert = this.alerts.open(options, { appWide: true });
      return () => void alert.then((open) => open.dismiss());
    });
  }
}
