/*
 * Shows the booking that `ConnectBookingService` holds and lets the guest activate or unlink it.
 * Both actions begin a submission, send their request through `submit` and go on to
 * `refreshLogin`, which updates the user's data, returns home and stores the changed booking. The
 * same submission accompanies the whole chain, including its messages. As the guest may leave at
 * any time, the current page is compared before each navigation.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import type { Observable } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { DetailsListComponent } from '../../../components/content/details-list/details-list.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import type { DetailsField } from '../../../configurations/model';
import { ScreenName } from '../../../models/analytics';
import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { isRefused } from '../../../models/result-envelope';
import { ConnectBookingService } from '../../../services/api/connect-booking.service';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { SenderService, type Submission } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { currentPage } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { stayDates } from '../stays/stay-dates';

const MY_BOOKINGS = '/tabs/home/my-bookings';

/**
 * Each `code` names a property of `details`. 'dates' is the one that `details` computes itself.
 */
const FIELDS: readonly DetailsField[] = [
  { label: 'Booking Reference', code: 'confirmationNo', type: 'normal' },
  { label: 'Dates', code: 'dates', type: 'normal' },
  { label: 'Hotel', code: 'hotelName', type: 'normal' },
];

/** One connected booking, which the guest makes the selected one or releases. */
@Component({
  selector: 'app-reservation-details',
  imports: [DetailsListComponent, EmptyPagePlaceholderComponent, ImageHeaderComponent, IonButton, IonContent, IonFooter, TranslatePipe],
  template: `
    <ion-content>
      <app-image-header [image]="image" [showBackButton]="from() === 'bookingsList' || !booking()">
        <h1>Connect Booking</h1>
      </app-image-header>
      @if (details(); as details) {
        <div class="ion-padding">
          <p>We have found your booking.</p>
          <app-details-list [config]="fields" [data]="details" />
        </div>
      } @else {
        <app-empty-page-placeholder ofGuest [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
      }
    </ion-content>
    @if (booking(); as booking) {
      <ion-footer class="ion-padding">
        @if (booking.activeBooking) {
          <ion-button expand="block" (click)="unlink(booking)">UNLINK ACTIVE BOOKING</ion-button>
        } @else {
          <ion-button expand="block" (click)="activate(booking)">ACTIVATE BOOKING</ion-button>
        }
      </ion-footer>
    }
  `,
  styleUrl: './register-booking.css',
})
export class ReservationDetailsPage {
  /**
   * With 'bookingsList' the header offers a way back. Otherwise it does so only if no booking is
   * held, when the page has no button in its footer either.
   */
  readonly from = input<string>();

  private readonly connection = inject(ConnectBookingService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly image = environment.hotelEnvironment.config.profile?.reservationDetailsImage;
  protected readonly fields = FIELDS;
  /**
   * Follows the service, so storing a changed booking there also swaps the button in the footer.
   */
  protected readonly booking = toSignal(this.connection.reservationDetails, { requireSync: true });
  /**
   * Works on a copy, so the held booking doesn't gain the `dates` text. Without a booking the
   * value stays falsy and the template shows the placeholder.
   */
  protected readonly details = computed(() => {
    const booking = this.booking();
    return booking && { ...booking, dates: stayDates(booking) };
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.reservationDetails);
  }

  /**
   * Stays on this page until the user's data has been updated, which is why `refreshLogin` gets
   * the page of the submission as the one to leave.
   */
  protected activate(booking: MyBookingRecord): void {
    // Begun before the request, since the submission's `page` later tells whether the guest is
    // still where the button was tapped.
    const submission = this.sender.begin();
    this.submit(this.connection.setActiveReservation({ reservationId: booking.pmsReservationId }), submission).subscribe(() =>
      this.refreshLogin({ ...booking, activeBooking: true }, submission, submission.page),
    );
  }

  protected unlink(booking: MyBookingRecord): void {
    const submission = this.sender.begin();
    this.submit(this.connection.unlinkActiveReservation({ hotelId: '1' }), submission).subscribe(() => {
      // Leaves this page at once, but only if the guest hasn't already done so. Otherwise `opened`
      // is undefined and `refreshLogin` uses its default, a promise that is already fulfilled.
      const opened = currentPage(this.router) === submission.page ? this.screens.open(MY_BOOKINGS) : undefined;
      // The page to leave for home is now the list of bookings, not this one. A guest who has gone
      // elsewhere in the meantime is not moved.
      this.refreshLogin({ ...booking, activeBooking: false }, submission, MY_BOOKINGS, opened);
    });
  }

  /**
   * Gives both actions the same test for a refused reply, so their subscribers deal only with the
   * accepted ones.
   */
  private submit(request: Observable<unknown>, submission: Submission): Observable<unknown> {
    return this.sender.submit(request, { submission, refusal: { when: isRefused } });
  }

  /** Outlives the page. It ends on the home screen, unless the guest has moved on from `page`. */
  private refreshLogin(changed: MyBookingRecord, submission: Submission, page: string, opened = Promise.resolve()): void {
    const { activeBooking } = changed;
    // Confirms the change itself, which has been accepted by now. It is therefore also used when
    // only the later update of the user's data falls short.
    const tell = () => this.sender.tell(submission, '', this.text(activeBooking ? 'general.received' : 'registerBooking.unlinked'));
    // The reply has ended the session, and no screen shows the change.
    if (!this.users.isLoggedIn()) return tell();
    // A stay that the app hasn't taken over needs another tap; one that is unlinked doesn't.
    const options = activeBooking ? { refusal: { when: (isUpdated: boolean) => !isUpdated } } : ({ refusal: false, failed: tell } as const);
    this.sender.submit(this.users.onUpdateUserInfo(), { submission, ...options }).subscribe((isUpdated) => {
      // Matters for unlinking, where a falsy result is no refusal and so arrives here: the guest
      // still gets the confirmation, but isn't taken home.
      if (!isUpdated) return tell();
      this.users.getProfileAndCurrentGuest();
      // Waits until the list of bookings has opened. Compared earlier, the current page could
      // still be this one, and the guest would not be taken home.
      void opened.then(async () => {
        // Awaited so that the booking is stored after the return. Stored before, it would swap the
        // button under the guest's eyes, from activating to unlinking.
        if (currentPage(this.router) === page) await this.screens.back('/tabs/home');
        // The browser's history may lead back to this page.
        if (this.connection.getReservationDetails()?.pmsReservationId === changed.pmsReservationId) {
          this.connection.setReservationDetails(changed);
        }
      });
    });
  }
}
