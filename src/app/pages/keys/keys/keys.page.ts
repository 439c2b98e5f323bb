/*
 * Drives the mobile key screen from one stream of refreshes. The first run waits for the push
 * token and asks the back end about the phone; once that has answered, further refreshes go
 * straight to the plugin's keys. `KeyRegistration` is provided here, so its state lives as long as
 * the page, and its `valid` signal decides both which way a refresh goes and whether a key is
 * shown.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { refreshOutline } from 'ionicons/icons';
import { BehaviorSubject, catchError, EMPTY, filter, Observable, repeat, switchMap, take, takeWhile, tap, timer } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { AssaAbloy, hasAssaAbloy, isNfcOn, type MobileKey } from '../../../native/locks';
import { BrowserService } from '../../../services/utils/device/browser.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService, failureText } from '../../../services/utils/dialogs/alert.service';
import { AAbloyService, isSuccess } from './a-abloy.service';
import { KeyRegistration } from './key-registration';

const POLL_INTERVAL = 1000;
/**
 * Counts the first attempt too, so the plugin is asked at most three times per refresh, with a
 * pause before each.
 */
const POLL_TRIES = 3;

/** The phone as a room key: registers it, and shows the key that the lock vendor's plugin holds. */
@Component({
  selector: 'app-keys',
  imports: [IonButton, IonContent, IonIcon, PageHeaderComponent, TranslatePipe],
  providers: [KeyRegistration],
  templateUrl: './keys.page.html',
  styleUrl: './keys.page.css',
})
export class KeysPage {
  private readonly alerts = inject(AlertService);
  private readonly api = inject(AAbloyService);
  protected readonly browser = inject(BrowserService);
  protected readonly registration = inject(KeyRegistration);

  protected readonly imgSrc = `${environment.assetsSrc}${environment.hotelEnvironment.hotelName}/`;
  protected readonly video = settings.keyHelpVideo;
  protected readonly refreshIcon = refreshOutline;

  /**
   * A `BehaviorSubject` emits on subscription, which starts the first check without a call of
   * `refresh`.
   */
  private readonly refreshes = new BehaviorSubject<void>(undefined);
  private readonly keys = signal<readonly MobileKey[]>([]);
  /**
   * Only the plugin's first key is shown, and none until the back end has confirmed the phone.
   */
  protected readonly key = computed(() => (this.registration.valid() ? this.keys()[0] : undefined));
  /** What this phone lacks for mobile keys. */
  protected readonly missing = signal(hasAssaAbloy() ? '' : 'keys.noPlugin');
  protected readonly failure = signal('');
  protected readonly registering = signal(false);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Keys);
    // `switchMap` drops a run still under way when a new refresh comes. Both inner streams catch
    // their own errors, as an uncaught one would end this subscription and leave later refreshes
    // without effect.
    this.refreshes
      .pipe(
        filter(hasAssaAbloy),
        switchMap(() => (this.registration.valid() === undefined ? this.checkDevice() : this.pollKeys())),
        takeUntilDestroyed(),
      )
      .subscribe();
  }

  protected refresh(): void {
    this.refreshes.next();
  }

  protected async register(): Promise<void> {
    // A second tap during a registration is ignored.
    if (this.registering()) return;
    this.registering.set(true);
    // The registration has set `valid` by now, so this refresh goes on to poll the keys.
    if (await this.registration.register()) this.refresh();
    this.registering.set(false);
  }

  /** Waits for the push token, asks whether the phone is registered, and goes on to its keys. */
  private checkDevice(): Observable<unknown> {
    this.failure.set('');
    // Looks for the token at once and then every second, without a limit; `take(1)` stops the
    // timer as soon as there is one.
    return timer(0, POLL_INTERVAL).pipe(
      tap(() => this.missing.set(this.api.token ? '' : 'keys.noNotifications')),
      filter(() => !this.missing()),
      take(1),
      switchMap(() => this.api.isValid()),
      switchMap((reply) => {
        // Must come before `pollKeys`, which reads it. A refusal is stored as false, not
        // undefined, so later refreshes don't ask again.
        this.registration.valid.set(isSuccess(reply));
        // Not awaited, so that the keys don't wait for the NFC check.
        void this.checkNFC();
        return this.pollKeys();
      }),
      catchError((failure: unknown) => {
        // `valid` is still undefined if the request failed, so the next refresh repeats the whole
        // check.
        this.failure.set(failureText(failure));
        return EMPTY;
      }),
    );
  }

  private pollKeys(): Observable<unknown> {
    // Nothing to fetch for an unregistered phone, for keys left by another guest, or once a key is
    // shown.
    if (!this.registration.valid() || this.registration.isOfOtherGuest() || this.key()) return EMPTY;
    // The pause comes before each call. `repeat` starts over only after a completed attempt,
    // `takeWhile` ends the tries once a key is there, and an error ends them early.
    return timer(POLL_INTERVAL).pipe(
      switchMap(() => AssaAbloy.getKeys()),
      tap((reply) => this.keys.set(reply?.result ?? [])),
      repeat(POLL_TRIES),
      takeWhile(() => !this.key()),
      catchError(() => EMPTY),
    );
  }

  private async checkNFC(): Promise<void> {
    if (await isNfcOn()) this.alerts.presentAlertMessageDisableNfc();
  }
}
