import { inject, Service } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { type FetchLatestBundleResult, LiveUpdate } from '@capawesome/capacitor-live-update';
import { settings } from '../../../environments/settings';
import { PageHistory } from '../../services/utils/routing/page-history.service';

const { iosCodePushDeployKey: ios, androidCodePushDeployKey: android, codePushPublicKey } = settings;

/** Updates the web bundle over the air, without a store release. */
@Service()
export class LiveUpdateService {
  private readonly history = inject(PageHistory);
  private running = false;

  /** Without this call the plugin would roll back to the bundle of the store release. */
  async confirmStart(): Promise<void> {
    if (this.isEnabled()) await LiveUpdate.ready();
  }

  /** Installs only signed bundles: the plugin verifies the signature against the app's public key on download. */
  async initializeCodePush(): Promise<void> {
    if (!this.isEnabled() || this.running) return;
    this.running = true;
    try {
      await LiveUpdate.setConfig({ appId: Capacitor.getPlatform() === 'ios' ? ios : android });
      await this.onUpdateCheck(await LiveUpdate.fetchLatestBundle());
    } finally {
      this.running = false;
    }
  }

  private isEnabled(): boolean {
    return !!ios && !!android && !!codePushPublicKey;
  }

  private async onUpdateCheck({ bundleId, downloadUrl, artifactType, checksum, signature }: FetchLatestBundleResult): Promise<void> {
    const [current, downloaded, blocked] = await Promise.all([
      LiveUpdate.getCurrentBundle(),
      LiveUpdate.getDownloadedBundles(),
      LiveUpdate.getBlockedBundles(),
    ]);
    if (!bundleId || !downloadUrl || bundleId === current.bundleId) return console.log('The application is up to date.');
    if (blocked.bundleIds.includes(bundleId)) return console.log('The available update was attempted before and failed.');

    console.log('An update is available.');
    if (!downloaded.bundleIds.includes(bundleId)) {
      await LiveUpdate.downloadBundle({ bundleId, url: downloadUrl, artifactType, checksum, signature });
    }
    await LiveUpdate.setNextBundle({ bundleId });
    console.log('Installation succeeded.');
    // Otherwise the new bundle runs from the app's next start.
    if (this.isUntouched()) await LiveUpdate.reload();
  }

  /** Whether a restart loses nothing: the guest has neither tapped nor typed, and no link or message has opened a screen. */
  private isUntouched(): boolean {
    // Missing on iOS before 16.4.
    const { userActivation } = navigator as Partial<Navigator>;
    return userActivation?.hasBeenActive === false && !this.history.lastStep().from;
  }
}
