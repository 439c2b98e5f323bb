import { Service } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { type FetchLatestBundleResult, LiveUpdate } from '@capawesome/capacitor-live-update';
import { settings } from '../../../environments/settings';

const { iosCodePushDeployKey: ios, androidCodePushDeployKey: android, codePushPublicKey } = settings;

/** Updates the web bundle over the air, without a store release. */
@Service()
export class LiveUpdateService {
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
    await LiveUpdate.reload();
  }
}
