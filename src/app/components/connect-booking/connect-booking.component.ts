import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { MyBookingsService } from '../../services/api/my-bookings.service';
import { UserService } from '../../services/api/user.service';
import { BrowserService } from '../../services/utils/browser.service';
import { ScreenService } from '../../services/utils/screen.service';

const { global } = environment.hotelEnvironment.config;

/** Invites a guest without a booking in the app to connect one. */
@Component({
  selector: 'app-connect-booking',
  imports: [IonButton],
  template: `
    @if (profile(); as guest) {
      <p>Welcome {{ guest.name }}.</p>
    }
    <p>You don't have a booking connected. Register and connect your booking to the app now:</p>
    <ion-button expand="block" (click)="onConnectBooking()">CONNECT BOOKING</ion-button>
    <hr />
    <p>Or if you haven't made a booking yet, have a browse on this app, or see the full details of our offering on our website.</p>
    <ion-button expand="block" color="secondary" (click)="onVisitWebsite()">VISIT OUR WEBSITE</ion-button>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--app-page);
    }

    hr {
      margin: 24px 0;
      background: var(--app-line);
    }
  `,
})
export class ConnectBookingComponent {
  private readonly bookings = inject(MyBookingsService);
  private readonly browser = inject(BrowserService);
  private readonly screens = inject(ScreenService);
  private readonly users = inject(UserService);

  protected readonly profile = toSignal(this.users.profileInfo, { requireSync: true });

  protected onConnectBooking(): void {
    if (!this.profile()) return void this.screens.open(global.redirectAfterLogout ?? '/sign-in');
    this.bookings.getAllReservations({ customerId: this.users.getUserInfo()?.customerId, ignorePast: true }).subscribe({
      next: ({ data }) => void this.screens.open(data?.length ? '/tabs/home/my-bookings' : '/register-booking-main'),
      error: () => undefined,
    });
  }

  protected onVisitWebsite(): void {
    void this.browser.open(new URL(settings.webSite, document.baseURI).href);
  }
}
