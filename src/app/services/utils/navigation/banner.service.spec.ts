import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { AlertService } from '../dialogs/alert.service';
import { ModalService } from '../dialogs/modal.service';
import { ScreenService } from '../routing/screen.service';
import { SessionState } from '../session/session-state.service';
import { BannerService } from './banner.service';

@Component({ template: '' })
class AnyPage {}

const TODAY = '2030-06-01';
const seen = { hotelId: '1', tipHotelId: '1', offerHotelId: '1', 'todt-last-date': TODAY, 'oodt-last-date': TODAY };

describe('BannerService', () => {
  const { global } = environment.hotelEnvironment.config;
  const modals = { open: vi.fn() };
  const screens = { open: vi.fn() };
  const alerts = { presentAlertMessage: vi.fn() };
  let banners: BannerService;
  let http: HttpTestingController;

  beforeEach(() => {
    vi.resetAllMocks();
    vi.useFakeTimers({ now: new Date(`${TODAY}T12:00:00`) });
    localStorage.clear();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideRouter([{ path: '**', component: AnyPage }]),
        provideTranslateService(),
        { provide: AlertService, useValue: alerts },
        { provide: ModalService, useValue: modals },
        { provide: ScreenService, useValue: screens },
      ],
    });
    banners = TestBed.inject(BannerService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => {
    vi.useRealTimers();
    Object.assign(global, { bannerOverScreen: false });
  });

  it.each<[string, Record<string, string>, string[]]>([
    ['asks at the first start', {}, ['tip', 'offer']],
    ['asks no more on a day that has shown both', seen, []],
    ['asks again for another property', { ...seen, hotelId: '2' }, ['tip', 'offer']],
    ['asks again on another day', { ...seen, 'todt-last-date': '2030-05-31' }, ['tip']],
    ['asks each time where the back end said so', { ...seen, ootdShowItAgain: '1' }, ['offer']],
  ])('%s', (_name, stored, asked) => {
    Object.assign(localStorage, stored);
    banners.startChecking();
    expect(http.match(() => true).map(({ request }) => /(tip|offer)perday/.exec(request.url)?.[1])).toEqual(asked);
  });

  it('tells a guest who asks of a day without a tip, and nobody else', () => {
    for (const asks of [false, true]) {
      banners.fetchTipOfTheDay(asks);
      http.expectOne(() => true).flush({ result: [] });
      expect(alerts.presentAlertMessage).toHaveBeenCalledTimes(asks ? 1 : 0);
    }
    expect(localStorage.getItem('todt-last-date')).toBeNull();
  });

  it('gives up the tip of a property that the guest leaves', () => {
    banners.fetchTipOfTheDay(true);
    TestBed.inject(SessionState).propertyLeft();
    expect(http.expectOne(() => true).cancelled).toBe(true);
  });

  it('leads on to the screen from its banner, or at once without one', async () => {
    await banners.checkForBanner({ Banner: 'wine.jpg' }, ['/spa']);
    expect(modals.open.mock.lastCall?.[1]).toMatchObject({ bannerImage: 'wine.jpg', destination: ['/spa'] });
    expect(screens.open).not.toHaveBeenCalled();
    await banners.checkForBanner({}, ['/spa']);
    expect(screens.open).toHaveBeenCalledExactlyOnceWith('/spa');
  });

  it('shows a late banner over its screen only, and never leads there twice', async () => {
    Object.assign(global, { bannerOverScreen: true });
    for (const leaves of [false, true]) {
      modals.open.mockClear();
      await banners.checkForBanner({ banner: 'wine.jpg', delayTime: 3000 }, ['/spa']);
      if (leaves) await TestBed.inject(Router).navigateByUrl('/away');
      await vi.advanceTimersByTimeAsync(3000);
      await vi.dynamicImportSettled();
      expect(modals.open).toHaveBeenCalledTimes(leaves ? 0 : 1);
    }
    expect(screens.open).toHaveBeenCalledTimes(2);
  });
});
