import { inject, Service } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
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

type Id = NumberOrText;
type Vouchers = LoyaltyReply<readonly LoyaltyVoucher[]>;

/** The property's loyalty programme. */
@Service()
export class LoyaltyService {
  private readonly http = inject(HttpService);
  private readonly member = new BehaviorSubject<LoyaltyCustomerInfo | null>(null);

  readonly customerInfo = this.member.asObservable();

  constructor() {
    inject(SessionState).ofGuest(() => this.setCustomerInfo(null));
  }

  // Membership
  readonly fetchCustomerInfo = (customerId: Id) =>
    this.http.getLoyalty<LoyaltyReply<LoyaltyCustomerInfo>>(phalconApi`loyalty/customer/info/${customerId}`);
  readonly fetchRequestStatus = (customerId: Id) =>
    this.http.get<LoyaltyReply>(phalconApi`loyalty/requests/pending/${customerId}`, JSON_TYPE);
  readonly fetchRequest = (request: LoyaltyRequest) => this.http.postLoyalty<LoyaltyReply>(phalconApi`loyalty/requests`, request);
  readonly registerUser = (request: RegisterRequest) => this.http.post<ResultEnvelope>(guestApi`customer/autoregister/loyalty/v5`, request);
  readonly checkLoyalty = (data: CheckLoyaltyRequest) =>
    this.http.post<LoyaltyReply<{ readonly token: string }>>(phalconApi`generatetoken`, data, JSON_TYPE);
  readonly loyaltyLogin = (data: object) => this.http.post<LoyaltyReply>(phalconApi`logintoken`, data, JSON_TYPE);

  // Vouchers of the booking engine
  readonly fetchVoucherList = (customerId: Id) =>
    this.http.getLoyalty<Vouchers>(phalconApi`loyalty/webhoteliergetuservouchers/${customerId}`);
  readonly createVoucher = (request: CreateVoucherRequest) =>
    this.http.postLoyalty<LoyaltyReply>(phalconApi`loyalty/webhoteliercreatevoucher`, request);
  readonly deleteVoucher = ({ voucher_code, voucher_value, customer_id }: LoyaltyVoucher) =>
    this.http.deleteLoyalty<LoyaltyReply>(phalconApi`loyalty/webhotelierdeletevoucher`, {
      vcode: voucher_code,
      points: voucher_value,
      customer: customer_id,
    });

  // Coupons of the other booking page
  readonly fetchBookOnlineNowVoucherList = (customerId: Id) =>
    this.http.getLoyalty<Vouchers>(phalconApi`loyalty/bookonlinenow/coupons/${customerId}`);
  readonly createBookOnlineNowVoucher = (request: CreateVoucherRequest) =>
    this.http.postLoyalty<LoyaltyReply>(phalconApi`loyalty/bookonlinenow/coupons/createvoucher`, request);
  readonly deleteBookOnlineNowVoucher = ({
    voucher_code,
    points,
    customer_id,
  }: Pick<LoyaltyVoucher, 'voucher_code' | 'points' | 'customer_id'>) =>
    this.http.deleteLoyalty<LoyaltyReply>(phalconApi`loyalty/bookonlinenow/coupons/delete`, {
      vcode: voucher_code,
      points,
      customer: customer_id,
    });
  readonly redemptionvalForvouchers = ({ type, card, hotel, room }: RedemptionValueRequest) =>
    this.http.getLoyalty<LoyaltyReply<Id>>(phalconApi`loyalty/redemptionvalforvouchers/${type}/${card}/${hotel}/${String(room)}`);

  // Histories
  readonly fetchAwardsHistory = (customerId: Id) =>
    this.http.getLoyalty<LoyaltyReply<{ readonly history: readonly PointsEntry[] }>>(
      phalconApi`loyalty/award/customer/history?customer=${customerId}`,
    );
  readonly fetchRedemptionHistory = (customerId: Id) =>
    this.http.getLoyalty<LoyaltyReply<readonly PointsEntry[]>>(phalconApi`loyalty/redemption/customer/history?customer=${customerId}`);
  readonly fetchFacilityHistory = (customerId: Id) =>
    this.http.getLoyalty<LoyaltyReply<readonly FacilityEntry[]>>(phalconApi`profile/getFacilities/${customerId}`);
  readonly fetchReservationsHistory = (customerId: Id) => this.http.getLoyalty<StaysReply>(phalconApi`profile/reservations/${customerId}`);

  // Option lists for the forms
  readonly getHotels = () => this.http.getLoyalty<LoyaltyReply<readonly LoyaltyHotel[]>>(phalconApi`loyalty/getHotels`);
  readonly fetchCountries = () => this.http.getLoyalty<LoyaltyReply<readonly Country[]>>(phalconApi`dictionary/countries`);
  readonly fetchLanguages = () => this.http.getLoyalty<LoyaltyReply>(phalconApi`dictionary/languages`);

  setCustomerInfo(value: LoyaltyCustomerInfo | null): void {
    this.member.next(value);
  }

  getCustomerInfo(): LoyaltyCustomerInfo | null {
    return this.member.value;
  }
}
