import { inject } from '@angular/core';
import { catchError, type Observable, of, switchMap } from 'rxjs';
import type { ConnectBookingReply, ConnectBookingRequest } from '../../../models/connect-booking.request';
import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { isSearchRefused, messageIn, outcomeOf } from '../../../models/result-envelope';
import { ConnectBookingService } from '../../../services/api/connect-booking.service';
import { MyBookingsService } from '../../../services/api/my-bookings.service';
import { UserService } from '../../../services/api/user.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop, pageOf } from '../../../services/utils/routing/current-page';
import { PageHistory } from '../../../services/utils/routing/page-history.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import type { Entries } from '../../../services/utils/view/entries';

/** The first step's route, which lies at the top level and in the tabs, and begins those of the other pages. */
const FIRST_STEP = '/register-booking-main';

const isList = (value: unknown): value is readonly MyBookingRecord[] => Array.isArray(value);

/** Whether the back end hasn't even looked for the booking, and says why. A reply that reports no find has a `messageDescription`. */
const isRefusal = (reply: unknown): boolean => {
  const saysWhy = !!messageIn(reply) || outcomeOf(reply)?.isLoggedIn === '0';
  return isSearchRefused(reply) && saysWhy && !(reply as ConnectBookingReply).messageDescription;
};

/**
 * Returns the function with which both steps look for a booking. After a find it reloads the guest's bookings, and opens the only one
 * or the list of all. Call it in an injection context.
 */
export const injectConnect = (entries: Entries): ((request: ConnectBookingRequest, onNotFound: () => void) => void) => {
  const bookings = inject(MyBookingsService);
  const connection = inject(ConnectBookingService);
  const history = inject(PageHistory);
  const isOnTop = injectOnTop();
  const screens = inject(ScreenService);
  const sender = inject(SenderService);
  const text = injectTexts();
  const users = inject(UserService);

  return (request, onNotFound) => {
    // Emits the guest's bookings, null if these don't come, or else the reply that reports no find.
    const found = connection
      .connectBooking(request)
      .pipe(
        switchMap((reply): Observable<unknown> =>
          reply?.messageDescription === 'SUCCESS_BOOKING_FOUND'
            ? bookings.fetchReservations().pipe(catchError(() => of(null)))
            : of({ ...reply }),
        ),
      );
    const refusal = {
      when: (list: unknown) => (isList(list) ? !list.length && users.isLoggedIn() : isRefusal(list)),
      message: (list: unknown) => (isList(list) ? text('registerBooking.nothingListed') : undefined),
    };
    const submission = sender.begin();
    sender.submit(found, { submission, refusal }).subscribe((list) => {
      if (list !== null && !isList(list))
        return isOnTop() ? onNotFound() : sender.tellFailure(submission, text('registerBooking.errorMessagePopupTitle'));
      entries.forget(FIRST_STEP);
      // The guest has left the form, or no list shows the booking: it hasn't come, or the reply has ended the session.
      if (!isOnTop() || !list?.length) return sender.tell(submission, '', text('general.received'));
      // The second step mostly lies above the first.
      const steps = pageOf(history.lastStep().from ?? '').endsWith(FIRST_STEP) ? 2 : 1;
      if (list.length > 1) return void screens.openInstead(steps, '/register-booking-main/confirmation');
      connection.setReservationDetails(list[0] ?? null);
      void screens.openInstead(steps, '/register-booking-main/reservation-details');
    });
  };
};
