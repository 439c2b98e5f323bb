/*
 * Leads the guest from a tap to an external check-in page. It needs a login, then an arrival
 * within the window, then an address template for the property; what is missing decides whether
 * the guest sees the log-in page, an alert or a message. The template and the surname are fetched
 * side by side and joined by checkInAddress, which encodes the values before they enter the URL.
 */
import { inject, Service } from '@angular/core';
import { catchError, lastValueFrom, map, of } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { UserInfo } from '../../models/login';
import { requireList } from '../../models/records';
import { BrowserService } from '../utils/device/browser.service';
import { holdTab } from '../utils/device/open-window';
import { AlertService } from '../utils/dialogs/alert.service';
import { injectTexts } from '../utils/language/texts';
import { ScreenService } from '../utils/routing/screen.service';
import { storedHotel } from '../utils/session/stored-hotel';
import { MyBookingsService } from './my-bookings.service';
import { UserService } from './user.service';

const { global } = environment.hotelEnvironment.config;

const HOUR = 3600 * 1000;
const OPENS_BEFORE_ARRIVAL = 15 * 24 * HOUR;
const CLOSES_BEFORE_ARRIVAL = 12 * HOUR;

/** Whether a stay that begins on this day ("yyyy-MM-dd") can be checked in now. */
export const checkDate = (checkInDateStr = '', now = Date.now()): boolean => {
  // The day counts from midnight UTC, whatever the phone's time zone. For 2030-06-20 the window
  // runs from 5 June 00:00 to 19 June 12:00 UTC, both included. A missing or unreadable day gives
  // NaN, which fails both comparisons.
  const ahead = Date.parse(checkInDateStr) - now;
  return CLOSES_BEFORE_ARRIVAL <= ahead && ahead <= OPENS_BEFORE_ARRIVAL;
};

/** Fills the guest's booking into the placeholders of a check-in URL. */
export const checkInAddress = (template: string, { reservationId, reservationSurname, surname }: UserInfo): string =>
  template
    .replace('booking_code', () => encodeURIComponent(reservationId ?? ''))
    .replace('last_name', () => encodeURIComponent(reservationSurname || surname || ''));

/** Opens the web check-in of an external service. */
@Service()
export class PassportScanCheckInService {
  private readonly alerts = inject(AlertService);
  private readonly bookings = inject(MyBookingsService);
  private readonly browser = inject(BrowserService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  async onPassportScanCheckIn(): Promise<void> {
    const guest = this.users.getUserInfo();
    if (!guest) {
      await this.screens.open('/log-in');
      return;
    }
    // Tested before anything is requested; a login without an arrival day ends here too.
    if (!checkDate(guest.checkin)) return this.showCheckInWindowAlert();
    try {
      // A failed surname request yields undefined and leaves the check-in going, whereas a failed
      // template request rejects and is presented below.
      const [template, reservationSurname] = await Promise.all([this.template(), this.reservationSurname(guest)]);
      if (template) await this.browser.open(checkInAddress(template, { ...guest, reservationSurname }));
      else this.alerts.presentAlertMessage(this.text('Information'), this.text('NoWebCheckIn'));
    } catch (failure) {
      this.alerts.presentFailure(failure);
    }
  }

  /** A login by e-mail names no surname. Without an answer, the guest types it on the check-in page. */
  private async reservationSurname({ reservationId, reservationSurname, surname }: UserInfo): Promise<string | undefined> {
    // With just the login's surname this returns undefined; checkInAddress then falls back to that
    // surname, which the spread guest still carries.
    if (reservationSurname || surname || !reservationId) return reservationSurname;
    const fetched = this.users.getBookingInfo(reservationId).pipe(map((reply) => reply?.data?.reservationSurname));
    return lastValueFrom(holdTab(fetched.pipe(catchError(() => of(undefined)))));
  }

  private async template(): Promise<string | undefined> {
    const { checkInMapHotelId, checkInMapHotelName } = global;
    // Where a map by property id is configured it decides alone: a property without an entry gets
    // no template, and the map by name isn't consulted.
    if (checkInMapHotelId) return checkInMapHotelId[storedHotel()];
    return checkInMapHotelName?.[(await this.getActiveBookingHotelName()) ?? ''];
  }

  private async getActiveBookingHotelName(): Promise<string | undefined> {
    const customerId = this.users.getUserInfo()?.customerId;
    // Requests the bookings directly, which leaves the lists held by MyBookingsService as they
    // are.
    const reply = await lastValueFrom(holdTab(this.bookings.getAllReservations({ customerId, ignorePast: false })));
    return requireList(reply?.data).find(({ activeBooking }) => activeBooking)?.hotelName;
  }

  private showCheckInWindowAlert(): Promise<void> {
    const { passportScanAlertTitle = '', passportScanAlertButton = 'OK', passportScanRedirect } = global;
    return this.alerts.presentTwoButtonAlert(
      '',
      passportScanAlertTitle,
      passportScanAlertButton,
      'Cancel',
      passportScanRedirect,
      '',
      false,
    );
  }
}
