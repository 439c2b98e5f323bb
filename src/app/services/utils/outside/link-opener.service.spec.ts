/*
 * Drives the link opener from a tapped address to the call that opens a page or a screen, with the
 * real URL builders and stubs for the services around them. Tests vary three things: the shared
 * property configuration, the guest's records and the link's source. Both the configuration and
 * the mocks outlive a test, so the setup before each test resets them, and the configuration is
 * put back at the end.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { defer, of, throwError } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { BookingRecord, GlobalRecord } from '../../../configurations/model';
import type { CurrentGuestInfo, ProfileInfo, UserInfo } from '../../../models/login';
import { DinnerReservationsService } from '../../api/dinner-reservations.service';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';
import { PermissionDeviceService } from '../device/permission-device.service';
import { AlertService } from '../dialogs/alert.service';
import { ModalService } from '../dialogs/modal.service';
import { ZelmarService } from '../page-tree/zelmar.service';
import { ScreenService } from '../routing/screen.service';
import { EncryptionService } from './encryption.service';
import { LinkOpenerService, type LinkSource } from './link-opener.service';

const login: UserInfo = { customerId: 'C5', reservationId: 77, bookingNoOrigin: '4711', checkin: '2030-06-10' };
/**
 * The room differs from the one in the stay, so an expected address shows which record it was read
 * from: the taxi link has 2%2F14 from here, the excursion link 214 from the stay.
 */
const profile: ProfileInfo = { name: 'Zoë & Co', surname: 'de la Cruz', email: 'a+b@c.example', roomNumber: '2/14', mobile: '+30 1' };
const stay: CurrentGuestInfo = { roomNumber: '214', ratePlanName: 'Half board', checkin: '2030-06-10', checkout: '2030-06-17' };

describe('LinkOpenerService', () => {
  const { config } = environment.hotelEnvironment;
  // The global settings need a copy because the tests empty that object in place; the booking
  // settings are only swapped as a whole, so a reference is enough.
  const original = { global: { ...config.global }, booking: config.booking };
  const browser = { open: vi.fn() };
  const screens = { open: vi.fn() };
  const alerts = { presentTwoButtonAlert: vi.fn(), presentFailure: vi.fn(), presentAlertMessageForLocationAccessNeeded: vi.fn() };
  const modals = { open: vi.fn() };
  const dinner = { getExternalCustomerIds: vi.fn() };
  const permissions = { grantLocationPermission: vi.fn() };
  let guest: { login: UserInfo | null; profile: ProfileInfo | null; stay: CurrentGuestInfo | null };
  let opener: LinkOpenerService;

  // The opener takes its reference to config.global when its module loads, so the object must be
  // emptied and refilled, not replaced. Leaving out the booking argument clears those settings.
  const use = (global: GlobalRecord, booking?: BookingRecord): void => {
    Object.keys(config.global).forEach((key) => Reflect.deleteProperty(config.global, key));
    Object.assign(config.global, global);
    Object.assign(config, { booking });
  };

  // Gives the address handed to the browser or, if there was none, the screen. Calls accumulate
  // within a test, so once the browser has opened something, a later screen would go unnoticed:
  // expect the screen first.
  const opened = async (url: string, road?: LinkSource): Promise<unknown> => {
    await opener.open(url, road);
    return browser.open.mock.lastCall?.[0] ?? screens.open.mock.lastCall?.[0];
  };

  beforeEach(() => {
    // Removes return values as well as recorded calls, so each test must set the replies it needs.
    vi.resetAllMocks();
    vi.spyOn(window, 'open').mockReturnValue(null);
    // Only Date is faked, so the clock stands still for the booking window while real timers keep
    // running.
    vi.useFakeTimers({ now: new Date('2030-06-01T12:00:00Z'), toFake: ['Date'] });
    localStorage.clear();
    use({});
    guest = { login, profile, stay };
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: BrowserService, useValue: browser },
        { provide: ScreenService, useValue: screens },
        { provide: AlertService, useValue: alerts },
        { provide: ModalService, useValue: modals },
        { provide: DinnerReservationsService, useValue: dinner },
        { provide: PermissionDeviceService, useValue: permissions },
        { provide: EncryptionService, useValue: { encode: (value: string) => `<${value}>` } },
        { provide: ZelmarService, useValue: { getZelmarConfig: () => ({ globals: { hotelName: 'Bay & Hill Resort' } }) } },
        {
          provide: UserService,
          useValue: {
            // These stubs read the guest variable when called, so a test can replace the records
            // after the opener has been created.
            isLoggedIn: () => !!guest.login,
            getUserInfo: () => guest.login,
            getProfileInfo: () => guest.profile,
            getCurrentGuestInfo: () => guest.stay,
            // Acts as a record that arrives late: a missing profile is filled in on subscription,
            // not when the method is called. A profile that is already there stays, even without
            // an e-mail address.
            whenProfile: () => defer(() => of((guest.profile ??= profile))),
            authenticateCab: () => of({ data: { token: 't/k' } }),
          },
        },
      ],
    });
    opener = TestBed.inject(LinkOpenerService);
  });

  // The configuration object belongs to the environment module, so changes left in it would reach
  // other code that shares the module.
  afterAll(() => {
    vi.useRealTimers();
    use(original.global, original.booking);
  });

  // The first address stays as it is because it contains none of the words that mark a guest-data
  // page. In the survey row, roomType is a known key without a value and becomes empty, while the
  // unknown {#other#} is kept. The aleno row keeps old%20town without double-encoding, and its
  // comment has no hotelName, which holds only while the environment sets none.
  it.each<[string, string, string]>([
    ['an address as it is', 'https://x.example/a?b={#firstName#}', 'https://x.example/a?b={#firstName#}'],
    [
      'placeholders filled and encoded',
      'https://x.example/survey?n={#firstName#}&r={#resId#}&h={#hotel#}&e={#email#}&t={#roomType#}&x={#other#}',
      'https://x.example/survey?n=Zo%C3%AB%20%26%20Co&r=77&h=Bay_%26_Hill_Resort&e=a%2Bb%40c.example&t=&x={#other#}',
    ],
    [
      'aleno',
      'https://x.example/?integrationType=aleno&place=old%20town',
      'https://x.example/?integrationType=aleno&place=old%20town&firstName=Zo%C3%AB%20%26%20Co&lastName=de%20la%20Cruz&email=a%2Bb%40c.example' +
        `&comment=${encodeURIComponent('Room:214,rateplan:Half board,checkin:2030-06-10,checkout:2030-06-17')}`,
    ],
    [
      'VidaZeduro',
      'https://vidazeduro.example/?a=1',
      'https://vidazeduro.example/?a=1&guestId=C5&firstName=Zo%C3%AB%20%26%20Co&lastName=de%20la%20Cruz&email=a%2Bb%40c.example&mobile=%2B30%201&room=214',
    ],
    [
      'iHost',
      'https://ihost.example/?a=1',
      'https://ihost.example/?a=1&firstName=Zo%C3%AB%20%26%20Co&lastName=de%20la%20Cruz&email=a%2Bb%40c.example&other=&externalCustomerId=C5',
    ],
    ['a taxi', 'https://x.example/taxi_app', 'https://x.example/taxi_app/t/k/C5/Zo%C3%AB%20%26%20Co%20de%20la%20Cruz,%20Room%20:%202%2F14'],
    ['a table', 'https://x.example/dinner_reservations/', 'https://x.example/dinner_reservations/externalCustomer-withoutRestaurant/E9'],
  ])('opens %s', async (_name, url, address) => {
    permissions.grantLocationPermission.mockResolvedValue(true);
    // An empty foreignReservationId counts as missing, so the path takes the external kind and
    // ends in E9.
    dinner.getExternalCustomerIds.mockReturnValue(of({ result: { foreignReservationId: '', didorazExternal: 'E9' } }));
    expect(await opened(url)).toBe(address);
    expect(browser.open).toHaveBeenCalledTimes(1);
  });

  // System names must stand as whole words outside the query: bay_dinner_reservations and a name
  // after "#" count, minihostel and ?from=ihost don't. Guest-data words match anywhere in the
  // address, but /menus/spa has no placeholder to fill, so it comes out unchanged.
  it.each<[string, boolean]>([
    ['https://guests.example/apps/vidazeduro/index_bycategory.html?tag=1&category=3', true],
    ['https://guests.example/vidazeduro/activities?hotel=gorvath', true],
    ['https://tables.example.com/dinner_reservations/', true],
    ['https://tables.example.com/bay_dinner_reservations/', true],
    ['https://tables.example.com/app?hotel=1#/dinner_reservations/', true],
    ['https://booking.ihost.example/', true],
    ['https://cars.example/taxi_app', true],
    ['https://any.example/?integrationType=aleno', true],
    ['https://guestportal.example.com/?e={#email#}', true],
    ['https://spa.example.com/?e={#email#}', true],
    ['https://survey.example.com/?e={#email#}', true],
    ['https://any.example/dessarine_restaurant_bookings?e={#email#}', true],
    ['https://any.example/querrow_timeslots?e={#email#}', true],
    ['https://tamsora.example/menus/spa', false],
    ['https://minihostel.example/', false],
    ['https://partner.example/minihostel', false],
    ['https://partner.example/rooms?from=ihost', false],
  ])('%s gets the guest’s data: %s', async (url, gets) => {
    permissions.grantLocationPermission.mockResolvedValue(true);
    dinner.getExternalCustomerIds.mockReturnValue(of({ result: { didorazExternal: 'E9' } }));
    expect((await opened(url)) !== url).toBe(gets);
  });

  // The first three sources follow the property's redirect path; tile and flowButton bring their
  // own login route, which takes precedence.
  it.each<[LinkSource, string]>([
    ['link', '/members'],
    ['button', '/members'],
    ['plain', '/members'],
    ['tile', '/log-in'],
    ['flowButton', '/sign-in'],
  ])('sends a stranger from a %s to a restricted address to log in', async (road, screen) => {
    use({ restrictedUrls: ['club'], authGuardRedirectPath: '/members' });
    guest = { login: null, profile: null, stay: null };
    expect(await opened('https://x.example/club.pdf', road)).toBe(screen);
    guest = { login, profile, stay };
    expect(await opened('https://x.example/club.pdf', road)).toBe('https://x.example/club.pdf');
  });

  // Whole days are counted from noon on 1 June and must be below 14: 21 June is 19.5 days away,
  // rounded down to 19, and fails; 14 June gives 12 and passes. A past check-in gives a negative
  // number and passes too, while a missing one fails.
  it.each<[string, string | undefined, boolean]>([
    ['too far ahead', '2030-06-21', false],
    ['near', '2030-06-14', true],
    ['begun last week', '2030-05-25', true],
    ['none', undefined, false],
  ])('asks for a near stay: %s', async (_name, checkin, may) => {
    use({ restrictBookingDaysPrior: 14, restrictedUrls: ['club'] });
    guest.login = { ...login, checkin };
    // A link needs a near stay for any address, a button only for a restricted one, so both pairs
    // must give the same result.
    for (const [url, road] of [
      ['https://x.example/', 'link'],
      ['https://x.example/club', 'button'],
    ] as const) {
      browser.open.mockClear();
      await opener.open(url, road);
      expect(browser.open).toHaveBeenCalledTimes(may ? 1 : 0);
    }
    // An unrestricted address opens from a button whatever the stay. The loop ended on the club
    // address, so an earlier call can't satisfy this check.
    await opener.open('https://x.example/', 'button');
    expect(browser.open).toHaveBeenLastCalledWith('https://x.example/');
  });

  it('puts the code of the reservation into the addresses that the property names', async () => {
    const encodingSettings = { salt: 's', minLenght: 0, alphabet: 'a' };
    use({
      advertUrls: { replace: [{ urlContains: 'check', replaceKey: '{#id#}', withUserInfoKey: 'bookingNoOrigin', encodingSettings }] },
    });
    // The encoder stub wraps its input in angle brackets, which shows that bookingNoOrigin was the
    // value encoded. The next address lacks "check", and the last guest lacks the booking number,
    // so both keep their placeholder.
    expect(await opened('https://check.example/{#id#}', 'flowButton')).toBe('https://check.example/reg/<4711>');
    expect(await opened('https://other.example/{#id#}', 'flowButton')).toBe('https://other.example/{#id#}');
    guest.login = { customerId: 'C5' };
    expect(await opened('https://check.example/{#id#}', 'flowButton')).toBe('https://check.example/{#id#}');
  });

  it('waits for the guest’s records where they are still on their way', async () => {
    guest = { login, profile: null, stay: null };
    expect(await opened('https://x.example/survey?n={#firstName#}')).toBe('https://x.example/survey?n=Zo%C3%AB%20%26%20Co');
  });

  it('asks once for the e-mail address that a guest page needs', async () => {
    use({}, { askForEmailIfDoesNotExistForGuestPortal: true });
    guest.profile = { name: 'Ada' };
    const url = 'https://guestportal.example/?e={#email#}';
    // The blank answer is trimmed to nothing, so no page opens and nothing is stored. The second
    // answer is stored trimmed, and the third tap reads it from local storage: three taps, two
    // dialogs.
    modals.open.mockResolvedValueOnce('  ').mockResolvedValueOnce(' ada@x.example ');
    expect(await opened(url)).toBeUndefined();
    const filled = 'https://guestportal.example/?e=ada%40x.example';
    expect([await opened(url), await opened(url)]).toEqual([filled, filled]);
    expect(modals.open).toHaveBeenCalledTimes(2);
  });

  it('opens a PDF of the guest pages without asking for it', async () => {
    use({}, { askForEmailIfDoesNotExistForGuestPortal: true });
    guest.profile = { name: 'Ada' };
    // The PDF ending is tested before the guest's data is looked at. If the dialog did open, its
    // mock would give no address and nothing would be opened.
    expect(await opened('https://guestportal.example/rules.pdf')).toBe('https://guestportal.example/rules.pdf');
  });

  it('stays and says so when an outside system fails', async () => {
    dinner.getExternalCustomerIds.mockReturnValue(throwError(() => 'Not now.'));
    await opener.open('https://x.example/dinner_reservations/');
    expect(alerts.presentFailure).toHaveBeenCalledExactlyOnceWith('Not now.');
    // The failed request leaves no address, so the opener stops before both the browser and the
    // login screen.
    expect([browser.open, screens.open].map((open) => open.mock.calls.length)).toEqual([0, 0]);
  });
});
