import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize, map, type Observable, of, switchMap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { DetailsListComponent } from '../../../components/content/details-list/details-list.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import type { NumberOrText } from '../../../models/number-or-text';
import { parseJson, recordsOf, textOf } from '../../../models/records';
import type { ReservationEvent } from '../../../models/reservation-event';
import type { CancelBookingReply } from '../../../models/restaurants/didoraz-reservation';
import { isRefused } from '../../../models/result-envelope';
import { DinnerReservationsService } from '../../../services/api/dinner-reservations.service';
import { UserService } from '../../../services/api/user.service';
import { BookingChangesService } from '../../../services/data/booking-changes.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { injectNavigationState } from '../../../services/utils/routing/navigation-state';
import { RESERVATION_CANCELLED } from '../providers/restaurants';

/** What follows an accepted cancel: going back, the same under an alert, or an alert that leads home. */
type Outcome = 'back' | 'confirmAndBack' | 'confirm';

interface Cancellation<T = unknown> {
  readonly request: Observable<T>;
  /** Undefined for a refusal. */
  outcomeOf(reply: T): Outcome | undefined;
}

const CONSOLIDATED = ['ihost', 'golfClubManager'];

/** One reservation of the itinerary, which the guest may cancel where its provider allows. */
@Component({
  selector: 'app-my-reservation-detail',
  imports: [DetailsListComponent, EmptyPagePlaceholderComponent, ImageHeaderComponent, IonButton, IonContent, IonFooter, TranslatePipe],
  template: `
    @let event = reservation();
    @let image = event?.entityImage1 || event?.entityCategoryImage;
    <ion-content>
      <app-image-header [image]="image" [hideLogo]="!image" [showBackButton]="true">
        <h1>{{ 'reservations.reservationDetailsPageTitle' | translate }}</h1>
        <p>{{ event?.title }}</p>
      </app-image-header>
      @if (event) {
        <app-details-list class="ion-padding" [config]="fields" [data]="event" />
      } @else {
        <app-empty-page-placeholder ofGuest [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
      }
    </ion-content>
    @if (isCancelled()) {
      <ion-footer class="ion-padding">
        <p>
          {{ 'MyBookings.Status' | translate }}{{ 'general.colon' | translate }} <b>{{ 'MyBookings.Cancelled' | translate }}</b>
        </p>
      </ion-footer>
    } @else if (cancellation(); as cancel) {
      <ion-footer class="ion-padding">
        <ion-button expand="block" (click)="onMapCancel(cancel)">{{ 'reservations.cancelReservationButton' | translate }}</ion-button>
      </ion-footer>
    }
  `,
  styles: `
    app-details-list {
      display: block;
    }
  `,
})
export class MyReservationDetailPage {
  private readonly changes = inject(BookingChangesService);
  private readonly lifetime = inject(DestroyRef);
  private readonly isOnTop = injectOnTop();
  private readonly nav = inject(NavController);
  private readonly outlet = inject(IonRouterOutlet);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly tables = inject(DinnerReservationsService);
  private readonly users = inject(UserService);

  private readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  private readonly profile = toSignal(this.users.profileInfo, { requireSync: true });
  private readonly data = parseJson<ReservationEvent>(injectNavigationState().data);

  protected readonly fields = environment.hotelEnvironment.config.reservations?.detailsListConfig ?? [];
  /** The browser's history keeps the record beyond a logout. */
  protected readonly reservation = computed(() => this.guest() && this.data);
  protected readonly isCancelled = signal(false);

  /** The request that cancels the reservation, if a provider can. */
  protected readonly cancellation = computed((): Cancellation | undefined => {
    const { entityId, entityType, integrationType, leistacc } = this.reservation() ?? {};
    const kind = textOf(entityType).toLowerCase();
    const email = this.profile()?.email;
    if (entityId === undefined || !textOf(entityId)) return undefined;
    if (CONSOLIDATED.includes(textOf(integrationType))) return this.consolidationCancel(entityId, integrationType);
    if (kind === 'restaurant') return this.didorazCancel(entityId);
    return kind === 'facility' && email ? this.vidaZeduroCancel(email, entityId, leistacc) : undefined;
  });

  /** Not tied to the page: a cancel that the guest has tapped goes through. */
  protected onMapCancel(cancel: Cancellation): void {
    // Emits the outcome, or else the reply that refuses. Without an answer it may have been cancelled, too.
    const request = cancel.request.pipe(
      map((reply) => cancel.outcomeOf(reply) ?? reply),
      finalize(() => this.changes.notify()),
    );
    const submission = this.sender.begin();
    this.sender.submit(request, { submission, refusal: { when: (answer) => typeof answer !== 'string' } }).subscribe((outcome) => {
      this.isCancelled.set(true);
      const { header, message } = RESERVATION_CANCELLED;
      // Nothing to lead back from: the guest has moved on, or the end of the session has emptied the page.
      if (!this.guest() || this.lifetime.destroyed || !this.isOnTop()) return this.sender.tell(submission, header, message);
      // A reload or the browser's history would show the reservation as standing again.
      history.replaceState({ ...(history.state as object), data: null }, '');
      if (outcome !== 'back') this.sender.tell(submission, header, message, outcome === 'confirm' ? '/tabs/home' : undefined);
      if (outcome === 'confirm') return;
      if (this.outlet.canGoBack()) void this.nav.pop();
      else void this.screens.back('/tabs/home');
    });
  }

  private consolidationCancel(bookingId: NumberOrText, integrationType?: string): Cancellation<CancelBookingReply | null> {
    return {
      request: this.tables.onCancelConsolidationReservation({ bookingId, integrationType }),
      outcomeOf: (reply) => {
        if (reply?.success === true) return 'back';
        return reply?.messageId === 'SUCCESS_CANCEL_BOOKING' ? 'confirmAndBack' : undefined;
      },
    };
  }

  /** The table system takes only its own record back, so that is fetched first. */
  private didorazCancel(entityId: NumberOrText): Cancellation {
    const request = this.tables.getNewDidorazReservations(this.guest()?.customerId ?? '').pipe(
      map((reservations) => recordsOf(reservations).find(({ id }) => id === entityId)),
      switchMap((record) => (record ? this.tables.removeDidorazReservation({ ...record, status: -1 }) : of({ success: false }))),
    );
    return { request, outcomeOf: (reply) => (isRefused(reply) ? undefined : 'confirm') };
  }

  private vidaZeduroCancel(email: string, bookingId: NumberOrText, orderId?: NumberOrText): Cancellation<{ status?: string } | null> {
    return {
      request: this.users.cancelVidazeduroReservations({ test: false, email, bookingId, orderId, voucher: this.guest()?.reservationId }),
      outcomeOf: (reply) => (reply?.status === 'OK' ? 'confirm' : undefined),
    };
  }
}
