import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { LocalStorage } from '../../constants/local-storage';
import { AlertService } from '../utils/dialogs/alert.service';
import { LocalStorageService } from '../utils/session/local-storage.service';
import { BikeShopService } from './bike-shop.service';
import { ConnectBookingService } from './connect-booking.service';
import { CountryService } from './country.service';
import { DinnerReservationsService } from './dinner-reservations.service';
import { EventsService } from './events.service';
import { FacilityInfoService } from './facility-info.service';
import { FastCheckInService } from './fast-check-in.service';
import { GdprService } from './gdpr.service';
import { GuestService } from './guest.service';
import { HotelGroupService } from './hotel-group.service';
import { HotelSettingsService } from './hotel-settings.service';
import { LoyaltyTokenService } from './loyalty-token.service';
import { LoyaltyService } from './loyalty.service';
import { MenuService } from './menu.service';
import { MessageService } from './message.service';
import { MyRoomReservationsService } from './my-room-reservations';
import { NodeLinksService } from './node-links.service';
import { OffersService } from './offers.service';
import { PemmoryApiService } from './pemmory-api.service';
import { ReservationsService } from './reservations.service';
import { SignInService } from './sign-in.service';
import { TailorMadeService } from './tailor-made.service';
import { UserService } from './user.service';
import { VersionService } from './version.service';
import { WebLinksService } from './web-links.service';

const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
const json = { 'Content-Type': 'application/json' };
const token = { ...json, stayvanetoken: 'token-1' };

/** Stands for any request record; what has no value isn't sent. */
const data = { text: 'a&b=ü', room: null, date: undefined } as never;
const sent = '{"text":"a&b=ü","room":null}';
const voucher = { voucher_code: 'V1', voucher_value: 25, points: 500, customer_id: 5 } as never;

type Row = [request: string, call: () => Observable<unknown>, headers?: object, body?: string];

const rows: Row[] = [
  ['GET mobile/login_form', () => inject(UserService).getCsrf()],
  [
    'POST mobile/login_room',
    () => inject(UserService).loginCheck({ room: '214', surname: 'Ó&B' } as never, 'room'),
    form,
    'room=214&surname=%C3%93%26B',
  ],
  ['GET mobile/logout', () => inject(UserService).logout()],
  ['GET mobile/public/healthcheck', () => inject(UserService).healthCheck()],
  ['GET mobile/customer/show.json', () => inject(UserService).getProfile()],
  ['GET mobile/customer/currentguest.json', () => inject(UserService).currentGuest()],
  ['GET mobile/customer/currentguest.json?resId=77', () => inject(UserService).currentGuest(77)],
  ['GET mobile/customer/getbookinginfo/77', () => inject(UserService).getBookingInfo(77)],
  ['GET mobile/customer/info/guest', () => inject(UserService).getAdditionalInfo()],
  ['POST second/api/login', () => inject(LoyaltyTokenService).loyaltyLogin(data), json, sent],
  ['GET mobile/customer/activereservations/past', () => inject(MyRoomReservationsService).fetchRoomReservations('past')],
  ['POST second/users/update', () => inject(UserService).updateUserInfo(data), form, sent],
  ['POST mobile/forgotpass', () => inject(UserService).forgotPassword(data), form, sent],
  ['GET mobile/customerPreferences/list.json', () => inject(UserService).preferencesGet()],
  ['POST mobile/customerPreferences/set.json', () => inject(UserService).preferencesSet(data), form, sent],
  ['POST mobile/customer/delete', () => inject(UserService).deleteAccount({}), form, '{}'],
  ['GET mobile/customer/loyalty/popup/deactivate', () => inject(UserService).setLoyaltyPopup()],
  ['POST /backend/outside/cab_office/users/authenticate', () => inject(UserService).authenticateCab(), {}, '{"client":"web_backoffice"}'],
  ['GET mobile/questioncategory/v4/show.json/kk-KZ', () => inject(UserService).feedbackList()],
  ['GET mobile/questioncategory/v4/show.json/-1/kk-KZ', () => inject(UserService).feedbackList(-1)],
  ['POST mobile/answer/v3/receive.json', () => inject(UserService).feedback(data), form, sent],
  ['GET mobile/public/shortfeedback/5', () => inject(UserService).getShortFeedbackQuestions(5)],
  ['POST mobile/shortfeedback', () => inject(UserService).submitShortFeedback(data), form, sent],
  ['GET mobile/requests/all/kk-KZ', () => inject(UserService).requests()],
  ['GET mobile/requests/5/cancel', () => inject(UserService).cancelRequest(5)],
  ['GET mobile/roomreservations/5/newtime/no', () => inject(UserService).acceptRequest(5, 'no')],
  ['GET mobile/roomservice/5/show', () => inject(UserService).viewRoomServiceOrder(5)],
  ['GET mobile/facilityfoodservice/5/show', () => inject(UserService).viewFacilityFoodOrder(5)],
  ['GET mobile/aleno/reservations/a%40c.example', () => inject(UserService).getalenoReservations('a@c.example'), {}],
  ['POST mobile/gethistoryappointments', () => inject(UserService).getMindBodyReservations(), form, '{"date":"2050-01-01"}'],
  ['POST mobile/vidazeduro/reservations', () => inject(UserService).getVidazeduroReservations(data), form, sent],
  ['POST mobile/ihost/reservations', () => inject(UserService).getIhostReservations(data), form, sent],
  ['GET mobile/morvayne/reservation/history/B7', () => inject(UserService).getMorvayneReservations('B7')],
  ['GET mobile/morvayne/reservation/cancel/B7/5', () => inject(UserService).cancelMorvayneReservations('B7', 5)],
  ['GET mobile/public/pemmory/config', () => inject(PemmoryApiService).getShip(), {}],
  ['GET mobile/public/pemmory/crew/categories', () => inject(PemmoryApiService).crewCategories()],
  ['POST mobile/public/pemmory/mycruise', () => inject(PemmoryApiService).myCruise(null), form, '{"cardno":null}'],
  ['POST mobile/public/pemmory/getexpenses', () => inject(PemmoryApiService).viewStatements('C7'), form, '{"cardno":"C7"}'],
  ['GET mobile/merrowe/gethistory', () => inject(UserService).getSpaHistoryMerrowe()],
  ['POST mobile/aleno/cancelation', () => inject(UserService).cancelalenoReservations(data), form, sent],
  ['POST mobile/cancelappointment', () => inject(UserService).cancelMindBodyReservations(data), form, sent],
  ['POST mobile/vidazeduro/booking/cancelation', () => inject(UserService).cancelVidazeduroReservations(data), form, sent],
  ['POST mobile/ihost/booking/cancelation', () => inject(UserService).cancelIhostReservations(data), form, sent],
  [
    'GET second/timeslotsproxy/?controller=pjIntegration&action=pjActionGetHistory&email=a%2Bb%40c.example',
    () => inject(UserService).getActivities('a+b@c.example'),
    json,
  ],
  [
    'GET second/timeslotsproxy/?controller=pjIntegration&action=pjActionCancelBooking&email=a%40c.example&bookingId=5',
    () => inject(UserService).deleteActivity(5, 'a@c.example'),
    json,
  ],
  [
    'GET second/restaurantbookingproxy/?controller=pjIntegration&action=pjActionGetHistory&email=a%40c.example',
    () => inject(UserService).getRestaurantsHistory('a@c.example'),
    json,
  ],
  [
    'GET second/restaurantbookingproxy/?controller=pjIntegration&action=pjActionCancelBooking&email=a%40c.example&bookingId=5',
    () => inject(UserService).deleteRestaurantsHistory(5, 'a@c.example'),
    json,
  ],

  ['POST mobile/earlycheckout/v3/receive.json', () => inject(GuestService).checkout(data), form, sent],
  ['POST mobile/laundry/v3/receive', () => inject(GuestService).laundry(data), form, sent],
  ['POST mobile/ContactMe/v3/receive.json', () => inject(GuestService).contact(data), form, sent],
  ['POST mobile/wakeup/v2/receive.json', () => inject(GuestService).wakeUp(data), form, sent],
  ['POST mobile/cleaning/v3/receive.json', () => inject(GuestService).cleaning(data), form, sent],
  ['GET mobile/amenitytype/list.json/kk-KZ', () => inject(GuestService).amenitiesList()],
  ['POST mobile/amenity/v3/receive.json', () => inject(GuestService).amenities(data), form, sent],
  ['GET mobile/transportationtype/list/kk-KZ', () => inject(GuestService).transportType()],
  ['GET mobile/transportationdestination/list/kk-KZ', () => inject(GuestService).transportDestination()],
  ['POST mobile/transportation/v2/receive', () => inject(GuestService).transport(data), form, sent],
  ['GET mobile/fastcheckin/v2/show.json/7/kk-KZ', () => inject(GuestService).checkinform(7)],
  ['POST mobile/answer/fastcheckin/v2/receive.json', () => inject(GuestService).checkin(data), form, sent],
  ['POST mobile/pickmyluggage/v3/receive.json', () => inject(GuestService).luggage(data), form, sent],
  ['POST mobile/getappointments', () => inject(GuestService).mb_submit_date(data), form, sent],
  ['POST mobile/bookappointment', () => inject(GuestService).mb_submit_time(data), form, sent],

  [
    'POST mobile/public/gcloudfastcheckin/api/get-reservation',
    () => inject(FastCheckInService).getReservationByConfirmationNumber(data),
    form,
    sent,
  ],
  ['GET mobile/public/fastcheckin/jsonform/7/kk-KZ', () => inject(FastCheckInService).getFormFields(7)],
  ['POST mobile/public/gcloudfastcheckin/api/submit', () => inject(FastCheckInService).postCheckIn(data), form, sent],
  ['POST mobile/public/fastcheckin/npCheckin/A%2F1', () => inject(FastCheckInService).postNpCheckIn(data, 'A/1'), form, sent],

  ['POST mobile/customer/connectbooking', () => inject(ConnectBookingService).connectBooking(data), form, sent],
  ['POST mobile/public/customer/allreservations', () => inject(ConnectBookingService).getAllReservations(data), form, sent],
  ['POST mobile/customer/setactivebooking', () => inject(ConnectBookingService).setActiveReservation(data), form, sent],
  ['POST mobile/customer/unlinkbooking', () => inject(ConnectBookingService).unlinkActiveReservation(data), form, sent],
  ['GET second/dictionary/countries', () => inject(CountryService).getCountries()],
  ['POST mobile/facility/v2/timetable.json', () => inject(FacilityInfoService).post(data), form, sent],
  ['GET mobile/facilityinfo/facility/12/show.json/kk-KZ', () => inject(FacilityInfoService).get(12)],
  ['GET mobile/customer/encrypt/5', () => inject(GdprService).get(5)],
  ['POST mobile/public/hoteldetails', () => inject(HotelGroupService).fetchFilteredHotels(data), form, sent],
  ['GET mobile/hotels', () => inject(HotelGroupService).fetchHotels()],

  ['POST mobile/public/event/sevendays/list/3.json/kk-KZ', () => inject(EventsService).getSevenDaysEvents(), form, '{"allHotels":false}'],
  [
    'POST mobile/public/event/sevendays/list/7.json/kk-KZ?categories=6%2C8',
    () => inject(EventsService).getSevenDaysEvents('6,8', 7),
    form,
    '{"allHotels":false}',
  ],
  ['POST mobile/public/event/futureevents/list/3.json/kk-KZ', () => inject(EventsService).getMajorEvents(), form, '{}'],
  ['POST mobile/public/event/futureevents/list/7.json/kk-KZ', () => inject(EventsService).getMajorEvents(7), form, '{}'],
  ['GET mobile/public/eventcategory/all/list/3.json/kk-KZ', () => inject(EventsService).getAllEvents('')],
  ['GET mobile/public/eventcategory/all/list/3.json/kk-KZ?categories=6', () => inject(EventsService).getAllEvents('6')],
  ['POST mobile/public/event/getevent/en_us', () => inject(EventsService).getEvent(4, '2027-07-01'), form, '{"id":4,"date":"2027-07-01"}'],

  ['GET second/ettables/customerExternalIds/5/2', () => inject(DinnerReservationsService).getExternalCustomerIds()],
  ['GET second/ettables/api/v2/Reservations/Customer/C5', () => inject(DinnerReservationsService).getDidorazReservations('C5')],
  ['GET second/ettables/api/v2/didoraz/Reservations/Customer/C5', () => inject(DinnerReservationsService).getNewDidorazReservations('C5')],
  [
    'PUT second/ettables/api/v2/Reservations/81',
    () => inject(DinnerReservationsService).removeDidorazReservation({ id: 81, status: -1, restaurantName: 'Thalassa' }),
    form,
    '{"id":81,"status":-1,"restaurantName":"Thalassa"}',
  ],
  ['POST mobile/consolidation/booking/cancel', () => inject(DinnerReservationsService).onCancelConsolidationReservation(data), form, sent],
  [
    'POST mobile/requests/consolidated',
    () => inject(ReservationsService).fetchHistory({ demo: '0' }),
    form,
    '{"entityType":[],"demo":"0"}',
  ],
  [
    'POST mobile/public/events/consolidated',
    () => inject(ReservationsService).fetchWeek({ date: null, entityType: ['SPA'] }),
    form,
    '{"entityType":["SPA"],"date":null}',
  ],
  ['GET mobile/public/entityTag/v1/restaurant/show.json', () => inject(ReservationsService).fetchRestauransFilters()],
  ['POST second/ettables/api/v2/Availability/Search/77', () => inject(ReservationsService).fetchRestaurantsAvailability(data), form, sent],
  [
    'POST second/ettables/api/v2/Availability/Search/V%2F12',
    () => inject(ReservationsService).fetchRestaurantsAvailabilityWithVoucher(data),
    form,
    sent,
  ],
  ['GET second/ettables/api/v2/Availability/VoucherFromReservationId/77', () => inject(ReservationsService).fetchVoucher()],
  ['POST second/ettables/api/v2/didoraz/Reservations', () => inject(ReservationsService).restaurantReservation(data), form, sent],
  ['POST mobile/ihost/restaurant/availability', () => inject(ReservationsService).fetchIhostAvailability(data), form, sent],
  ['POST mobile/ihost/booking/create', () => inject(ReservationsService).ihostRestaurantReservation(data), form, sent],

  ['GET second/loyalty/customer/info/5', () => inject(LoyaltyService).fetchCustomerInfo(5), token],
  ['GET second/loyalty/requests/pending/5', () => inject(LoyaltyService).fetchRequestStatus(5), json],
  ['GET second/loyalty/webhoteliergetuservouchers/5', () => inject(LoyaltyService).fetchVoucherList(5), token],
  ['GET second/loyalty/bookonlinenow/coupons/5', () => inject(LoyaltyService).fetchBookOnlineNowVoucherList(5), token],
  ['GET second/loyalty/getHotels', () => inject(LoyaltyService).getHotels(), token],
  ['POST second/loyalty/webhoteliercreatevoucher', () => inject(LoyaltyService).createVoucher(data), token, sent],
  ['POST second/loyalty/bookonlinenow/coupons/createvoucher', () => inject(LoyaltyService).createBookOnlineNowVoucher(data), token, sent],
  [
    'GET second/loyalty/redemptionvalforvouchers/0/2/7/null',
    () => inject(LoyaltyService).redemptionvalForvouchers({ type: 0, card: 2, hotel: 7, room: null }),
    token,
  ],
  ['POST second/loyalty/requests', () => inject(LoyaltyService).fetchRequest(data), token, sent],
  [
    'DELETE second/loyalty/webhotelierdeletevoucher',
    () => inject(LoyaltyService).deleteVoucher(voucher),
    token,
    '{"vcode":"V1","points":25,"customer":5}',
  ],
  [
    'DELETE second/loyalty/bookonlinenow/coupons/delete',
    () => inject(LoyaltyService).deleteBookOnlineNowVoucher(voucher),
    token,
    '{"vcode":"V1","points":500,"customer":5}',
  ],
  ['GET second/loyalty/award/customer/history?customer=5', () => inject(LoyaltyService).fetchAwardsHistory(5), token],
  ['GET second/loyalty/redemption/customer/history?customer=5', () => inject(LoyaltyService).fetchRedemptionHistory(5), token],
  ['GET second/profile/getFacilities/5', () => inject(LoyaltyService).fetchFacilityHistory(5), token],
  ['GET second/profile/reservations/5', () => inject(LoyaltyService).fetchReservationsHistory(5), token],
  ['GET second/dictionary/countries', () => inject(LoyaltyService).fetchCountries(), token],
  ['GET second/dictionary/languages', () => inject(LoyaltyService).fetchLanguages(), token],
  ['POST second/generatetoken', () => inject(LoyaltyService).checkLoyalty(data), json, sent],
  ['POST second/logintoken', () => inject(LoyaltyService).loyaltyLogin(data), json, sent],
  ['POST mobile/customer/autoregister/loyalty/v5', () => inject(LoyaltyService).registerUser(data), form, sent],

  ['GET mobile/public/restaurantmenus/12/products/kk', () => inject(MenuService).getProducts(12)],
  ['GET mobile/public/restaurantmenus/product/34/kk', () => inject(MenuService).getProductDetails(34)],
  ['GET mobile/message/v4/my.json', () => inject(MessageService).messages()],
  ['GET mobile/message/requestMsg/9/5', () => inject(MessageService).reservationMessages(9, 5)],
  [
    'POST mobile/message/v5/room2hotel.json',
    () => inject(MessageService).newMessage(new URLSearchParams({ category: '', text: 'a&b=ü', isChat: '1' })),
    form,
    'category=&text=a%26b%3D%C3%BC&isChat=1',
  ],
  ['POST mobile/message/v3/reply.json', () => inject(MessageService).replyMessage(data), form, sent],
  ['POST mobile/customer/autoregister/v5', () => inject(SignInService).signUp({}), json, '{"source":"ionic"}'],
  ['POST mobile/login_consent', () => inject(SignInService).setUserConsents(data), form, sent],
  [
    'POST mobile/public/resendvalidation',
    () => inject(SignInService).resendValidation({ email: '' }),
    form,
    '{"source":"ionic","email":""}',
  ],
  ['POST mobile/ShoppingCart/v5/show.json', () => inject(BikeShopService).get(), form, '{}'],
  ['POST mobile/order', () => inject(BikeShopService).post(data), form, sent],
  ['GET mobile/dream/list.json/en', () => inject(TailorMadeService).get()],
  ['POST mobile/dreamservice/v2/receive.json', () => inject(TailorMadeService).post(data), form, sent],

  ['GET mobile/nodelink/list.json/3', () => inject(NodeLinksService).fetchNodeLinks(3)],
  ['GET mobile/facilityinfo/facility/12/show.json/kk-KZ', () => inject(NodeLinksService).getFacilityDetailsByProductType(12, 'facility')],
  ['GET mobile/public/facilitycategory/bygroup/show.json/spa/3/kk-KZ', () => inject(NodeLinksService).getFacilityCategoryByGroup('spa')],
  [
    'POST mobile/public/facilityinfo/filtered/facilitycategory/6/show.json',
    () => inject(NodeLinksService).getFilteredFacility({ productType: 'facilitycategory', productId: 6, filters: [4] }),
    form,
    '{"productType":"facilitycategory","productId":6,"filters":[4]}',
  ],
  ['GET mobile/tipperday/v3/3/list.json/ionic/kk-KZ', () => inject(OffersService).tipOfTheDay(3, 'ionic')],
  ['GET mobile/offerperday/v3/3/list.json/ionic/kk-KZ', () => inject(OffersService).offerOfTheDay(3, 'ionic')],
  ['GET mobile/offerperday/v3/3/8/response.json/close', () => inject(OffersService).respondToTipOfferOfTheDay(3, 8, 'close')],
  ['GET mobile/generaloffers/3/offers.json/en_us', () => inject(OffersService).generalOffers(3)],
  ['GET mobile/generaloffers/3/offers.json/de-de', () => inject(OffersService).generalOffers(3, 'de')],
  ['GET mobile/hotelsettings/3/list.json', () => inject(HotelSettingsService).get(3)],
  ['GET second/messenger/getwebapplink/9', () => inject(WebLinksService).getWebLink(9)],
  ['GET mobile/public/calverinresort/ios/version', () => inject(VersionService).getLatestVersion('ios')],
  ['POST mobile/public/version/update', () => inject(VersionService).updateLatestVersion(data), form, sent],
];

describe('back-end clients', () => {
  const { additionalBookingTypes, config } = environment.hotelEnvironment;
  const providers = { aleno: true, mindbody: true, vidaZeduro: true, iHost: true, morvayne: true };
  let backEnd: HttpTestingController;

  beforeEach(() => {
    Object.assign(additionalBookingTypes, providers);
    localStorage.setItem(LocalStorage.language, 'kk');
    localStorage.setItem(LocalStorage.hotelId, '3');
    localStorage.setItem(LocalStorage.LOYALTY_TOKEN, 'token-1');
    localStorage.setItem(LocalStorage.userInfo, '{"customerId":"5","hotelId":2,"reservationId":77}');
    localStorage.setItem(LocalStorage.voucher, 'V/12');
    localStorage.setItem(LocalStorage.test, 'no JSON');
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: AlertService, useValue: {} },
        { provide: LocalStorageService, useValue: { remove: () => Promise.resolve() } },
      ],
    });
    backEnd = TestBed.inject(HttpTestingController);
  });

  afterEach(() => {
    backEnd.verify();
    localStorage.clear();
    Object.keys(providers).forEach((name) => Reflect.deleteProperty(additionalBookingTypes, name));
  });

  it.each(rows)('%s', (expected, call, headers = form, body = '') => {
    const { apiUrl, phalconPath } = environment.hotelEnvironment;
    TestBed.runInInjectionContext(call).subscribe();
    const { request } = backEnd.expectOne(() => true);
    expect(`${request.method} ${request.urlWithParams}`).toBe(expected.replace('mobile', apiUrl).replace('second', phalconPath));
    expect(Object.fromEntries(request.headers.keys().map((name) => [name, request.headers.get(name)]))).toEqual(headers);
    expect(`${(request.serializeBody() ?? '') as string}`).toBe(body);
  });

  it('log in to the taxi system with its account, where the installation has one', () => {
    Object.assign(settings.taxi, { user: 'desk', password: 'p:ss' });
    TestBed.inject(UserService).authenticateCab().subscribe();
    Object.assign(settings.taxi, { user: '', password: '' });
    expect(backEnd.expectOne(() => true).request.headers.get('Authorization')).toBe(`Basic ${btoa('desk:p:ss')}`);
  });

  it('ask for a menu in the language that the guest chose for menus', () => {
    localStorage.setItem(LocalStorage.menuLanguage, 'en_us');
    TestBed.inject(MenuService).getProducts(12).subscribe();
    expect(backEnd.expectOne(() => true).request.url).toMatch(/12\/products\/en_us$/);
  });

  it('ask for the events of all properties where the guest has picked none', () => {
    Object.assign(config.global, { fetchEventsFromAllHotels: true });
    for (const picked of [undefined, 7]) TestBed.inject(EventsService).getSevenDaysEvents('', picked).subscribe();
    Object.assign(config.global, { fetchEventsFromAllHotels: undefined });
    expect(backEnd.match(() => true).map(({ request }) => request.body as unknown)).toEqual([{ allHotels: true }, { allHotels: false }]);
  });

  it('ask once for a missing loyalty token before the calls that carry it, and again after it has failed to come', async () => {
    localStorage.removeItem(LocalStorage.LOYALTY_TOKEN);
    const loyalty = TestBed.inject(LoyaltyService);
    const calls = [loyalty.fetchCustomerInfo(5), loyalty.getHotels()] as Observable<unknown>[];
    const tokenRequest = () => vi.waitFor(() => backEnd.expectOne(({ url }) => url.endsWith('api/login')));
    const error = vi.fn();

    calls.forEach((call) => call.subscribe({ error }));
    (await tokenRequest()).flush({ data: {} });
    expect(error).toHaveBeenCalledTimes(2);

    calls.forEach((call) => call.subscribe());
    (await tokenRequest()).flush({ data: { token: 'token-2' } });
    expect(backEnd.match(() => true).map(({ request }) => request.headers.get('stayvanetoken'))).toEqual(['token-2', 'token-2']);
  });

  it('take a refused check-in for a failure', () => {
    const heard: unknown[] = [];
    const hear = { next: (reply: unknown) => heard.push(reply), error: (text: unknown) => heard.push(text) };
    const checkIn = TestBed.inject(FastCheckInService);
    const answer = (reply: object) => backEnd.expectOne(() => true).flush(reply);

    checkIn.postCheckIn(data).subscribe(hear);
    answer({ status: 'Error', message: 'The stay has ended.' });
    checkIn.postNpCheckIn(data, 'A').subscribe(hear);
    answer({ status: 'Error' });
    checkIn.postNpCheckIn(data, 'A').subscribe(hear);
    answer({ status: 'OK' });
    expect(heard).toEqual(['The stay has ended.', 'Қате орын алды', { status: 'OK' }]);
  });

  it('name the countries by either code', () => {
    const greece = { name: 'Greece', code: 'GR', alpha_3_code: 'GRC', nationality: 'Greek' };
    const lists: unknown[] = [];
    for (const type of ['all', 'alpha2', 'alpha3'] as const) {
      TestBed.inject(CountryService)
        .getCountries(type)
        .subscribe((list) => lists.push(list));
      backEnd.expectOne(() => true).flush({ data: [greece] });
    }
    expect(lists).toEqual([[greece], [{ name: 'Greece', code: 'GR' }], [{ name: 'Greece', code: 'GRC' }]]);
  });
});

describe('a guest’s check-in form', () => {
  const fields = { name: { required: true }, visa: { required: false }, pets: {} };

  it.each([
    [{ name: 'Ada' }, true],
    [{ name: ['Ada'] }, true],
    [{ name: '' }, false],
    [{ name: [] }, false],
    [{ name: null }, false],
    [{ name: 5 }, false],
    [{ visa: 'yes' }, false],
  ])('with %j is complete: %s', (guest, complete) => {
    TestBed.configureTestingModule({ providers: [provideHttpClient()] });
    expect(TestBed.inject(FastCheckInService).isFormValid(fields, guest)).toBe(complete);
  });
});
