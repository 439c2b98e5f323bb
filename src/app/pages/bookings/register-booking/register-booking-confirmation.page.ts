/*
 * Takes the account's bookings from the service that holds them and lets the guest go on to one of
 * them or home. The chosen booking doesn't travel in the route: it is put into
 * `ConnectBookingService`, where the details page finds it. `reload` covers the case that the page
 * opens before any list has been fetched.
 */
import { Component, inject } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { ConnectBookingService } from '../../../services/api/connect-booking.service';
import { MyBookingsService } from '../../../services/api/my-bookings.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { StayTileComponent } from '../stays/stay-tile.component';

const { global, registerBooking } = environment.hotelEnvironment.config;

/** Confirms a connected booking and lists all of the account. Unless the set chooses the stay elsewhere, the guest picks one here. */
@Component({
  selector: 'app-register-booking-confirmation',
  imports: [FailureNoteComponent, ImageHeaderComponent, IonButton, IonContent, IonFooter, StayTileComponent],
  templateUrl: './register-booking-confirmation.page.html',
  styleUrl: './register-booking.css',
})
export class RegisterBookingConfirmationPage {
  private readonly bookings = inject(MyBookingsService);
  private readonly connection = inject(ConnectBookingService);
  private readonly screens = inject(ScreenService);

  protected readonly image = registerBooking?.confirmationPageImage;
  /**
   * Brings its own leading blank, so it can follow a word directly and leaves no gap when no name
   * is configured.
   */
  protected readonly place = registerBooking?.propertyName ? ` at ${registerBooking.propertyName}` : '';
  protected readonly picksHere = !global.canConnectBooking;
  /**
   * With `requireSync` the source has to emit as soon as it is subscribed to, or `toSignal` throws
   * while the page is being built.
   */
  protected readonly allBookings = toSignal(this.bookings.allBookings, { requireSync: true });
  /** Runs only when nothing is held, as after a reload of the app. */
  protected readonly reload = rxResource({
    // Undefined parameters keep the resource idle. An empty list is truthy, so an account without
    // bookings isn't fetched again.
    params: () => (this.allBookings() ? undefined : true),
    stream: () => this.bookings.fetchReservations(),
  });

  protected showDetails(booking: MyBookingRecord): void {
    // Has to come before the navigation, or the details page would open with the booking held
    // before, or with none.
    this.connection.setReservationDetails(booking);
    void this.screens.open('/register-booking-main/reservation-details');
  }

  protected returnHome(): void {
    void this.screens.back('/tabs/home');
  }
}
