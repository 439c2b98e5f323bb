import { inject, Injector, Service } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { lightFormat } from 'date-fns/lightFormat';
import { defer, filter, forkJoin, from, fromEvent, map, Observable, of, switchMap, take, tap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { settings } from '../../../environments/settings';
import { LocalStorage } from '../../constants/local-storage';
import type { CurrentGuestInfo, LoginForm, LoginOutcome, LoginRequest, LoginResult, ProfileInfo, UserInfo } from '../../models/login';
import { sha1 } from '../utils/backend/sha1';
import { lateAlerts } from '../utils/dialogs/late-alerts';
import { appLanguage } from '../utils/language/language';
import { ZelmarService } from '../utils/page-tree/zelmar.service';
import { GlobalService } from '../utils/session/global.service';
import { LocalStorageService } from '../utils/session/local-storage.service';
import { RememberedLogin } from '../utils/session/remembered-login.service';
import { SessionState } from '../utils/session/session-state.service';
import { storedHotel } from '../utils/session/stored-hotel';
import { StoredRecord } from '../utils/session/stored-record';
import { GuestRecords } from './guest-records';
import { MyRoomReservationsService } from './my-room-reservations';

const { config, hotelSpecificTNC, privacyPolicy, termsAndConditions } = environment.hotelEnvironment;

const LOGIN_PAGES = ['log-in', 'sign-in'];

const whenOnline = (): Observable<unknown> => (navigator.onLine ? of(null) : fromEvent(window, 'online').pipe(take(1)));

const stateOf = (result: LoginResult): LoginOutcome['state'] => {
  const { restrictLogInByCustomerType, showPendingVerificationPageAfterLogin } = config.login ?? {};
  if (result.nor === '3' && showPendingVerificationPageAfterLogin) return 'unverified';
  if (result.nor !== '1') return 'refused';
  return restrictLogInByCustomerType && result.customerType !== 'Villa' ? 'restricted' : 'loggedIn';
};

/** The guest's login: how it begins, who it is, and what it leaves behind. */
@Service()
export class UserService extends GuestRecords {
  private readonly global = inject(GlobalService);
  private readonly injector = inject(Injector);
  private readonly reservations = inject(MyRoomReservationsService);
  private readonly remembered = inject(RememberedLogin);
  private readonly session = inject(SessionState);
  private readonly store = inject(LocalStorageService);
  private readonly trees = inject(ZelmarService);
  private readonly nav = inject(NavController);
  private readonly router = inject(Router);

  /** Null while nobody is logged in. */
  readonly userInfo = new StoredRecord<UserInfo>(LocalStorage.userInfo);
  readonly profileInfo = new StoredRecord<ProfileInfo>(LocalStorage.profileInfo);
  readonly currentGuestInfo = new StoredRecord<CurrentGuestInfo>(LocalStorage.currentGuestInfo);

  readonly isLoggedIn = () => !!this.userInfo.value;
  readonly getUserInfo = () => this.userInfo.value;
  readonly getProfileInfo = () => this.profileInfo.value;
  readonly getCurrentGuestInfo = () => this.currentGuestInfo.value;
  readonly setUserInfo = (info: UserInfo | null) => this.userInfo.next(info);
  readonly setProfileInfo = (info: ProfileInfo | null) => this.profileInfo.next(info);
  readonly setCurrentGuestInfo = (info: CurrentGuestInfo | null) => this.currentGuestInfo.next(info);

  readonly findPP = () => this.document('privacyPolicy', privacyPolicy);
  readonly findTNC = () => this.document('termsAndConditions', termsAndConditions);

  /** Logs a guest in. A later log-in or log-out takes the place of this one, which then ends without an outcome. */
  logIn(form: LoginForm, remember = false): Observable<LoginOutcome> {
    return defer(() => {
      this.session.newLogin();
      const hotelId = Number(storedHotel());
      return this.submit({ _csrf_token: '', hotelId, device: 'ionic', devicetoken: 'fffff', ...form }, remember);
    }).pipe(
      tap(({ state }) => {
        if (state === 'loggedIn' && config.global.fetchRoomIfNotActive) this.getRoom();
      }),
    );
  }

  /** Once at the start: renews a remembered login, or asks the back end whether it still holds the present one. */
  onLoginCheck(): void {
    // The guest was faster than the page tree and has begun to log in or out.
    if (this.session.login) return;
    if (!this.remembered.isHeld && !this.isLoggedIn()) return this.forgetLogin();
    // Without a network the guest stays logged in until there is one.
    whenOnline()
      .pipe(this.session.sameLogin())
      .subscribe(() => {
        if (this.remembered.isHeld) return this.renewSession();
        this.healthCheck().subscribe({ error: () => undefined });
        // The request at the log-in may have failed.
        if (!this.profileInfo.value) this.getProfileAndCurrentGuest();
      });
  }

  /** Logs the remembered guest in again. */
  onRelogAction(): void {
    from(this.remembered.read())
      .pipe(switchMap((request) => (request ? this.submit(request, true) : of({ state: 'refused' }))))
      .subscribe({
        next: ({ state }) => this.goOn(state === 'loggedIn'),
        error: (failure: unknown) => {
          void lateAlerts(this.injector).then((alerts) => alerts.presentFailure(failure));
          this.goOn(false);
        },
      });
  }

  getProfileAndCurrentGuest(): void {
    const records = forkJoin([this.getProfile(), this.currentGuest(this.userInfo.value?.reservationId)]);
    this.follow(records, ([{ result: profile }, { result: guest }]) => {
      if (profile.nor === '0') return;
      this.setProfileInfo(profile);
      this.setCurrentGuestInfo(guest);
      void this.store.set(LocalStorage.ROOM_NO, guest.roomNumber);
      void this.store.set(LocalStorage.RATE_PLAN_NAME, guest.ratePlanName);
      void this.store.set(LocalStorage.PMS_RESERVATION_ID, guest.pmsReservationId);
    });
  }

  /** Takes the dates of a login without a stay from the guest's present or next reservation. */
  getCheckInDates(): void {
    const stay = forkJoin([this.reservations.fetchRoomReservations('active'), this.reservations.fetchRoomReservations('upcoming')]).pipe(
      map(([{ active }, { upcoming }]) => active?.[0] ?? upcoming?.[0]),
      filter((reservation) => !!reservation),
      switchMap((reservation) =>
        this.getBookingInfo(reservation.reservationId).pipe(
          map(({ data }) => ({ ...reservation, reservationSurname: data?.reservationSurname })),
        ),
      ),
    );
    this.follow(stay, ({ reservationId, reservationSurname, checkInDateTimestamp, checkOutDateTimestamp, room }) => {
      const [checkin, checkout] = [checkInDateTimestamp, checkOutDateTimestamp].map((seconds) => lightFormat(seconds * 1000, 'yyyy-MM-dd'));
      this.setUserInfo({ ...this.userInfo.value, reservationId, reservationSurname, checkin, checkout });
      if (room) localStorage.setItem(LocalStorage.roomNumber, room);
    });
  }

  /** Asks which stay the login is bound to, after the guest has bound it to another or to none. */
  onUpdateUserInfo(): void {
    this.follow(this.getCsrf(), ({ result }) => {
      const { customerId, reservationId, checkin, checkout, hotelId, bookingNoOrigin, customerType } = result;
      if (!customerId) return;
      this.setUserInfo({ ...this.userInfo.value, customerId, reservationId, checkin, checkout, hotelId, bookingNoOrigin, customerType });
    });
  }

  getRoom(): void {
    this.follow(this.getAdditionalInfo(), ({ result }) => {
      if (result.roomNumber) localStorage.setItem(LocalStorage.roomNumber, result.roomNumber);
    });
  }

  onCreateLoyaltyToken(): void {
    const { client, salt } = settings.loyalty;
    const token = from(sha1(this.userInfo.value?.customerId ?? '')).pipe(
      switchMap((digest) => sha1(digest + salt)),
      switchMap((userId) => this.loyaltyLogin({ API: client, userId })),
    );
    this.follow(token, ({ data }) => {
      if (data?.token) localStorage.setItem(LocalStorage.LOYALTY_TOKEN, data.token);
    });
  }

  /** The guest leaves: nothing of the login stays on the phone. The back end hears of it once the caller subscribes. */
  logout(): Observable<unknown> {
    this.session.forgetGuest();
    return this.autoLogout();
  }

  /** The guest taps a log-out button: the next one gets the phone's language again. */
  signOut(): void {
    localStorage.removeItem(LocalStorage.languageChangedManually);
    this.logout().subscribe();
  }

  /** Logs out where the guest only leaves the property; the back end hears of it if there was a login. */
  leave(): void {
    const wasLoggedIn = this.isLoggedIn();
    const told = this.logout();
    if (wasLoggedIn) told.subscribe();
  }

  /** The login has ended by itself; if it is remembered, the next start renews it. */
  autoLogout(): Observable<unknown> {
    this.forgetLogin();
    if (config.global.needLoginToNavigate) void this.nav.navigateRoot('/');
    return this.endSession();
  }

  /** The back end has let go of the login. */
  onSessionLost(): void {
    if (!this.isLoggedIn()) return;
    if (config.global.needLoginToNavigate) {
      this.trees.leaveProperty();
      void lateAlerts(this.injector).then((alerts) => alerts.presentAlertMessage('Information', 'Your session has been expired'));
    }
    this.autoLogout();
  }

  private renewSession(): void {
    this.forgetLogin();
    this.endSession()
      .pipe(this.session.sameLogin())
      .subscribe(() => this.onRelogAction());
  }

  private forgetLogin(): void {
    this.session.guestLeft();
    this.setUserInfo(null);
    this.setProfileInfo(null);
    this.setCurrentGuestInfo(null);
  }

  private submit(form: LoginRequest, remember: boolean): Observable<LoginOutcome> {
    return this.getCsrf().pipe(
      map(({ result }) => ({ ...form, _csrf_token: result.csrf, devicetoken: this.global.get('fcmToken') ?? form.devicetoken })),
      switchMap((request) =>
        this.loginCheck(request, request.loginType).pipe(
          switchMap(async ({ result }) => {
            const state = stateOf(result);
            const sealed = remember && state === 'loggedIn' ? await this.remembered.seal(request) : null;
            return { request, result, state, sealed };
          }),
        ),
      ),
      this.session.sameLogin(),
      map(({ request, result, state, sealed }) => {
        if (state === 'loggedIn') this.enter(request, result, sealed);
        else if (state === 'restricted') this.logout().subscribe();
        return { state, result };
      }),
    );
  }

  private enter(request: LoginRequest, result: LoginResult, sealed: string | null): void {
    const { customerId, reservationId, checkin, checkout, bookingNoOrigin, customerType, isAnonymized } = result;
    const { devicetoken, device, hotelId, _csrf_token, loginType, room, surname, nickname } = request;
    const customer = String(customerId);
    const last = localStorage.getItem(LocalStorage.lastCustomerId);
    if (last !== customer) this.session.forgetGuest();
    if (last && last !== customer) this.session.guestChanged();
    if (localStorage.getItem(LocalStorage.CUSTOMER_ID) !== customer) localStorage.removeItem(LocalStorage.INVITATION_CODE);
    localStorage.setItem(LocalStorage.lastCustomerId, customer);
    if (room) localStorage.setItem(LocalStorage.loggedInWithRoom, '1');
    else localStorage.removeItem(LocalStorage.loggedInWithRoom);

    this.session.newLogin();
    this.remembered.hold(sealed);
    this.setUserInfo({
      customerId,
      reservationId,
      checkin,
      checkout,
      devicetoken,
      device,
      hotelId,
      _csrf_token,
      loginType,
      room,
      surname,
      nickname,
      bookingNoOrigin,
      customerType,
      isAnonymized,
    });

    if (!checkin && config.global.fetchReservationIfNotActive) this.getCheckInDates();
    if (this.trees.getZelmarConfig()?.globals.loyalty === '1') this.onCreateLoyaltyToken();
    this.getProfileAndCurrentGuest();
  }

  /** Hands on what a request about the guest brings, unless the guest has left meanwhile; a failure leaves all as it is. */
  private follow<T>(request: Observable<T>, next: (reply: T) => void): void {
    request.pipe(this.session.sameLogin()).subscribe({ next, error: () => undefined });
  }

  /** Takes the guest on after a renewal, from where one logs in or chooses a property; elsewhere the guest stays. */
  private goOn(renewed: boolean): void {
    // The app may still be on the way to its first screen.
    const { root, queryParams } = this.router.currentNavigation()?.extractedUrl ?? this.router.parseUrl(this.router.url);
    const page = root.children.primary?.segments[0]?.path ?? '';
    const logsIn = LOGIN_PAGES.includes(page);
    if (renewed) {
      if (logsIn) void this.openAfterLogin(queryParams.path as string | undefined);
      else if (!page || page === 'landing') void this.nav.navigateRoot('/');
    } else if (config.global.needLoginToNavigate && !logsIn) void this.nav.navigateRoot('/');
  }

  /** Takes the guest to where the log-in interrupted, in place of the log-in; an address without a screen leads to the first one. */
  async openAfterLogin(path?: string): Promise<void> {
    await this.nav.navigateRoot(path || '/', { replaceUrl: !!path }).catch(() => this.nav.navigateRoot('/'));
  }

  /** The address of a document of the property, which may have one for each property and language. */
  private document(name: string, fallback = ''): string {
    if (!hotelSpecificTNC) return fallback;
    const language = config.global.availableTranslations && appLanguage() !== 'en' ? appLanguage() : '';
    return hotelSpecificTNC[`${name}${storedHotel()}${language}`] ?? '';
  }
}
