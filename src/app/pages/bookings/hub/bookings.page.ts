/*
 * Asks all hub providers for the guest's bookings at once and shows a row for those that have
 * something to list. `answers` holds the raw results, `rows` filters them, and `state` turns both,
 * along with the loading of the guest, into what the load-state component shows. One provider's
 * failure doesn't hold up the others: the rows stay, with a note to retry. Tapping a row passes
 * the list already held on to the provider's page.
 */
import { Component, computed, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, forkJoin, map, type Observable, of, tap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { loadable } from '../../../components/page/load-state/loadable';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import { BookingChangesService, reloadOnBookingChange } from '../../../services/data/booking-changes.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import type { GuestKeys, Provider } from '../providers/provider';
import { type Held, HUB_PROVIDERS, ProvidersService } from '../providers/providers.service';

/**
 * Categories the configuration always shows; undefined if it names none.
 */
const forced = environment.hotelEnvironment.config.booking?.myBookingsVisibleCategories;

interface Answer {
  readonly provider: Provider;
  /**
   * Null means that there is no answer, which is different from an empty list.
   */
  readonly list: Held;
  readonly hasFailed?: boolean;
}

/**
 * Stands in until the first answers arrive, so that the rows forced by the configuration show at
 * once.
 */
const UNANSWERED: readonly Answer[] = HUB_PROVIDERS.map((provider) => ({ provider, list: null }));

/**
 * Three ways to a row: the category is forced, the list has entries, or the list is empty but the
 * provider wants a row even then. With `rowWhenEmpty`, an empty list gives a row, while null gives
 * none unless the category is forced.
 */
const hasRow = ({ provider: { category, rowWhenEmpty }, list }: Answer): boolean =>
  !!(category && forced?.[category]) || !!list?.length || (!!list && !!rowWhenEmpty);

/** The hub: a row for each provider that holds something of the guest, or that the set always shows. */
@Component({
  selector: 'app-bookings',
  imports: [FailureNoteComponent, IonContent, IonItem, IonList, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'MyBookings.MyBookings' | translate" />
    <ion-content>
      <app-load-state
        [resource]="state"
        [empty]="isEmpty()"
        [emptyText]="'Notifications.NothingHappenedYet' | translate"
        [emptyHint]="'Notifications.Activity' | translate"
      >
        <ion-list lines="full">
          @for (row of rows(); track row.provider) {
            <ion-item button [detail]="true" (click)="goToList(row)">{{ row.provider.label | translate }}</ion-item>
          }
        </ion-list>
        @if (isIncomplete() && !state.isLoading()) {
          <app-failure-note text="MyBookings.incomplete" (retry)="state.reload()" />
        }
        <app-skeleton slot="loading" class="ion-padding" shape="row" [count]="3" />
      </app-load-state>
    </ion-content>
  `,
})
export class BookingsPage {
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly changes = inject(BookingChangesService);
  private readonly providers = inject(ProvidersService);

  private readonly answers = rxResource({ params: this.providers.guest, stream: ({ params }) => this.getBookings(params) });

  protected readonly rows = computed(() => (this.answers.value() ?? UNANSWERED).filter(hasRow));
  /**
   * Before the first answers this is true, since nothing is known yet; the template hides the note
   * while loading.
   */
  protected readonly isIncomplete = computed(() => this.answers.value()?.some(({ hasFailed }) => hasFailed) ?? true);
  /**
   * With forced categories configured, the page never counts as empty, whatever the providers
   * answer.
   */
  protected readonly isEmpty = computed(() => !forced && !this.rows().length);
  protected readonly state = loadable({
    // Rows are shown as soon as there are some, even during loading. No rows count as a result
    // only when all is answered: with 0 rows and one failure this gives null, with 0 rows and no
    // failure the empty list.
    value: () => (this.rows().length || !(this.isIncomplete() || this.providers.isGuestLoading()) ? this.rows() : null),
    isLoading: () => this.answers.isLoading() || this.providers.isGuestLoading(),
    reload: () => this.providers.retry(this.answers),
  });

  constructor() {
    this.providers.waitForGuest();
    // The guest may have changed a booking on a page opened from here, so a return loads the lists
    // anew.
    onReturn(() => this.answers.reload());
    reloadOnBookingChange(this.answers);
  }

  protected goToList({ provider, list, hasFailed }: Answer): void {
    // While the hub reloads, or after that has failed, what it holds may still be from before a change.
    if (!this.answers.isLoading() && !hasFailed) this.changes.handedOver();
    this.providers.openList(provider, list);
  }

  /** A provider that fails keeps the list that it has given last. */
  private getBookings(guest: GuestKeys): Observable<readonly Answer[]> {
    // A reload keeps the old value of the resource, so the lists given last are still here. A
    // change of guest clears it, so a failure then falls back to null and not to another guest's
    // bookings.
    const last = this.answers.value() ?? UNANSWERED;
    // A provider without `handOver` isn't asked and counts as answered with null. Errors are
    // caught for each provider, because forkJoin would otherwise fail as a whole on the first one.
    const answerOf = (provider: Provider): Observable<Answer> =>
      (provider.handOver ? this.providers.fetch(provider, provider.key && guest[provider.key], 'hub') : of(null)).pipe(
        map((list) => ({ provider, list })),
        catchError(() => of({ provider, list: last.find((answer) => answer.provider === provider)?.list ?? null, hasFailed: true })),
      );
    // Emits once, when the last provider has completed, so the slowest one decides when the
    // answers appear. The screen name is set on each such load, reloads included.
    return forkJoin(HUB_PROVIDERS.map(answerOf)).pipe(tap(() => this.analytics.setScreenName(ScreenName.Bookings)));
  }
}
