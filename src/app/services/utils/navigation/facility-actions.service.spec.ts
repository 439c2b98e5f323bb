import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import type { BannerLink } from '../../../models/banner-link';
import { MenuService } from '../../api/menu.service';
import { ReservationsService } from '../../api/reservations.service';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';
import { AlertService } from '../dialogs/alert.service';
import { LinkOpenerService } from '../outside/link-opener.service';
import { ScreenService } from '../routing/screen.service';
import { FacilityActionsService } from './facility-actions.service';
import { InternalNavigationLinksService } from './internal-navigation-links.service';

@Component({ template: '' })
class AnyPage {}

describe('FacilityActionsService', () => {
  const facility = { id: 101, name: 'Thalassa', foreignRestaurantId: 'T7', bookatableId: 44 };
  const path = '/tabs/home/facility-final?id=101&linkNode=10';
  const screens = { open: vi.fn() };
  const links = { goToBookinglinks: vi.fn() };
  const linkOpener = { mayBook: vi.fn() };
  const browser = { open: vi.fn() };
  const user = { isLoggedIn: vi.fn() };
  let actions: FacilityActionsService;

  beforeEach(async () => {
    vi.resetAllMocks();
    const useValue = {};
    TestBed.configureTestingModule({
      providers: [
        provideRouter([{ path: '**', component: AnyPage }]),
        { provide: ScreenService, useValue: screens },
        { provide: InternalNavigationLinksService, useValue: links },
        { provide: LinkOpenerService, useValue: linkOpener },
        { provide: BrowserService, useValue: browser },
        { provide: UserService, useValue: user },
        ...[AlertService, MenuService, ReservationsService].map((provide) => ({ provide, useValue })),
      ],
    });
    await TestBed.inject(Router).navigateByUrl(path);
    actions = TestBed.inject(FacilityActionsService);
  });

  const table = { restaurant: 'Thalassa', restaurantId: 'T7' };
  const merged = (queryParams: object) => ({ queryParams, queryParamsHandling: 'merge' });

  it.each<[string, BannerLink, boolean, string, object]>([
    [
      'a table',
      { destination_type: 'iHostRestaurant', url: 'tabs/home/x' },
      true,
      '/tabs/home/cuisine/availability',
      merged({ ...table, reservationType: 'iHostRestaurant' }),
    ],
    ['a table without a login', { destination_type: 'didorazrestaurant' }, false, '/log-in', { queryParams: { path } }],
    ['tee times', { destination_type: 'golfClubManager' }, false, '/tabs/home/golf-manager', { queryParams: { idResource: 44 } }],
    ['a screen of the app', { url: 'tabs/home/cuisine/quick' }, true, '/tabs/home/cuisine/quick', merged(table)],
    ['a screen of the app without a login', { url: '/tabs/home/cuisine/quick' }, false, '/sign-in', { queryParams: { path } }],
  ])('opens %s', async (_name, link, loggedIn, screen, options) => {
    user.isLoggedIn.mockReturnValue(loggedIn);
    linkOpener.mayBook.mockReturnValue(true);
    await actions.goToUrl(link, facility);
    expect(screens.open).toHaveBeenCalledExactlyOnceWith(screen, {}, options);
    expect(links.goToBookinglinks).not.toHaveBeenCalled();
  });
});
