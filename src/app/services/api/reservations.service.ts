/*
 * Gathers the requests behind the timeline and the table search, together with the little state
 * that the dining screens pass between them. Requests take their reservation id or voucher from
 * local storage at the moment of the call, not from a field. The session callbacks registered in
 * the constructor empty the state, so a search or a chosen table doesn't carry over to another
 * login.
 */
import { inject, Service, signal } from '@angular/core';
import { BehaviorSubject, map } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import type { UserInfo } from '../../models/login';
import { recordsOf } from '../../models/records';
import type { ReservationEvent, ReservationEventsRequest } from '../../models/reservation-event';
import type {
  DidorazRestaurantReservationRequest,
  IhostRestaurantReservationRequest,
  RestaurantReservationReply,
} from '../../models/restaurants/restaurant-reservation.request';
import type { CuisineFiltersData, RestaurantTagGroups, TableBookingData } from '../../models/restaurants/restaurant-search';
import type {
  IhostAvailabilityRequest,
  IhostLocation,
  RestaurantAvailability,
  RestaurantsAvailabilityRequest,
  VoucherReply,
} from '../../models/restaurants/restaurants-availability.request';
import { requireAnswer, requireOwnAnswer } from '../../models/result-envelope';
import { guestApi, phalconApi } from '../utils/backend/addresses';
import { SessionState } from '../utils/session/session-state.service';
import { storedJson } from '../utils/session/stored-record';
import { HttpService } from './http.service';

type Availability = readonly RestaurantAvailability[];

/**
 * Evaluated at each request, so the address follows the login stored by then; without one, an
 * empty text goes into it.
 */
const storedReservationId = () => storedJson<UserInfo>(LocalStorage.userInfo)?.reservationId ?? '';
const storedVoucher = () => localStorage.getItem(LocalStorage.voucher) ?? '';

/** Fetches the guest's timeline and table availability, and holds the state that the dining screens share. */
@Service()
export class ReservationsService {
  private readonly http = inject(HttpService);
  /**
   * Replays its latest value, so a list that is opened after the flag was raised still learns of
   * it. That is also why the flag has to be lowered again after use.
   */
  private readonly quickFilters = new BehaviorSubject(false);

  /** The current restaurant search; null once the guest has cleared it. */
  readonly cuisineFiltersData = signal<CuisineFiltersData | null | undefined>(undefined);
  /** The table that the guest is about to book, and the picture that its confirmation shows. */
  data?: TableBookingData;
  imagePath?: string;

  /** Emits true when the guest wants to search again; the restaurant list then opens its search and resets the flag. */
  readonly triggerQuickFilters = this.quickFilters.asObservable();

  constructor() {
    // Goes back to undefined, the state before a search, because null means that the guest cleared
    // one.
    const empty = () => {
      this.cuisineFiltersData.set(undefined);
      this.setTriggerQuickFilters(false);
    };
    const session = inject(SessionState);
    // This callback drops the table and its picture but keeps the search, which the two below
    // reset.
    session.ofWork(() => (this.data = this.imagePath = undefined));
    session.ofLogin(empty);
    session.ofProperty(empty);
  }

  // Timeline
  readonly fetchHistory = (request: ReservationEventsRequest) => this.events(guestApi`requests/consolidated`, request);
  /**
   * Differs from fetchHistory in the address alone; both share the body and the checks in events.
   */
  readonly fetchWeek = (request: ReservationEventsRequest) => this.events(guestApi`public/events/consolidated`, request);

  // Tables
  readonly fetchRestauransFilters = () =>
    this.http.get<RestaurantTagGroups>(guestApi`public/entityTag/v1/restaurant/show.json`).pipe(map(requireAnswer));
  readonly fetchRestaurantsAvailability = (request: RestaurantsAvailabilityRequest) =>
    this.http
      .post<Availability>(phalconApi`ettables/api/v2/Availability/Search/${storedReservationId()}`, request)
      .pipe(map(requireAnswer));
  /**
   * The same search as above, with the stored voucher in place of the reservation id.
   */
  readonly fetchRestaurantsAvailabilityWithVoucher = (request: RestaurantsAvailabilityRequest) =>
    this.http.post<Availability>(phalconApi`ettables/api/v2/Availability/Search/${storedVoucher()}`, request).pipe(map(requireAnswer));
  /**
   * Hands the voucher to the caller without storing it; the search with a voucher reads it from
   * local storage, so it has to be put there first.
   */
  readonly fetchVoucher = () =>
    this.http.get<VoucherReply>(phalconApi`ettables/api/v2/Availability/VoucherFromReservationId/${storedReservationId()}`);
  /**
   * The reply is passed on without requireAnswer, as in ihostRestaurantReservation, so judging it
   * is up to the caller.
   */
  readonly restaurantReservation = (request: DidorazRestaurantReservationRequest) =>
    this.http.post<RestaurantReservationReply>(phalconApi`ettables/api/v2/didoraz/Reservations`, request);
  readonly fetchIhostAvailability = (request: IhostAvailabilityRequest) =>
    this.http.post<readonly IhostLocation[]>(guestApi`ihost/restaurant/availability`, request).pipe(map(requireAnswer));
  readonly ihostRestaurantReservation = (request: IhostRestaurantReservationRequest) =>
    this.http.post<RestaurantReservationReply>(guestApi`ihost/booking/create`, request);

  setTriggerQuickFilters(value: boolean): void {
    this.quickFilters.next(value);
  }

  private events(url: string, request: ReservationEventsRequest) {
    // The empty entityType is a default: it comes before the spread, so a request that names its
    // own types replaces it.
    return this.http
      .post<readonly ReservationEvent[] | null>(url, { entityType: [], ...request })
      .pipe(map(requireOwnAnswer), map(recordsOf));
  }
}
