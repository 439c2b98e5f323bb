/*
 * Checks what opens for booking links and product keys: a screen, a node, an address or an alert,
 * and with which arguments. One recording function stands in for the services that open something,
 * so a test calls goToBookinglinks or openProduct and compares the recorded argument lists. The
 * stubbed node links and replies answer synchronously, which lets a test read the record right
 * after the call.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import type { BannerLink } from '../../../models/banner-link';
import { NodeLinksService } from '../../api/node-links.service';
import { AlertService } from '../dialogs/alert.service';
import { LinkOpenerService } from '../outside/link-opener.service';
import { ScreenService } from '../routing/screen.service';
import { InternalNavigationLinksService } from './internal-navigation-links.service';
import { NodeNavigator } from './node-navigator.service';

/**
 * The first entry shares product 5 with the category after it, so a search by number alone would
 * stop at node 9. The service also compares the product type, and turns the link '5' into the
 * number 5, which leads to node 10.
 */
const links = [
  // A facility may have a category's number.
  { node: 9, productType: 'facility', product: 5 },
  { node: 10, productType: 'facilitycategory', product: 5 },
  { node: 20, productType: 'facilitycategorygroup', group: 'spa', product: '' },
];

describe('InternalNavigationLinksService', () => {
  const home = '/tabs/home';
  let opened: unknown[][];
  let mayBook: boolean;
  let service: InternalNavigationLinksService;

  beforeEach(() => {
    opened = [];
    mayBook = true;
    // Records the arguments of one call as one list. The stubbed services share it, so the record
    // tells calls apart by their arguments and not by the service that was called.
    const open = (...what: unknown[]) => Promise.resolve(void opened.push(what));
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: AlertService, useValue: { presentFailure: open } },
        { provide: ScreenService, useValue: { open } },
        { provide: NodeNavigator, useValue: { navigateToInternalNode: open } },
        { provide: LinkOpenerService, useValue: { open, mayBook: () => mayBook } },
        {
          provide: NodeLinksService,
          useValue: {
            ensureNodeLinks: () => of({ result: links }),
            getNodeLinks: () => ({ result: links }),
            getFacilityDetailsByProductType: () => of({ result: { name: 'Bars' } }),
            // The reply has no name of its own, so the caption comes from its first category.
            getFacilityCategoryByGroup: () => of({ result: [{ name: 'Spa' }] }),
          },
        },
      ],
    });
    service = TestBed.inject(InternalNavigationLinksService);
  });

  it.each<[string, BannerLink, unknown[]?]>([
    ['a node', { link_type: 1, link: 42 }, [{ id: 42 }]],
    ['the shop', { link_type: 1, link: 42, destination: 'Service', destination_type: 'ShoppingCart' }, [`${home}/bike-shop-list`]],
    ['an address', { link_type: 2, url: 'https://x.example/' }, ['https://x.example/', 'link']],
    ['a facility', { link_type: 3, link: 42 }, [`${home}/final-view-holder`, { id: 42, viewType: 'final-view-facility' }]],
    ['a category', { link_type: 4, link: '5' }, [`${home}/scroll-view-holder`, { data: 10, viewType: 'final-view', caption: 'Bars' }]],
    ['an alert for a category without a node', { link_type: 4, link: 6 }, ['list.failed']],
    ['no group for a link to nothing', { link_type: 4 }, ['list.failed']],
    [
      'a table',
      { link_type: 5, name: 'Thalassa', foreignRestaurantId: 'T7' },
      [`${home}/cuisine/availability`, {}, { queryParams: { restaurant: 'Thalassa', restaurantId: 'T7' }, queryParamsHandling: 'merge' }],
    ],
    ['the booking of a facility', { link_type: 8, facility: { id: 7, bookingType: 'spa' } }, [`${home}/spa`, { data: 7 }]],
    ['no booking of an unknown kind', { link_type: 8, facility: { id: 7 } }],
    ['the contact page', { link_type: 9 }, [`${home}/contact`]],
    ['nothing', { link_type: 0, link: 42 }],
  ])('opens %s', async (_name, link, target) => {
    await service.goToBookinglinks(link);
    // The outer list demands exactly one call; a row without a target demands none.
    expect(opened).toEqual(target ? [target] : []);
  });

  it.each([
    ['a group', 'spa', [`${home}/scroll-view-holder`, { data: 20, viewType: 'final-view', caption: 'Spa' }]],
    ['an alert for a group without a node', 'golf', ['list.failed']],
  ])('opens %s', (_name, group, target) => {
    // Gives nothing to await; the synchronous stubs have run through by the next line.
    service.openProduct(group, 'group');
    expect(opened).toEqual([target]);
  });

  it('books no facility for a guest who may not book yet', async () => {
    // The stub reads this variable at each call, so the change counts although the service already
    // exists.
    mayBook = false;
    await service.goToBookinglinks({ link_type: 8, facility: { id: 7, bookingType: 'spa' } });
    expect(opened).toEqual([]);
  });
});
