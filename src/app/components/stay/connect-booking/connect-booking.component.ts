/*
 * Greets the guest by name when there is a profile and offers two ways on: handing that profile to
 * the connection service, or opening the website from the settings. The component keeps no state
 * of its own, since the template and the click handler read the same profile signal.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { settings } from '../../../../environments/settings';
import { UserService } from '../../../services/api/user.service';
import { BookingConnectionService } from '../../../services/utils/account/booking-connection.service';
import { BrowserService } from '../../../services/utils/device/browser.service';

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
  private readonly browser = inject(BrowserService);
  private readonly connection = inject(BookingConnectionService);

  /**
   * With `requireSync` the signal throws on creation unless the stream emits on subscription, so
   * `profileInfo` must have a value ready.
   */
  protected readonly profile = toSignal(inject(UserService).profileInfo, { requireSync: true });

  protected onConnectBooking(): void {
    this.connection.start(this.profile());
  }

  protected onVisitWebsite(): void {
    // Resolving against the document's base lets the setting be a relative path; a full address
    // ignores the base.
    void this.browser.open(new URL(settings.webSite, document.baseURI).href);
  }
}
