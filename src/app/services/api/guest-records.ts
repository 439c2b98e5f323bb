import { inject } from '@angular/core';
import { catchError, of } from 'rxjs';
import type { CurrentGuestInfo, LoginRequest, LoginResult, LoginToken, ProfileInfo, UserInfo } from '../../models/login';
import type { NumberOrText } from '../../models/number-or-text';
import type { ResultEnvelope, ResultOf } from '../../models/result-envelope';
import { guestApi, phalconApi } from '../utils/addresses';
import { HttpService, JSON_TYPE } from './http.service';

const LOGIN_PATHS: Readonly<Record<string, string>> = {
  room: 'login_room',
  user: 'login_check',
  confirmationNumber: 'login_confirmation_number',
  dates: 'login_reservation_date',
  id: 'login_id',
  activeBookingRoom: 'login_room_active_booking',
  activeBookingUser: 'login_form_active_booking',
};

/** What the app asks and tells the back end about its guest, one call a line. */
export abstract class GuestRecords {
  private readonly http = inject(HttpService);

  readonly getCsrf = () => this.http.get<ResultOf<LoginToken>>(guestApi`login_form`);
  readonly loginCheck = (request: LoginRequest, type: string) =>
    this.http.post<ResultOf<LoginResult>>(
      guestApi`${LOGIN_PATHS[type] ?? 'login_check'}`,
      new URLSearchParams(Object.entries(request).map(([name, value]) => [name, String(value)])).toString(),
    );
  readonly healthCheck = () => this.http.get<ResultEnvelope>(guestApi`public/healthcheck`);
  /** The app has let go of the login by then, so a failure changes nothing. */
  protected readonly endSession = () => this.http.get<unknown>(guestApi`logout`).pipe(catchError(() => of(null)));

  readonly getProfile = () => this.http.get<ResultEnvelope<ProfileInfo>>(guestApi`customer/show.json`);
  readonly currentGuest = (reservationId?: NumberOrText) =>
    this.http.get<ResultEnvelope<CurrentGuestInfo>>(
      reservationId ? guestApi`customer/currentguest.json?resId=${reservationId}` : guestApi`customer/currentguest.json`,
    );
  readonly getBookingInfo = (reservationId: NumberOrText) =>
    this.http.get<{ readonly data?: Pick<UserInfo, 'reservationSurname'> }>(guestApi`customer/getbookinginfo/${reservationId}`);
  readonly getAdditionalInfo = () => this.http.get<ResultOf<{ readonly roomNumber?: string }>>(guestApi`customer/info/guest`);
  readonly loyaltyLogin = (data: object) =>
    this.http.post<{ readonly data?: { readonly token?: string } }>(phalconApi`api/login`, data, JSON_TYPE);
}
