/*
 * Fetches the offers while the page is on top, shows them and shares them with the details page.
 * Each start of the subscription and each retry runs `fetchOffers`, which keeps the loading and
 * failure signals and lets only good answers through. Those go both to the page's own signal and
 * to the service, where the details page looks them up. A tap on a row passes on just the id.
 */
import { Component, DestroyRef, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, finalize, map, type Observable, startWith, Subject, switchMap } from 'rxjs';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { loadable } from '../../../components/page/load-state/loadable';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { NumberOrText } from '../../../models/number-or-text';
import type { GeneralOffer } from '../../../models/offer';
import { recordsOf } from '../../../models/records';
import { OffersService } from '../../../services/api/offers.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { appLanguage } from '../../../services/utils/language/language';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { whileOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';

/** The property's offers, fetched anew each time the page is entered. */
@Component({
  selector: 'app-offers-list',
  imports: [IonContent, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './offers-list.page.html',
  styleUrl: './offers-list.page.css',
})
export class OffersListPage {
  protected readonly caption = injectUrlText('caption');

  private readonly alerts = inject(AlertService);
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly screens = inject(ScreenService);
  private readonly service = inject(OffersService);

  private readonly retries = new Subject<void>();
  private readonly isLoading = signal(false);
  private readonly failure = signal<unknown>(undefined);
  /** The rows of the last answer stay when a later request fails. */
  protected readonly offers = signal<readonly GeneralOffer[] | undefined>(undefined);
  protected readonly list = loadable({
    value: this.offers,
    isLoading: this.isLoading,
    error: this.failure,
    // Has an effect only while the page is on top, since a subject drops what it emits without a
    // subscriber.
    reload: () => this.retries.next(),
  });

  constructor() {
    // `startWith` makes each new subscription fetch at once, without waiting for a retry. A retry
    // during a request replaces that request.
    const answers = this.retries.pipe(
      startWith(null),
      switchMap(() => this.fetchOffers()),
    );
    whileOnTop(answers).subscribe((offers) => {
      // Reached only by successful answers, so a failure overwrites neither the rows nor the
      // service's copy.
      this.offers.set(offers);
      this.service.setGeneralOffers(offers);
    });
    // Tied to the destruction of the page and not to leaving it: the details page opened from here
    // still needs the offers.
    inject(DestroyRef).onDestroy(() => this.service.dispose());
  }

  protected goToOffer(id: NumberOrText): void {
    void this.screens.open('/tabs/home/offer-details', { id });
  }

  private fetchOffers(): Observable<readonly GeneralOffer[]> {
    // When a retry replaces a running request, `switchMap` first ends the old one, whose
    // `finalize` sets false, and then calls this method. The signal therefore ends up true.
    this.isLoading.set(true);
    this.analytics.setScreenName(ScreenName.General_Offers_List);
    // '1' stands in when no hotel is stored.
    return this.service.generalOffers(storedHotel() || '1', appLanguage()).pipe(
      map(({ result }) => {
        // Thrown inside `map`, the error takes the same way through `catchError` as a failed
        // request.
        if (!result) throw new Error('The reply has no result');
        // Without offers, `result` is an empty list.
        return recordsOf(result.offers);
      }),
      catchError((failure: unknown) => {
        this.failure.set(failure);
        this.alerts.presentFailure(failure);
        // Completes only this fetch. If the error went on, it would end the outer stream, and
        // later retries would do nothing.
        return EMPTY;
      }),
      finalize(() => this.isLoading.set(false)),
    );
  }
}
