/*
 * Runs NodeNavigator against a small page tree and compares what it opens with the expected
 * addresses. Stubs for links, dialogs and the browser write their calls as text into one list,
 * opened, and the fake NavController adds the URLs it was asked for. beforeEach resets tree, links
 * and settings, and injects the navigator last, once the stubs are registered.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { MenuController } from '@ionic/angular/menu-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { BehaviorSubject, NEVER, Observable, Subject } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { GlobalRecord } from '../../configurations/model';
import { advert, detail, gallery, list, map, pageTree, service } from '../../configurations/shared/page-tree';
import type { NodeLink, NodeLinkResult } from '../../models/node-link';
import type { PageTreeDocument } from '../../models/page-tree';
import { NodeLinksService } from '../api/node-links.service';
import { AlertService } from './alert.service';
import { BannerService } from './banner.service';
import { BrowserService } from './browser.service';
import { DirectionService } from './direction.service';
import { LinkOpenerService } from './link-opener.service';
import { LoaderService } from './loader.service';
import { FLOW_BUTTONS, MESSAGES, TILES } from './navigation-rules';
import { NodeNavigator } from './node-navigator.service';
import { ZelmarService } from './zelmar.service';

const [lat, lon] = ['35.25', '25.73'];
/**
 * The keys are the node ids that the tests open; 99 is absent and stands for a missing node. Nodes
 * 11 to 14 are built alike, so only the links below tell a plain page from a facility or a list of
 * products.
 */
const document = pageTree(
  { hotelId: 1, hotelName: 'Calverin', lat, lon },
  { id: 1, tiles: [] },
  {
    10: list('Stay', []),
    11: detail('Wi-Fi'),
    12: detail('Thalassa'),
    13: detail('Dining'),
    14: detail('Spa'),
    20: service('Laundry', 'Clean shirts'),
    21: service('amenity', 'Towels', { serviceKey: '7' }),
    22: service('amenity', 'Towels', { serviceKey: '' }),
    23: service('directions', 'Find us'),
    24: service('MyProfile', 'Me'),
    25: service('contactus', 'Call', { contactPhone: '+30', email: 'a@b.example' }),
    26: service('casinopoints', 'Points'),
    27: service('nowhere'),
    28: service('calendar', 'Custom'),
    30: advert('Guide', 'https://x.example/guide'),
    40: map('Plan', 'resort', []),
    41: map('Walks', 'list', []),
    42: map('Around', 'area', []),
    50: gallery('Photos', []),
  },
);

/**
 * Node 11 has no link and so stays a plain page. Node 13 is given as text here but opened as a
 * number, so the lookup must match across both types.
 */
const links: readonly NodeLink[] = [
  { node: 12, productType: 'facility', product: 101 },
  { node: '13', productType: 'facilitycategory', product: 5 },
  { node: 14, productType: 'facilitycategorygroup', group: 'spa' },
];

const home = '/tabs/home';
const holder = `${home}/scroll-view-holder`;
const final = `${home}/final-view-holder`;

describe('NodeNavigator', () => {
  const { global } = environment.hotelEnvironment.config;
  const original = { ...global };
  const trees = new BehaviorSubject<PageTreeDocument | null>(document);
  // The stubs read this and loading through closures, so a test can reassign them after the
  // navigator was created.
  let held: NodeLinkResult | null;
  let loading: Observable<NodeLinkResult | null>;
  let opened: string[];
  let navigator: NodeNavigator;

  // Makes a stub that records its name and arguments, text as it stands and the rest as JSON. An
  // undefined argument joins as nothing, so the property's page, with no address configured, is
  // expected as 'browser ' with a trailing space.
  const note =
    (what: string) =>
    (...details: unknown[]): Promise<void> => {
      opened.push([what, ...details.map((detail) => (typeof detail === 'string' ? detail : JSON.stringify(detail)))].join(' '));
      return Promise.resolve();
    };

  const use = (set: GlobalRecord): void => {
    // NodeNavigator took its reference to this object when its module loaded, so the object is
    // emptied and refilled in place; a new one would not reach it. Emptying it first keeps one
    // test's settings out of the next.
    Object.keys(global).forEach((key) => Reflect.deleteProperty(global, key));
    Object.assign(global, set);
  };

  beforeEach(() => {
    // Node 26 has no route for its service code and falls through to the dictionary. Node 28 is a
    // calendar, which has one, but the custom ids are checked earlier, so the property's page
    // wins.
    use({ dictionary: { 26: '/points' }, serviceIdsForCustomNavigation: ['28'] });
    opened = [];
    held = { result: links };
    loading = NEVER;
    trees.next(document);
    sessionStorage.clear();
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        { provide: ZelmarService, useValue: { zelmarConfig: trees, getZelmarConfig: () => trees.value } },
        { provide: NodeLinksService, useValue: { getNodeLinks: () => held, loadNodeLinks: () => loading } },
        { provide: LinkOpenerService, useValue: { open: note('link') } },
        {
          provide: BannerService,
          useValue: {
            getNodeLinkFacilities: ({ title }: { title: string }, { product }: NodeLink) => note(`banner ${product}, then ${title}`)(),
          },
        },
        { provide: AlertService, useValue: { AlertContactPrompt: note('call') } },
        { provide: BrowserService, useValue: { open: note('browser') } },
        { provide: DirectionService, useValue: { presentWayTo: note('way') } },
        { provide: MenuController, useValue: { open: note('menu') } },
        {
          provide: NavController,
          useFactory: (router = TestBed.inject(Router)) => {
            const go = (commands: unknown[], options: object) => {
              // An object among the commands becomes matrix parameters, such as ;data=10, while
              // queryParams follow the question mark, so the text also shows which way a value was
              // passed.
              opened.push(router.serializeUrl(router.createUrlTree(commands, options)));
              return Promise.resolve(true);
            };
            return { navigateForward: go, navigateRoot: go };
          },
        },
      ],
    });
    navigator = TestBed.inject(NodeNavigator);
  });

  afterAll(() => use(original));

  // By id: what tiles and menus open, messages and links, and the quick buttons. A missing entry is the one before it.
  it.each<[string, string | number, string, string?, string?]>([
    ['the root', 1, '', '/?hotelId=3'],
    ['a group', 10, `${holder};data=10;viewType=ScrollView;caption=Stay`],
    ['a content page', '11', `${final};id=11;viewType=final-view`],
    ['a facility', 12, `${final};id=12;viewType=facility`, undefined, 'banner 101, then 12'],
    ['a category', 13, `${holder};data=13;viewType=final-view;caption=Dining`],
    ['a group of categories', 14, `${holder};data=14;viewType=final-view;caption=Spa`],
    ['a service, whatever its spelling', 20, `${home}/laundry?caption=Clean%20shirts&id=20`],
    ['amenities of a group', 21, `${home}/amenities/7;caption=Towels`],
    ['all amenities', 22, `${home}/amenities;caption=Towels`],
    ['the way to the property', 23, '', 'way {"lat":35.25,"lon":25.73}'],
    ['the profile', 24, '', '', 'menu main'],
    ['a contact', 25, 'call +30 a@b.example'],
    ['a service that the set leads elsewhere', 26, '/points;caption=Points'],
    ['an unknown service', 27, ''],
    ['a service with a page of the property', 28, 'browser '],
    [
      'an outside page',
      30,
      'link https://x.example/guide tile',
      'link https://x.example/guide plain',
      'link https://x.example/guide flowButton',
    ],
    ['a resort map', 40, `${home}/map;superMapId=40;caption=Plan`],
    ['a map as a list', 41, `${home}/supermap;id=41;caption=Walks`, `${holder};data=41;viewType=poiScrollCategories;caption=Walks`],
    ['an area map', 42, `${home}/supermap;id=42;caption=Around`],
    ['a gallery', 50, `${home}/photo-library;id=50;caption=Photos`, ''],
    ['no node', 99, '', `${holder};data=99;viewType=FinalView`],
  ])('opens %s', (_name, id, tiles, messages = tiles, flowButtons = messages) => {
    // An empty text is an entry of its own and means that nothing opens; the defaults replace only
    // undefined. The gallery row thus expects the photo library for tiles and nothing for messages
    // and quick buttons.
    for (const [rules, address] of [
      [TILES, tiles],
      [MESSAGES, messages],
      [FLOW_BUTTONS, flowButtons],
    ] as const) {
      opened = [];
      navigator.open({ id, h: 3 }, rules);
      expect(opened).toEqual(address ? [address] : []);
    }
  });

  it.each<[string, number, string]>([
    ['a group', 10, `${home}/list-page;data=10`],
    ['a content page', 11, `${home}/facility-final?id=11`],
    ['a facility', 12, `${home}/facility-final?id=101&linkNode=12`],
    ['a category', 13, `${home}/list-page;data=13`],
  ])('opens %s from a tile in the newer screens where the set has them', (_name, id, address) => {
    use({ useListPage: true, useNewFinalView: true });
    navigator.open({ id }, TILES);
    navigator.open({ id }, MESSAGES);
    // Of these two rule sets only the tiles use the newer screens, so the message still ends in a
    // holder screen. For node 12 the tile's address carries product 101 as id and the node as
    // linkNode.
    expect(opened).toEqual([address, expect.stringContaining('-holder')]);
  });

  it('remembers the list that a quick button opened', () => {
    navigator.open({ id: 10 }, FLOW_BUTTONS);
    // The stored text is compared as a whole, so the order of the keys counts too.
    expect(sessionStorage.getItem('savePathToNavigateBack')).toBe(
      JSON.stringify([holder, { data: 10, viewType: 'ScrollView', caption: 'Stay' }]),
    );
  });

  it('waits at the start for the page tree and, with the overlay, for the products of a content page; the newest tap counts', () => {
    const { isLoading } = TestBed.inject(LoaderService);
    const reply = new Subject<NodeLinkResult | null>();
    loading = reply;
    held = null;
    trees.next(null);
    navigator.open({ id: 10 }, MESSAGES);
    navigator.open({ id: 12 }, MESSAGES);
    expect(opened).toEqual([]);

    trees.next(document);
    // Node 10 is a group and needs no links, so it would have opened by now had switchMap not
    // dropped it for node 12, which still waits for its links.
    expect([opened, isLoading()]).toEqual([[], true]);
    reply.next({ result: links });
    // The overlay is removed by finalize, which runs on completion and not on the first value.
    reply.complete();
    expect([opened, isLoading()]).toEqual([[`${final};id=12;viewType=facility`], false]);
  });
});
