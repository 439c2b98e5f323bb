import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, filter } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { recordsOf, textOf } from '../../../models/records';
import type { DidorazReservation } from '../../../models/restaurants/didoraz-reservation';
import { DinnerReservationsService } from '../../../services/api/dinner-reservations.service';
import { UserService } from '../../../services/api/user.service';
import type { StayDates } from '../../../services/utils/account/stay-conditions';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';

const LIMIT = 3;
const CANCELLED = -1;
const MESSAGE = 'You have exceeded the maximum allowed restaurant reservation prior to your check in.';

/** Days count from midnight UTC, here and below. */
export const isBeforeStay = ({ checkin = '', checkout = '' }: StayDates, now = Date.now()): boolean =>
  now < Date.parse(checkin) && now <= Date.parse(checkout);

export const isAtLimit = (reservations: readonly DidorazReservation[], now = Date.now()): boolean =>
  recordsOf(reservations).filter(
    ({ status, reservationDateTime }) => Number(status) !== CANCELLED && Date.parse(textOf(reservationDateTime).slice(0, 10)) > now,
  ).length >= LIMIT;

/**
 * Tells a guest who has not arrived yet and holds three tables that no more can be reserved; OK runs `onLeave` and leads home.
 * Call it in the injection context of the screen that it guards.
 */
export const checkArrivalLimit = (onLeave?: () => unknown): void => {
  const guest = inject(UserService).getUserInfo();
  if (!environment.hotelEnvironment.config.cuisine?.fetchHistoryForReservationsCount || !guest || !isBeforeStay(guest)) return;
  const alerts = inject(AlertService);
  const screens = inject(ScreenService);
  const text = injectTexts();
  const handler = () => {
    if (!onLeave) return void screens.leave('/tabs/home');
    // A dialog closes, but not the page below it.
    onLeave();
    void screens.back('/tabs/home');
  };

  inject(DinnerReservationsService)
    .getNewDidorazReservations(guest.customerId ?? '')
    .pipe(
      filter((reservations) => isAtLimit(reservations)),
      catchError(() => EMPTY),
      takeUntilDestroyed(),
    )
    .subscribe(() => void alerts.open({ message: MESSAGE, backdropDismiss: false, buttons: [{ text: text('OK'), handler }] }));
};
