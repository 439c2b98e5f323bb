/*
 * Waits for a login, finds out the villa number, then posts one request for the chosen month and
 * unwraps the reply. The steps are chained because the request body needs both the login and the
 * villa. A missing login or a reply without data becomes an error, while an unknown villa is sent
 * as null.
 */
import { inject, Service } from '@angular/core';
import { catchError, filter, map, type Observable, of, switchMap, take, timeout } from 'rxjs';
import type { UserInfo } from '../../models/login';
import { isRecord } from '../../models/records';
import type { RentalData, RentalRequest } from '../../models/rental';
import { guestApi } from '../utils/backend/addresses';
import { dateText } from '../utils/format/days';
import { HttpService } from './http.service';
import { UserService } from './user.service';

/** How long a remembered login may take to be renewed, in milliseconds. */
const RENEWAL_TIMEOUT = 15_000;

/** Fetches how the villa of the logged-in owner was used, and what it earned. */
@Service()
export class RentalManagementService {
  private readonly http = inject(HttpService);
  private readonly users = inject(UserService);

  fetchRentalData(month: Date): Observable<RentalData> {
    // For March 2030 the request carries 2030-03 for occupancy and 2030 for both yearly figures.
    const year = dateText(month, 'yyyy');
    const request = ({ hotelId, customerId }: UserInfo, villaNumber: string | null): RentalRequest => ({
      hotelId,
      customerId,
      selectedOccupancyMonth: dateText(month, 'yyyy-MM'),
      selectedOccupancyPercentageYear: year,
      selectedOccupancyIncomeYear: year,
      villaNumber,
    });
    // Taking one login keeps a later one from starting a second request. It also ends the timeout,
    // which would otherwise go on waiting for another login and fail during the requests below.
    return this.users.userInfo.pipe(
      filter((login) => !!login),
      take(1),
      timeout(RENEWAL_TIMEOUT),
      switchMap((login) => this.villaNumber(login).pipe(map((villa) => request(login, villa)))),
      switchMap((body) => this.http.post<{ readonly data?: RentalData } | null>(guestApi`owner/rentalmanagement/info`, body)),
      map((reply) => {
        if (!isRecord(reply?.data)) throw new Error('The reply has no data');
        return reply.data;
      }),
    );
  }

  /** Right after a login the stay record hasn't come yet. */
  private villaNumber({ reservationId }: UserInfo): Observable<string | null> {
    // The held record saves a request; otherwise the stay is looked up by reservation.
    const held = this.users.getCurrentGuestInfo();
    const stay = held ? of(held) : this.users.currentGuest(reservationId).pipe(map((reply) => reply?.result));
    return stay.pipe(
      map((record) => (record?.roomNumber === 'NO' ? null : (record?.roomNumber ?? null))),
      catchError(() => of(null)),
    );
  }
}
