import { inject, Service } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { isSearchRefused } from '../../../models/result-envelope';
import { MyBookingsService } from '../../api/my-bookings.service';
import { UserService } from '../../api/user.service';
import { SenderService } from '../forms/sender.service';
import { ScreenService } from '../routing/screen.service';

const { redirectAfterLogout = '/sign-in' } = environment.hotelEnvironment.config.global;

/** Connects the guest's bookings to the app. */
@Service()
export class BookingConnectionService {
  private readonly bookings = inject(MyBookingsService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly users = inject(UserService);

  /** Opens the guest's bookings, or the page for connecting the first one. A logged-out guest is sent to log in. */
  start(guest: object | null): void {
    if (!guest) return void this.screens.open(redirectAfterLogout);
    const bookings = this.bookings.getAllReservations({ customerId: this.users.getUserInfo()?.customerId, ignorePast: true });
    this.sender
      .submit(bookings, { refusal: { when: isSearchRefused } })
      .subscribe((reply) => void this.screens.open(reply?.data?.length ? '/tabs/home/my-bookings' : '/register-booking-main'));
  }
}
