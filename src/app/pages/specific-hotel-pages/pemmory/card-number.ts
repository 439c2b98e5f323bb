import { inject } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { UserService } from '../../../services/api/user.service';

/** Emits the number of the guest's cruise card once the stay is known; null without one. Call it in an injection context. */
export const injectCardNumber = (): Observable<string | null> =>
  inject(UserService)
    .whenStay()
    .pipe(map(({ pmsReservationId }) => pmsReservationId ?? null));
