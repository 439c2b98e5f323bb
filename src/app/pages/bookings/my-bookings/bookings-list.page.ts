import { Component, computed, inject } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { loadable } from '../../../components/page/load-state/loadable';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { ConnectBookingService } from '../../../services/api/connect-booking.service';
import { MyBookingsService } from '../../../services/api/my-bookings.service';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { StayTileComponent } from '../stays/stay-tile.component';

/** The room bookings that are connected to the guest's account. */
@Component({
  selector: 'app-bookings-list',
  imports: [
    FailureNoteComponent,
    ImageHeaderComponent,
    IonButton,
    IonContent,
    IonFooter,
    LoadStateComponent,
    SkeletonComponent,
    StayTileComponent,
    TranslatePipe,
  ],
  template: `
    <ion-content>
      <app-image-header [image]="image" [showBackButton]="true"><h1>My Stays</h1></app-image-header>
      <app-load-state
        ofGuest
        [resource]="state"
        [emptyText]="'MyBookings.noStaysTitle' | translate"
        [emptyHint]="'MyBookings.noStaysSubtitle' | translate"
      >
        @if (reload.error() && !reload.isLoading()) {
          <app-failure-note text="MyBookings.incomplete" (retry)="reload.reload()" />
        }
        @for (section of sections(); track section.title) {
          <section>
            <h2>{{ section.title }}</h2>
            @for (booking of section.list(); track $index) {
              <app-stay-tile [booking]="booking" (tapped)="showDetails(booking)" />
            }
          </section>
        }
        <app-skeleton slot="loading" class="ion-padding" shape="row" [count]="2" />
      </app-load-state>
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" (click)="onConnectBooking()">CONNECT A NEW BOOKING</ion-button>
    </ion-footer>
  `,
  styles: `
    :host {
      --placeholder-height: 0;
    }

    section {
      padding-inline: var(--app-side);
    }

    h2 {
      margin: 24px 0 var(--app-gap);
      color: var(--app-muted);
      font: 600 var(--app-tiny) var(--ion-font-family);
      letter-spacing: 0.06em;
    }
  `,
})
export class BookingsListPage {
  private readonly bookings = inject(MyBookingsService);
  private readonly connection = inject(ConnectBookingService);
  private readonly screens = inject(ScreenService);
  private readonly guest = toSignal(inject(UserService).userInfo, { requireSync: true });

  private readonly groups = [
    { title: 'SELECTED BOOKING', list: toSignal(this.bookings.activeBooking) },
    { title: 'CURRENT BOOKINGS', list: toSignal(this.bookings.currentBookings) },
    { title: 'UPCOMING BOOKINGS', list: toSignal(this.bookings.upcomingBookings) },
    { title: 'PAST BOOKINGS', list: toSignal(this.bookings.pastBookings) },
  ];

  protected readonly image = environment.hotelEnvironment.config.profile?.myDetailsImage;
  protected readonly sections = computed(() => this.groups.filter(({ list }) => list()?.length));
  protected readonly reload = rxResource({ params: this.guest, stream: () => this.bookings.fetchReservations() });
  /** The lists of an earlier visit show until the reload has answered. */
  protected readonly state = loadable({
    value: () => (this.sections().length || this.reload.hasValue() ? this.sections() : null),
    isLoading: this.reload.isLoading,
    error: this.reload.error,
    reload: () => this.reload.reload(),
  });

  constructor() {
    onReturn(() => this.reload.reload());
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.bookingsList);
  }

  protected showDetails(booking: MyBookingRecord): void {
    this.connection.setReservationDetails(booking);
    void this.screens.open('/tabs/home/register-booking-main/reservation-details', {}, { queryParams: { from: 'bookingsList' } });
  }

  protected onConnectBooking(): void {
    void this.screens.open('/register-booking-main');
  }
}
