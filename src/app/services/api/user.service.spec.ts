/*
 * Drives UserService through logging in, logging out, losing a session and renewing a remembered
 * login, with a fake back end that answers by hand. The order of the answers is the point of most
 * cases: a test holds a reply back, does something else, then lets it arrive. Storage and the
 * remembered login are shared between the steps of a test and reset before the next.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { environment } from '../../../environments/environment';
import type { LoginForm, LoginRequest } from '../../models/login';
import { GlobalService } from '../utils/session/global.service';
import { LocalStorageService } from '../utils/session/local-storage.service';
import { RememberedLogin } from '../utils/session/remembered-login.service';
import { SessionState } from '../utils/session/session-state.service';
import { UserService } from './user.service';

const ROOM: LoginForm = { room: '214', surname: 'Marlow', loginType: 'room' };
/**
 * The password holds characters that have a meaning of their own in a form body, so it arrives
 * intact only if it is encoded.
 */
const NAME: LoginForm = { nickname: 'theo', password: 'a+b&c%', loginType: 'user' };

describe('UserService', () => {
  let http: HttpTestingController;
  let users: UserService;
  // What the fake below remembers; tests read it and also set it directly.
  let held: LoginRequest | null;

  // Seals to plain JSON, so that hold can turn the text back into the request.
  const remembered = {
    // A getter, because the value has to follow the variable and not its state when the object was
    // made.
    get isHeld() {
      return !!held;
    },
    hold: (sealed: string | null) => (held = sealed ? (JSON.parse(sealed) as LoginRequest) : null),
    seal: (request: LoginRequest) => Promise.resolve(JSON.stringify(request)),
    read: () => Promise.resolve(held),
  };

  const answer = (path: string, body: object): string => {
    // Takes all matching requests out of the queue and answers the first. The path may be a
    // fragment: /login_ fits both /login_room and /login_check.
    const [request] = http.match(({ url }) => url.includes(path));
    expect(request, path).toBeDefined();
    request!.flush(body);
    return request!.request.body as string;
  };

  const logIn = async (form: LoginForm, customerId: string, remember = false): Promise<string> => {
    users.logIn(form, remember).subscribe();
    answer('/login_form', { result: { csrf: 'token' } });
    // Found at once, so the log-in request has to follow directly on the answer with the token.
    const body = answer('/login_', { result: { nor: '1', customerId, checkin: '2030-05-01' } });
    // The login isn't expected to be held at once after the reply; waiting here lets the tests
    // build on it.
    await vi.waitFor(() => expect(users.getUserInfo()?.customerId).toBe(customerId));
    return body;
  };

  beforeEach(() => {
    held = null;
    // Storage outlives the test module, so a former test's login would otherwise be found by the
    // next.
    localStorage.clear();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideRouter([]),
        { provide: LocalStorageService, useValue: { set: () => Promise.resolve(), remove: () => Promise.resolve() } },
        { provide: RememberedLogin, useValue: remembered },
      ],
    });
    http = TestBed.inject(HttpTestingController);
    users = TestBed.inject(UserService);
  });

  it('sends what the guest typed, in order and intact', async () => {
    localStorage.setItem('hotelId', '3');
    // The whole body is compared, which fixes the order of the fields as well. The device token is
    // the one sent while no fcmToken is set.
    expect(await logIn(ROOM, '1')).toBe(
      '_csrf_token=token&hotelId=3&device=ionic&devicetoken=fffff&room=214&surname=Marlow&loginType=room',
    );
    expect(await logIn(NAME, '2')).toContain('&nickname=theo&password=a%2Bb%26c%25&loginType=user');
  });

  it.each([
    ['the phone', '', [new Date(2030, 4, 1), new Date(2030, 4, 8)]],
    ['the property', 'GMT+14:00', [new Date('2030-05-01T00:00+14:00'), new Date('2030-05-08T00:00+14:00')]],
  ])(
    'takes missing stay dates from the next reservation, by the clock of %s, and does without where it has none',
    async (_, zone, stay) => {
      const { global } = environment.hotelEnvironment.config;
      const { hotelTimezone } = global;
      // The configuration is one object shared by the whole run, so the changed zone has to be put
      // back even if the test fails.
      onTestFinished(() => void Object.assign(global, { hotelTimezone }));
      Object.assign(global, { hotelTimezone: { 3: zone } });
      localStorage.setItem('hotelId', '3');
      await logIn(NAME, '2');
      // The back end counts in seconds. At GMT+14:00, midnight on 1 May is 10:00 UTC on 30 April,
      // so reading it by a clock in UTC would give the wrong day.
      const [arrival, departure] = stay.map((midnight) => midnight.getTime() / 1000);
      // The first round has a reservation without dates. It must neither fail nor keep the second
      // round from asking again.
      for (const dates of [{}, { checkInDateTimestamp: arrival, checkOutDateTimestamp: departure }]) {
        users.getCheckInDates();
        answer('activereservations/active', { active: [] });
        answer('activereservations/upcoming', { upcoming: [{ reservationId: 7, room: '310', ...dates }, { reservationId: 8 }] });
        answer('getbookinginfo/7', { data: { reservationSurname: 'Lindqvist' } });
      }
      // The log-in reply has neither a reservation id nor a checkout; both come from the first
      // upcoming reservation.
      expect(users.getUserInfo()).toMatchObject({ reservationId: 7, checkin: '2030-05-01', checkout: '2030-05-08' });
      expect(localStorage.getItem('roomNumber')).toBe('310');
    },
  );

  it('leaves nothing of a guest who logs out while replies are pending', async () => {
    await logIn(ROOM, '1');
    // Taken out while still unanswered, so that their replies can arrive after the logout.
    const [profile, guest] = ['show.json', 'currentguest.json'].map((path) => http.expectOne(({ url }) => url.includes(path)));
    users.logout().subscribe();
    answer('/logout', { result: { nor: '1' } });
    // Flushing a cancelled request throws, so the service has to leave these running and disregard
    // what they bring.
    profile!.flush({ result: { nor: '1', name: 'Ada' } });
    guest!.flush({ result: { roomNumber: '214' } });
    expect(users.getProfileInfo()).toBeNull();
    // Compares the full list of keys, so anything else left in storage fails the test.
    expect(Object.keys(localStorage)).toEqual(['lastCustomerId']);
  });

  it('ends the former session before the next log-in, and no session of a guest who logs in', async () => {
    vi.spyOn(document, 'hidden', 'get').mockReturnValue(false);
    await logIn(ROOM, '1');
    // Demands exactly one open logout and lets it fail as a network error.
    const fail = () => http.expectOne(({ url }) => url.endsWith('/logout')).error(new ProgressEvent('error'));
    users.logout().subscribe();
    fail();
    // Coming back online has to repeat the failed logout, which the next call of fail then finds.
    dispatchEvent(new Event('online'));
    fail();
    users.logIn(NAME).subscribe();
    // The log-in waits while the former session's logout is open, and goes ahead once that has
    // ended, even in failure.
    http.expectNone(({ url }) => url.endsWith('/login_form'));
    fail();
    dispatchEvent(new Event('online'));
    answer('/login_form', { result: { csrf: 'token' } });
    answer('/login_check', { result: { nor: '1', customerId: '2' } });
    await vi.waitFor(() => expect(users.isLoggedIn()).toBe(true));
    dispatchEvent(new Event('online'));
    // Also catches a logout sent by the earlier online event in the middle of the log-in, as it
    // would still be open.
    http.expectNone(({ url }) => url.endsWith('/logout'));
  });

  it('keeps for a guest whose session was lost what another guest may not find', async () => {
    const emptied = vi.fn();
    TestBed.inject(SessionState).onGuestChange(emptied);
    await logIn(ROOM, '1', true);
    localStorage.setItem('sclakCodes', '["1"]');
    users.onSessionLost();
    await logIn(ROOM, '1', true);
    // The same customer returns: the codes survive and the callback for a change of guest hasn't
    // run.
    expect([localStorage.getItem('sclakCodes'), emptied.mock.calls.length]).toEqual(['["1"]', 0]);

    users.onSessionLost();
    await logIn(NAME, '2');
    // Customer 2 follows customer 1, so the codes, the mark of a room login and the remembered
    // login are gone.
    expect([localStorage.getItem('sclakCodes'), localStorage.getItem('loggedInWithRoom'), held]).toEqual([null, null, null]);
    expect(emptied).toHaveBeenCalledOnce();
  });

  it('lets a guest in who logs in before the check of the start, also where the success mark is a number', async () => {
    users.logIn(ROOM).subscribe();
    answer('/login_form', { result: { csrf: 'token' } });
    // Falls between the token and the log-in reply, and must not undo the log-in that is under
    // way.
    users.onLoginCheck();
    answer('/login_room', { result: { nor: 1, customerId: '1' } });
    await vi.waitFor(() => expect(users.isLoggedIn()).toBe(true));
  });

  it('renews a remembered login also after a failed logout, with the phone’s present push token', async () => {
    // Both the old form token and the old device token have to be replaced in the renewed request,
    // while the typed name stays.
    held = { _csrf_token: 'old', hotelId: 3, device: 'ionic', devicetoken: 'fffff', ...NAME };
    users.setUserInfo({ customerId: '2' });
    TestBed.inject(GlobalService).set('fcmToken', 'push');
    users.onLoginCheck();
    // Stored user info doesn't count as a login until the renewal has succeeded.
    expect(users.isLoggedIn()).toBe(false);
    http.expectOne(({ url }) => url.endsWith('/logout')).flush(null, { status: 500, statusText: 'Failed' });
    // The answer throws while there is no such request, so waitFor repeats it until the renewal
    // has asked for a token.
    await vi.waitFor(() => answer('/login_form', { result: { csrf: 'fresh' } }));
    expect(answer('/login_check', { result: { nor: '1', customerId: '2' } })).toContain(
      '_csrf_token=fresh&hotelId=3&device=ionic&devicetoken=push&nickname=theo&',
    );
    await vi.waitFor(() => expect(users.isLoggedIn()).toBe(true));
  });
});
