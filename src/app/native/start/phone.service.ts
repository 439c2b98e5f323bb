import { inject, Service } from '@angular/core';
import { Router } from '@angular/router';
import { App } from '@capacitor/app';
import { Device } from '@capacitor/device';
import { StatusBar, Style } from '@capacitor/status-bar';
import { NavController } from '@ionic/angular/nav-controller';
import { Platform } from '@ionic/angular/platform';
import { FirebaseCloudMessagingService } from '../../services/utils/push/firebase-cloud-messaging.service';
import { currentPage } from '../../services/utils/routing/current-page';
import { ScreenService } from '../../services/utils/routing/screen.service';
import { Stopovers } from '../../services/utils/routing/stopovers.service';
import { GlobalService } from '../../services/utils/session/global.service';
import { LiveUpdateService } from './live-update.service';
import { OpenedLinksService } from './opened-links.service';
import { VersionCheckService } from './version-check.service';

/** Just above Ionic's own handler, and below those of the menu, the overlays and home. */
const BACK_PRIORITY = 1;

const report = (error: unknown): void => console.error('Error,', error);

/** Native-only tasks, run at start-up and on each resume. */
@Service()
export class PhoneService {
  private readonly global = inject(GlobalService);
  private readonly links = inject(OpenedLinksService);
  private readonly liveUpdates = inject(LiveUpdateService);
  private readonly nav = inject(NavController);
  private readonly platform = inject(Platform);
  private readonly push = inject(FirebaseCloudMessagingService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly stopovers = inject(Stopovers);
  private readonly versions = inject(VersionCheckService);

  /** The steps run in parallel, and a failed one doesn't stop the others. */
  start(): void {
    const steps = [
      () => App.addListener('appUrlOpen', ({ url }) => this.links.open(url)),
      () => this.platform.backButton.subscribeWithPriority(BACK_PRIORITY, () => this.goBack()),
      () => this.versions.initVerionCheck(),
      () => this.push.initPush(),
      // Dark text, since the app is light even where the phone is in dark mode.
      () => StatusBar.setStyle({ style: Style.Light }),
      () => this.setDeviceInfo(),
      () => this.liveUpdates.confirmStart().then(() => this.liveUpdates.initializeCodePush()),
      () => App.addListener('resume', () => this.resumed()),
    ];
    for (const step of steps) Promise.resolve().then(step).catch(report);
  }

  /** A screen with none below it gives way to the first screen; on that one, the button leaves the app. */
  private async goBack(): Promise<void> {
    const back = this.stopovers.back();
    if (back) return back();
    if (await this.nav.pop()) return;
    const page = currentPage(this.router);
    await this.screens.openRoot('/');
    if (currentPage(this.router) === page) await App.minimizeApp();
  }

  private resumed(): void {
    this.liveUpdates.initializeCodePush().catch(report);
    this.versions.initVerionCheck();
  }

  private async setDeviceInfo(): Promise<void> {
    const [{ model, osVersion: version, platform, name = '' }, { identifier: uuid }] = await Promise.all([
      Device.getInfo(),
      Device.getId(),
    ]);
    this.global.set('device', { model, uuid, version, platform, name });
  }
}
