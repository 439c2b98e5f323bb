import { HttpContext, type HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { catchError, map, type Observable, of, switchMap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { bookedTours } from '../../models/cruise';
import type { FeedbackAnswers, FeedbackCategory, ShortFeedback } from '../../models/feedback';
import type { CurrentGuestInfo, LoginRequest, LoginResult, LoginToken, ProfileInfo, UserInfo } from '../../models/login';
import type { GuestRequestRecord, RequestOrder } from '../../models/my-bookings/guest-request-record';
import type {
  ActivityBookingRecord,
  AlenoReservation,
  BookedTour,
  IhostReservation,
  MindbodyVisitRecord,
  MorvayneActivityRecord,
  RestaurantBookingRecord,
  SpaHistoryEntry,
  VidaZeduroCancelation,
  VidaZeduroRequest,
  VidaZeduroTransactionRecord,
} from '../../models/my-bookings/provider-bookings';
import type { NumberOrText } from '../../models/number-or-text';
import type { Preferences } from '../../models/preferences';
import { acceptedByText, requireOwnAnswer, type ResultEnvelope, type ResultOf } from '../../models/result-envelope';
import type { ShortFeedbackRequest } from '../../models/short-feedback.request';
import { guestApi, phalconApi } from '../utils/backend/addresses';
import { KEEPS_FAILURE } from '../utils/backend/keeps-failure';
import { languageCode } from '../utils/language/language';
import { LocalStorageService } from '../utils/session/local-storage.service';
import { HttpService, JSON_TYPE } from './http.service';
import { PemmoryApiService } from './pemmory-api.service';

const { additionalBookingTypes: providers } = environment.hotelEnvironment;

/** A provider that is switched off answers null, without a request. */
const ifOn = <T>(isOn: boolean | undefined, request: Observable<T>): Observable<T | null> => (isOn ? request : of(null));

/** The endpoint for each login type. */
const loginTypeMap: Readonly<Record<string, string>> = {
  room: 'login_room',
  user: 'login_check',
  confirmationNumber: 'login_confirmation_number',
  dates: 'login_reservation_date',
  id: 'login_id',
  activeBookingRoom: 'login_room_active_booking',
  activeBookingUser: 'login_form_active_booking',
};

/** The back-end endpoints for the guest's data, one member per call. */
export abstract class GuestRecords {
  private readonly http = inject(HttpService);
  private readonly cruise = inject(PemmoryApiService);
  protected readonly store = inject(LocalStorageService);

  abstract whenStay(): Observable<CurrentGuestInfo>;

  readonly getCsrf = () => this.http.get<ResultOf<LoginToken>>(guestApi`login_form`);
  readonly loginCheck = (request: LoginRequest, type: string) =>
    this.http.post<ResultOf<LoginResult>>(
      guestApi`${loginTypeMap[type] ?? 'login_check'}`,
      new URLSearchParams(Object.entries(request).map(([name, value]) => [name, String(value)])).toString(),
    );
  readonly healthCheck = () => this.http.get<ResultEnvelope>(guestApi`public/healthcheck`);
  /** Emits whether the back end has answered. Any answer will do: it may well be a web page. */
  protected readonly requestLogout = (): Observable<boolean> =>
    this.http.get<unknown>(guestApi`logout`, undefined, new HttpContext().set(KEEPS_FAILURE, true)).pipe(
      map(() => true),
      catchError(({ status }: Partial<HttpErrorResponse>) => of(!!status)),
    );

  readonly getProfile = () => this.http.get<ResultEnvelope<ProfileInfo>>(guestApi`customer/show.json`);
  readonly currentGuest = (reservationId?: NumberOrText) =>
    this.http.get<ResultEnvelope<CurrentGuestInfo>>(
      reservationId ? guestApi`customer/currentguest.json?resId=${reservationId}` : guestApi`customer/currentguest.json`,
    );
  readonly getBookingInfo = (reservationId: NumberOrText) =>
    this.http.get<{ readonly data?: Pick<UserInfo, 'reservationSurname'> }>(guestApi`customer/getbookinginfo/${reservationId}`);
  readonly getAdditionalInfo = () => this.http.get<ResultOf<{ readonly roomNumber?: string }>>(guestApi`customer/info/guest`);

  readonly updateUserInfo = (record: { readonly customerId?: string; readonly mobile?: string }) =>
    this.http.post<{ readonly status?: { readonly code?: number } }>(phalconApi`users/update`, record);
  readonly forgotPassword = (record: { readonly email: string; readonly hotelId: number }) =>
    this.http.post<ResultEnvelope>(guestApi`forgotpass`, record);
  readonly preferencesGet = () => this.http.get<ResultOf<Preferences>>(guestApi`customerPreferences/list.json`);
  readonly preferencesSet = (preferences: Preferences) =>
    this.http.post<ResultEnvelope>(guestApi`customerPreferences/set.json`, preferences);
  readonly deleteAccount = (record: object) =>
    this.http.post<readonly { readonly success?: boolean }[] | null>(guestApi`customer/delete`, record);
  readonly setLoyaltyPopup = () => this.http.get<unknown>(guestApi`customer/loyalty/popup/deactivate`);
  readonly authenticateCab = () =>
    this.http.post<{ readonly data?: { readonly token?: string } }>(
      `${settings.cabsApiUrl}/users/authenticate`,
      { client: 'web_backoffice' },
      JSON_TYPE,
      true,
    );

  /** The questions of a questionnaire, "-1" for the property's default one; without an id, all that concern the guest. */
  readonly feedbackList = (questionnaire?: NumberOrText) =>
    this.http
      .get<ResultOf<readonly FeedbackCategory[]>>(
        questionnaire
          ? guestApi`questioncategory/v4/show.json/${questionnaire}/${languageCode()}`
          : guestApi`questioncategory/v4/show.json/${languageCode()}`,
      )
      .pipe(map(requireOwnAnswer));
  readonly feedback = (answers: FeedbackAnswers) => this.http.post<ResultEnvelope>(guestApi`answer/v3/receive.json`, answers);
  readonly getShortFeedbackQuestions = (reservationId: NumberOrText) =>
    this.http.get<ShortFeedback>(guestApi`public/shortfeedback/${reservationId}`);
  readonly submitShortFeedback = (answers: ShortFeedbackRequest) =>
    this.http.post<{ readonly success?: boolean }>(guestApi`shortfeedback`, answers);

  readonly requests = () => this.http.get<ResultOf<readonly GuestRequestRecord[]>>(guestApi`requests/all/${languageCode()}`);
  readonly cancelRequest = (id: NumberOrText) => this.http.get<ResultEnvelope>(guestApi`requests/${id}/cancel`);
  readonly acceptRequest = (id: NumberOrText, answer: 'yes' | 'no') =>
    this.http.get<ResultEnvelope>(guestApi`roomreservations/${id}/newtime/${answer}`);
  readonly viewRoomServiceOrder = (id: NumberOrText) => this.http.get<{ readonly order?: RequestOrder }>(guestApi`roomservice/${id}/show`);
  readonly viewFacilityFoodOrder = (id: NumberOrText) =>
    this.http.get<{ readonly order?: RequestOrder }>(guestApi`facilityfoodservice/${id}/show`);

  readonly getalenoReservations = (email: string) =>
    ifOn(providers.aleno, this.http.getaleno<readonly AlenoReservation[]>(guestApi`aleno/reservations/${email}`));
  readonly cancelalenoReservations = (record: Pick<AlenoReservation, 'reservationId'>) =>
    this.http.post<{ readonly message?: string }>(guestApi`aleno/cancelation`, record).pipe(map(acceptedByText));

  readonly getMindBodyReservations = () =>
    ifOn(
      providers.mindbody,
      this.http.post<{ readonly data?: { readonly Visits?: { readonly Visit?: readonly MindbodyVisitRecord[] } } }>(
        guestApi`gethistoryappointments`,
        { date: '2050-01-01' },
      ),
    );
  readonly cancelMindBodyReservations = (record: { readonly appointmentid: NumberOrText }) =>
    this.http.post<unknown>(guestApi`cancelappointment`, record);

  readonly getVidazeduroReservations = (record: VidaZeduroRequest) =>
    ifOn(
      providers.vidaZeduro,
      this.http.post<{ readonly data?: readonly VidaZeduroTransactionRecord[] }>(guestApi`vidazeduro/reservations`, record),
    );
  readonly cancelVidazeduroReservations = (record: VidaZeduroCancelation) =>
    this.http.post<{ readonly message?: string; readonly status?: string }>(guestApi`vidazeduro/booking/cancelation`, record);

  readonly getIhostReservations = (record: { readonly test: boolean; readonly customerId?: string }) =>
    ifOn(providers.iHost, this.http.post<{ readonly reservations?: readonly IhostReservation[] }>(guestApi`ihost/reservations`, record));
  readonly cancelIhostReservations = (reservation: IhostReservation) =>
    this.http.post<{ readonly ErrorDescription?: string }>(guestApi`ihost/booking/cancelation`, reservation);

  readonly getMorvayneReservations = (bookingNoOrigin: string) =>
    ifOn(
      providers.morvayne,
      this.http.get<ResultOf<readonly MorvayneActivityRecord[]>>(guestApi`morvayne/reservation/history/${bookingNoOrigin}`),
    );
  readonly cancelMorvayneReservations = (bookingNoOrigin: string, activity: NumberOrText) =>
    ifOn(providers.morvayne, this.http.get<unknown>(guestApi`morvayne/reservation/cancel/${bookingNoOrigin}/${activity}`));
  readonly getSpaHistoryMerrowe = () => ifOn(providers.morvayne, this.http.get<readonly SpaHistoryEntry[]>(guestApi`merrowe/gethistory`));

  /** The booked tours on the cruise guest's statement; null without a card number. */
  getPemmoryReservations(): Observable<readonly BookedTour[] | null> {
    if (!providers.pemmory) return of(null);
    const toursOf = (cardno: string) =>
      this.cruise
        .viewStatements(cardno)
        .pipe(map((statement) => bookedTours(statement).map(({ abbrv, startdate }): BookedTour => [abbrv, startdate])));
    return this.whenStay().pipe(switchMap(({ pmsReservationId }) => (pmsReservationId ? toursOf(pmsReservationId) : of(null))));
  }

  readonly getActivities = (email: string) =>
    this.http.get<{ readonly data?: readonly ActivityBookingRecord[] }>(
      phalconApi`timeslotsproxy/?controller=pjIntegration&action=pjActionGetHistory&email=${email}`,
      JSON_TYPE,
    );
  readonly deleteActivity = (bookingId: NumberOrText, email: string) =>
    this.http.get<unknown>(
      phalconApi`timeslotsproxy/?controller=pjIntegration&action=pjActionCancelBooking&email=${email}&bookingId=${bookingId}`,
      JSON_TYPE,
    );
  readonly getRestaurantsHistory = (email: string) =>
    this.http.get<{ readonly data?: readonly RestaurantBookingRecord[] }>(
      phalconApi`restaurantbookingproxy/?controller=pjIntegration&action=pjActionGetHistory&email=${email}`,
      JSON_TYPE,
    );
  readonly deleteRestaurantsHistory = (bookingId: NumberOrText, email: string) =>
    this.http.get<unknown>(
      phalconApi`restaurantbookingproxy/?controller=pjIntegration&action=pjActionCancelBooking&email=${email}&bookingId=${bookingId}`,
      JSON_TYPE,
    );
}
