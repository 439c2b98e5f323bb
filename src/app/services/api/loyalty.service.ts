import { inject, Service } from '@angular/core';
import { BehaviorSubject, Observable, switchMap } from 'rxjs';
import type { Country } from '../../models/country';
import type { LoyaltyCustomerInfo } from '../../models/loyalty/loyalty-customer-info';
import type { FacilityEntry, LoyaltyHotel, PointsEntry, StaysReply } from '../../models/loyalty/loyalty-history';
import type { LoyaltyReply } from '../../models/loyalty/loyalty-reply';
import type { CreateVoucherRequest, LoyaltyVoucher, RedemptionValueRequest } from '../../models/loyalty/loyalty-voucher';
import type { CheckLoyaltyRequest, LoyaltyRequest } from '../../models/loyalty/loyalty.request';
import type { RegisterRequest } from '../../models/loyalty/register.request';
import type { NumberOrText } from '../../models/number-or-text';
import type { ResultEnvelope } from '../../models/result-envelope';
import { guestApi, phalconApi } from '../utils/backend/addresses';
import { SessionState } from '../utils/session/session-state.service';
import { HttpService, JSON_TYPE } from './http.service';
import { LoyaltyTokenService } from './loyalty-token.service';

type Id = NumberOrText;
type Vouchers = LoyaltyReply<readonly LoyaltyVoucher[]>;

/** The property's loyalty programme. A call that carries the loyalty token waits until there is one. */
@Service()
export class LoyaltyService {
  private readonly http = inject(HttpService);
  private readonly token = inject(LoyaltyTokenService);
  private readonly member = new BehaviorSubject<LoyaltyCustomerInfo | null>(null);

  readonly customerInfo = this.member.asObservable();

  constructor() {
    inject(SessionState).ofLogin(() => this.setCustomerInfo(null));
  }

  // Membership
  readonly fetchCustomerInfo = (customerId: Id) =>
    this.get<LoyaltyReply<LoyaltyCustomerInfo>>(phalconApi`loyalty/customer/info/${customerId}`);
  readonly fetchRequestStatus = (customerId: Id) =>
    this.http.get<LoyaltyReply>(phalconApi`loyalty/requests/pending/${customerId}`, JSON_TYPE);
  readonly fetchRequest = (request: LoyaltyRequest) => this.post<LoyaltyReply>(phalconApi`loyalty/requests`, request);
  readonly registerUser = (request: RegisterRequest) => this.http.post<ResultEnvelope>(guestApi`customer/autoregister/loyalty/v5`, request);
  readonly checkLoyalty = (data: CheckLoyaltyRequest) =>
    this.http.post<LoyaltyReply<{ readonly token: string }>>(phalconApi`generatetoken`, data, JSON_TYPE);
  readonly loyaltyLogin = (data: object) => this.http.post<LoyaltyReply>(phalconApi`logintoken`, data, JSON_TYPE);

  // Vouchers of the booking engine
  readonly fetchVoucherList = (customerId: Id) => this.get<Vouchers>(phalconApi`loyalty/webhoteliergetuservouchers/${customerId}`);
  readonly createVoucher = (request: CreateVoucherRequest) =>
    this.post<LoyaltyReply>(phalconApi`loyalty/webhoteliercreatevoucher`, request);
  readonly deleteVoucher = ({ voucher_code, voucher_value, customer_id }: LoyaltyVoucher) =>
    this.delete<LoyaltyReply>(phalconApi`loyalty/webhotelierdeletevoucher`, {
      vcode: voucher_code,
      points: voucher_value,
      customer: customer_id,
    });

  // Coupons of the other booking page
  readonly fetchBookOnlineNowVoucherList = (customerId: Id) => this.get<Vouchers>(phalconApi`loyalty/bookonlinenow/coupons/${customerId}`);
  readonly createBookOnlineNowVoucher = (request: CreateVoucherRequest) =>
    this.post<LoyaltyReply>(phalconApi`loyalty/bookonlinenow/coupons/createvoucher`, request);
  readonly deleteBookOnlineNowVoucher = ({
    voucher_code,
    points,
    customer_id,
  }: Pick<LoyaltyVoucher, 'voucher_code' | 'points' | 'customer_id'>) =>
    this.delete<LoyaltyReply>(phalconApi`loyalty/bookonlinenow/coupons/delete`, {
      vcode: voucher_code,
      points,
      customer: customer_id,
    });
  readonly redemptionvalForvouchers = ({ type, card, hotel, room }: RedemptionValueRequest) =>
    this.get<LoyaltyReply<Id>>(phalconApi`loyalty/redemptionvalforvouchers/${type}/${card}/${hotel}/${String(room)}`);

  // Histories
  readonly fetchAwardsHistory = (customerId: Id) =>
    this.get<LoyaltyReply<{ readonly history: readonly PointsEntry[] }>>(phalconApi`loyalty/award/customer/history?customer=${customerId}`);
  readonly fetchRedemptionHistory = (customerId: Id) =>
    this.get<LoyaltyReply<readonly PointsEntry[]>>(phalconApi`loyalty/redemption/customer/history?customer=${customerId}`);
  readonly fetchFacilityHistory = (customerId: Id) =>
    this.get<LoyaltyReply<readonly FacilityEntry[]>>(phalconApi`profile/getFacilities/${customerId}`);
  readonly fetchReservationsHistory = (customerId: Id) => this.get<StaysReply>(phalconApi`profile/reservations/${customerId}`);

  // Option lists for the forms
  readonly getHotels = () => this.get<LoyaltyReply<readonly LoyaltyHotel[]>>(phalconApi`loyalty/getHotels`);
  readonly fetchCountries = () => this.get<LoyaltyReply<readonly Country[]>>(phalconApi`dictionary/countries`);
  readonly fetchLanguages = () => this.get<LoyaltyReply>(phalconApi`dictionary/languages`);

  setCustomerInfo(value: LoyaltyCustomerInfo | null): void {
    this.member.next(value);
  }

  private get<T>(url: string): Observable<T> {
    return this.withToken(() => this.http.getLoyalty<T>(url));
  }

  private post<T>(url: string, body: object): Observable<T> {
    return this.withToken(() => this.http.postLoyalty<T>(url, body));
  }

  private delete<T>(url: string, body: object): Observable<T> {
    return this.withToken(() => this.http.deleteLoyalty<T>(url, body));
  }

  private withToken<T>(request: () => Observable<T>): Observable<T> {
    return this.token.whenStored().pipe(switchMap(request));
  }
}
