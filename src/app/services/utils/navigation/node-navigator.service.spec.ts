/*
 * Checks where the nodes of a page tree lead, by recording the calls of stubbed services as short
 * texts. One table opens a small tree from code, tiles, the menu, the bar and quick buttons, and
 * compares each text with the expected one. Another suite walks through the trees embedded in the
 * configurations and lists nodes that open nothing or lead to no route. The variables held,
 * loading and trees feed the stubs and opened collects the results, so a test sets the former
 * before it taps.
 */
import { provideHttpClient } from '@angular/common/http';
import { signal, type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { provideTranslateService } from '@ngx-translate/core';
import { BehaviorSubject, NEVER, Observable, of, Subject } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { findLeaf, type Leaf, loadLeaves } from '../../../../test-routes';
import { HomeRootComponent } from '../../../components/home/home-root/home-root.component';
import { MainButtonsComponent } from '../../../components/main-menu/main-buttons/main-buttons.component';
import { ScrollViewComponent } from '../../../components/zelmar/scroll-view/scroll-view.component';
import * as sets from '../../../configurations';
import type { EmbeddedPageTrees, GlobalRecord } from '../../../configurations/model';
import { advert, detail, gallery, list, map, pageTree, service } from '../../../configurations/shared/page-tree';
import type { NodeLink, NodeLinkResult } from '../../../models/node-link';
import { inOrder, type PageTreeDocument, type PageTreeLink, rootOf } from '../../../models/page-tree';
import { isPageTree } from '../../../models/read-page-tree';
import { homeContent } from '../../../pages/home/home/home-content';
import { TabsPage } from '../../../pages/tabs/tabs.page';
import { nodeLists } from '../../../pages/zelmar/scroll-view-holder/node-lists';
import { NodeLinksService } from '../../api/node-links.service';
import { PassportScanCheckInService } from '../../api/passport-scan-check-in.service';
import { UserService } from '../../api/user.service';
import { GdprPreferencesService } from '../account/gdpr-preferences.service';
import { BrowserService } from '../device/browser.service';
import { FirebaseAnalyticsService } from '../device/firebase-analytics.service';
import { AlertService } from '../dialogs/alert.service';
import { DirectionService } from '../outside/direction.service';
import { LinkOpenerService } from '../outside/link-opener.service';
import { ZelmarService } from '../page-tree/zelmar.service';
import { FirebaseCloudMessagingService } from '../push/firebase-cloud-messaging.service';
import { LoaderService } from '../view/loader.service';
import { SideMenuService } from '../view/side-menu.service';
import { BannerService } from './banner.service';
import { FLOW_BUTTONS, MESSAGES, TILES } from './navigation-rules';
import { NodeNavigator } from './node-navigator.service';
import { ZelmarInternalNavigationService } from './zelmar-internal-navigation.service';

/**
 * One node for each way of opening. Nodes 11 to 14 are the same kind of page here; what sets 12,
 * 13 and 14 apart is their entry in the links below.
 */
const nodes = {
  10: list('Stay', []),
  11: detail('Wi-Fi'),
  12: detail('Thalassa'),
  13: detail('Dining'),
  14: detail('Spa'),
  20: service('laundry', 'Clean shirts', { title: 'Laundry' }),
  21: service('amenity', 'Towels', { serviceKey: '7' }),
  22: service('amenity', 'Towels', { serviceKey: '' }),
  23: service('directions', 'Find us'),
  24: service('myprofile', 'Me', { title: 'MyProfile' }),
  31: service('dreamservice', 'Extras'),
  32: service('reservationrestaurant', 'Tables'),
  25: service('contactus', 'Call', { contactPhone: '+30', email: 'a@b.example' }),
  26: service('Casino Points', 'Points'),
  27: service('lost', '', { title: 'nowhere' }),
  29: service('tipperday'),
  28: service('calendar', 'Custom'),
  30: advert('Guide', 'https://x.example/guide'),
  40: map('Plan', 'resort', []),
  41: map('Walks', 'list', []),
  42: map('Around', 'area', []),
  43: map('Places', 'poi', []),
  50: gallery('Photos', []),
};
/**
 * Number-like keys come out in ascending order, whatever the order they are written in, so 25
 * stands before 31. The tree uses this list in each place, so an id's index here is also its
 * position among the tiles, the menu, the bar and the list.
 */
const ids = Object.keys(nodes).map(Number);
// The start screen, the menu, the bar and the list 2 lead to every node.
const document = pageTree(
  { hotelId: 1, hotelName: 'Calverin' },
  { id: 1, tiles: ids, menu: ids, tabs: ids },
  { ...nodes, 2: list('Everything', ids) },
);

/**
 * Node 13 is given as text although the tree's ids are used as numbers, so a lookup has to match
 * across both types. Product 101 comes back in the newer facility screen's address, beside node
 * 12.
 */
const links: readonly NodeLink[] = [
  { node: 12, productType: 'facility', product: 101 },
  { node: '13', productType: 'facilitycategory', product: 5 },
  { node: 14, productType: 'facilitycategorygroup', group: 'spa' },
];

const home = '/tabs/home';
const holder = `${home}/scroll-view-holder`;
const final = `${home}/final-view-holder`;
const walks = `${holder};data=41;viewType=poiScrollCategories;caption=Walks`;
const guide = 'https://x.example/guide';
/**
 * The sign-in page gets the address to return to as a query value. The router leaves semicolons in
 * such values as they are, while encodeURIComponent turns them into %3B, so they are changed back.
 */
const EXTRAS = `/sign-in?path=${encodeURIComponent(`${holder};data=dreamservice;caption=Extras;viewType=tailor-made`).replaceAll('%3B', ';')}`;

/** How a node opens: by a tile or menu that knows just its id, where these differ by what holds the link to it, and by what names its id. */
interface Openings {
  /**
   * What a tap with the rules for tiles records. It is also the expected text for the ways that a
   * row leaves out, except that flowButton takes over message first.
   */
  readonly tap: string;
  readonly homeTile?: string;
  readonly listTile?: string;
  readonly menu?: string;
  readonly tab?: string;
  readonly message?: string;
  readonly flowButton?: string;
}

/**
 * Replaces the whole default set in a test, so the dictionary and the custom services are gone as
 * well.
 */
const NEWER: GlobalRecord = { useListPage: true, useNewFinalView: true };

/**
 * Flattens nested trees into pairs of path and document. A set named x with a tree under a and
 * another under b, c gives x/a and x/b/c.
 */
const documentsOf = (trees: EmbeddedPageTrees, path: string): [string, PageTreeDocument][] =>
  isPageTree(trees) ? [[path, trees]] : Object.entries(trees).flatMap(([key, below]) => documentsOf(below, `${path}/${key}`));

/**
 * Built while the module loads, because it.each needs its rows before a test runs. A set without
 * embedded trees adds no row, and each tree keeps its set, whose switches decide which screens
 * open.
 */
const embedded = Object.entries(sets).flatMap(([name, set]) =>
  documentsOf(set.global.zelmalConfig ?? {}, name).map(([path, tree]) => ({ path, tree, set })),
);

describe('NodeNavigator', () => {
  const { global } = environment.hotelEnvironment.config;
  // A copy, because use() empties the shared object itself.
  const original = { ...global };
  const trees = new BehaviorSubject<PageTreeDocument | null>(document);
  // The stubs read these two at each call: held is the answer at hand, loading the one that may
  // still come.
  let held: NodeLinkResult | null;
  let loading: Observable<NodeLinkResult | null>;
  let opened: string[];
  let navigator: NodeNavigator;

  // Makes a stub that records its name and arguments as one text: note('tip') called with true
  // gives 'tip true'. Texts stay as they are, other values become JSON.
  const note =
    (what: string) =>
    (...details: unknown[]): Promise<void> => {
      opened.push([what, ...details.map((detail) => (typeof detail === 'string' ? detail : JSON.stringify(detail)))].join(' '));
      return Promise.resolve();
    };

  // Empties and refills the object instead of replacing it, since modules take their reference to
  // it once, when they load.
  const use = (set: GlobalRecord): void => {
    Object.keys(global).forEach((key) => Reflect.deleteProperty(global, key));
    Object.assign(global, set);
  };

  /** Taps the button for a node that a component offers. */
  const tap = (component: Type<unknown>, input: Record<string, unknown>, position = 0): void => {
    const fixture = TestBed.createComponent(component);
    Object.entries(input).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    fixture.detectChanges();
    // The click needs the rendering before it. A missing button is passed over, and then the empty
    // record fails the comparison.
    (fixture.nativeElement as HTMLElement).querySelectorAll('button')[position]?.click();
    fixture.destroy();
  };

  beforeEach(async () => {
    // The default set has neither switch for the newer screens. It leads service 26 to a route of
    // its own and marks 28 as custom.
    use({ dictionary: { 26: '/points' }, serviceIdsForCustomNavigation: ['28'] });
    opened = [];
    held = { result: links };
    // This load never answers, so a tap that waited for it although links are at hand would record
    // nothing.
    loading = NEVER;
    trees.next(document);
    // Drops the path that a quick button stored in an earlier test.
    sessionStorage.clear();
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        provideHttpClient(),
        provideTranslateService(),
        {
          provide: ZelmarService,
          useValue: { zelmarConfig: trees, getZelmarConfig: () => trees.value, getTemplate: () => '' },
        },
        { provide: NodeLinksService, useValue: { getNodeLinks: () => held, loadNodeLinks: () => loading } },
        { provide: LinkOpenerService, useValue: { open: note('link') } },
        {
          provide: BannerService,
          useValue: {
            fetchTipOfTheDay: note('tip'),
            fetchOfferOfTheDay: note('offer'),
            // Shows both arguments in the record: the product comes from the link, and the title
            // carries the node's id, as in 'banner 101, then 12'.
            getNodeLinkFacilities: ({ title }: { title: string }, { product }: NodeLink) => note(`banner ${product}, then ${title}`)(),
          },
        },
        { provide: AlertService, useValue: { AlertContactPrompt: note('call') } },
        { provide: BrowserService, useValue: { open: note('browser') } },
        { provide: DirectionService, useValue: { presentWayToProperty: note('way') } },
        { provide: SideMenuService, useValue: { open: note('menu main'), close: () => Promise.resolve() } },
        { provide: UserService, useValue: { userInfo: of(null), isLoggedIn: () => false } },
        { provide: FirebaseAnalyticsService, useValue: { setScreenName: () => undefined } },
        { provide: FirebaseCloudMessagingService, useValue: { notificationCount: signal(0) } },
        { provide: PassportScanCheckInService, useValue: {} },
        { provide: GdprPreferencesService, useValue: {} },
        {
          provide: NavController,
          // The provider names no dependencies, so the factory is called without arguments and the
          // default fetches the router.
          useFactory: (router = TestBed.inject(Router)) => {
            const go = (commands: unknown[], options: object) => {
              // The real router builds the address but goes nowhere, so route parameters and query
              // parameters appear in the text as they would in the URL.
              opened.push(router.serializeUrl(router.createUrlTree(commands, options)));
              return Promise.resolve(true);
            };
            // Forward, back and root record alike; these tests don't tell the directions apart.
            return { navigateForward: go, navigateBack: go, navigateRoot: go, setDirection: () => undefined };
          },
        },
      ],
    });
    // Of the menu and the bar only what leads to nodes.
    TestBed.overrideTemplate(
      MainButtonsComponent,
      '@for (row of rows(); track row) { @if (row.link) { <button (click)="open(row)"></button> } }',
    );
    // Entries without a titled action get no button, so that the positions of the others match the
    // ids. The click still runs the page's own onTabFunction.
    TestBed.overrideTemplate(
      TabsPage,
      '@for (entry of tabButton(); track entry) { @if (entry.action?.title) { <button (click)="onTabFunction(entry)"></button> } }',
    );
    await TestBed.compileComponents();
    // Comes after the overrides, because the first inject creates the test module, and templates
    // can't be overridden from then on.
    navigator = TestBed.inject(NodeNavigator);
  });

  // The settings object is shared with the code under test, so its first content is put back.
  afterAll(() => use(original));

  // Each row names a node, its expected texts and, if needed, another set. Node 41 shows the
  // spread: the rules for tiles lack listMaps, so a plain tap opens supermap, while the home tile,
  // the list and a message expect the list of categories, and the bar expects the map itself.
  it.each<[string, number, Openings, GlobalRecord?]>([
    ['the root', 1, { tap: '', message: '/?hotelId=3' }],
    ['no node', 99, { tap: '', message: `${holder};data=99;viewType=FinalView` }],
    ['a group', 10, { tap: `${holder};data=10;viewType=ScrollView;caption=Stay` }],
    ['a content page', 11, { tap: `${final};id=11;viewType=final-view` }],
    ['a facility', 12, { tap: `${final};id=12;viewType=facility`, flowButton: 'banner 101, then 12' }],
    ['a category', 13, { tap: `${holder};data=13;viewType=final-view;caption=Dining` }],
    ['a group of categories', 14, { tap: `${holder};data=14;viewType=final-view;caption=Spa` }],
    ['a service, whatever its spelling', 20, { tap: `${home}/laundry?caption=Clean%20shirts&id=20` }],
    ['amenities of a group', 21, { tap: `${home}/amenities/7;caption=Towels` }],
    ['all amenities', 22, { tap: `${home}/amenities;caption=Towels` }],
    ['the way to the property', 23, { tap: 'way' }],
    ['the profile', 24, { tap: 'menu main' }],
    ['the extras after a login', 31, { tap: EXTRAS, homeTile: '/sign-in' }],
    ['the reserved tables', 32, { tap: '/bookings/restaurant-reservations;caption=Tables' }],
    ['a contact', 25, { tap: 'call +30 a@b.example' }],
    ['a service that the set leads elsewhere', 26, { tap: '/points;caption=Points' }],
    ['the tip of the day', 29, { tap: 'tip true' }],
    ['an unknown service', 27, { tap: '' }],
    ['a service with a page of the property', 28, { tap: 'browser ' }],
    [
      'an outside page',
      30,
      {
        tap: `link ${guide} tile`,
        listTile: `link ${guide} link`,
        menu: `link ${guide} link`,
        tab: `link ${guide} link`,
        message: `link ${guide} plain`,
        flowButton: `link ${guide} flowButton`,
      },
    ],
    ['a resort map', 40, { tap: `${home}/map;superMapId=40;caption=Plan`, tab: `${home}/map;superMapId=40` }],
    [
      'a map as a list',
      41,
      { tap: `${home}/supermap;id=41;caption=Walks`, homeTile: walks, listTile: walks, tab: `${home}/map;superMapId=41`, message: walks },
    ],
    ['an area map', 42, { tap: `${home}/supermap;id=42;caption=Around`, tab: `${home}/map;superMapId=42` }],
    [
      'a map with a search',
      43,
      { tap: `${home}/supermap;id=43;caption=Places`, homeTile: `${home}/poi-map`, tab: `${home}/map;superMapId=43` },
    ],
    ['a gallery', 50, { tap: `${home}/photo-library;id=50;caption=Photos`, tab: '', message: '' }],
    [
      'a group in the newer screens',
      10,
      {
        tap: `${home}/list-page;data=10`,
        tab: `${holder};data=10;viewType=ScrollView;caption=Stay`,
        message: `${holder};data=10;viewType=ScrollView;caption=Stay`,
      },
      NEWER,
    ],
    [
      'a content page in the newer screens',
      11,
      {
        tap: `${home}/facility-final?id=11`,
        listTile: `${final};id=11;viewType=final-view`,
        message: `${final};id=11;viewType=final-view`,
      },
      NEWER,
    ],
    [
      'a facility in the newer screens',
      12,
      { tap: `${home}/facility-final?id=101&linkNode=12`, message: `${final};id=12;viewType=facility`, flowButton: 'banner 101, then 12' },
      NEWER,
    ],
    [
      'a category in the newer screens',
      13,
      { tap: `${home}/list-page;data=13`, message: `${holder};data=13;viewType=final-view;caption=Dining` },
      NEWER,
    ],
  ])('opens %s', (_name, id, { tap: tapped, message = tapped, flowButton = message, ...ofLink }, set) => {
    if (set) use(set);
    // Nodes 1 and 99 are not among the ids and give -1, so for them just the three ways that need
    // no button are tried.
    const position = ids.indexOf(id);
    // Pairs each way with its expected text. The ways are functions, so that nothing opens before
    // the record is emptied. The value h: 3 shows up for the root, as '/?hotelId=3'.
    const ways: Record<string, [() => void, string]> = {
      tap: [() => navigator.open({ id }, TILES), tapped],
      message: [() => navigator.navigateToInternalNode({ id, h: 3 }), message],
      flowButton: [() => TestBed.inject(ZelmarInternalNavigationService).navigateToInternalNode({ id, h: 3 }), flowButton],
      ...(position >= 0 && {
        homeTile: [() => tap(HomeRootComponent, { data: homeContent(document, {}, String).buttons[position] }), ofLink.homeTile ?? tapped],
        listTile: [
          () => tap(ScrollViewComponent, { data: nodeLists.setDefaultScrollView(document, '2').buttons[position] }),
          ofLink.listTile ?? tapped,
        ],
        menu: [() => tap(MainButtonsComponent, { document }, position), ofLink.menu ?? tapped],
        tab: [() => tap(TabsPage, {}, position), ofLink.tab ?? tapped],
      }),
    };
    const found = Object.entries(ways).map(([way, [open]]) => {
      // A fresh record for each way; the stubs push to whatever list the variable holds at that
      // moment.
      opened = [];
      open();
      return [way, opened.join(', ')];
    });
    // Compares the ways together, so a failure shows every one that differs and not just the
    // first.
    expect(found).toEqual(Object.entries(ways).map(([way, [, address]]) => [way, address]));
  });

  describe('in the embedded page trees', () => {
    let leaves: Leaf[];

    // Importing the lazy-loaded tables takes a while on a busy machine.
    beforeAll(async () => {
      // Loaded once for the suite, since the route tables are the same for each tree.
      leaves = await loadLeaves();
    }, 60_000);

    afterEach(() => localStorage.clear());

    /** A route that exists, an outside page with its URL, or a dialog. */
    const leadsSomewhere = (outcome: string): boolean =>
      outcome.startsWith('/') ? !!findLeaf(leaves, outcome.split(/[;?]/)[0]!) : !/^(link|browser) (?!\w+:)/.test(outcome);

    it.each(embedded)(
      'opens every node of $path, from every place that links to it',
      ({ tree, set }) => {
        use(set.global);
        trees.next(tree);
        // Links are at hand but empty, so no node counts as a facility or category, and a load
        // would answer at once with the same.
        held = { result: [] };
        loading = of(held);
        localStorage.setItem('hotelId', String(tree.globals.hotelId));
        const root = rootOf(tree)!;
        const tiles = homeContent(tree, set.homepage, String).buttons;
        const quickButtons = TestBed.inject(ZelmarInternalNavigationService);

        // Keeps the place and the id for the report and delays the opening. An entry without an id
        // is known by its title.
        const ways = (place: string, entries: readonly PageTreeLink[], open: (position: number) => void) =>
          entries.map(({ id, title }, i) => ({ place, id: String(id ?? title), open: () => open(i) }));
        // The menu and the bar are put in order first, because a position must mean the same entry
        // here as among the rendered buttons.
        const linked = [
          ...ways('home', root.buttons, (i) => tap(HomeRootComponent, { data: tiles[i] })),
          ...ways('the quick buttons', root.homeFlowButtons, (i) => quickButtons.navigateToInternalNode(root.homeFlowButtons[i]!)),
          ...ways('the menu', inOrder(root.mainBtns), (i) => tap(MainButtonsComponent, { document: tree }, i)),
          ...ways('the bar', inOrder(root.slideBtns), (i) => tap(TabsPage, {}, i)),
          ...Object.entries(tree.screens_data).flatMap(([id, node]) => {
            const { buttons } = nodeLists.setDefaultScrollView(tree, id);
            // Nodes of another class add no ways, whatever buttons they hold.
            return ways(`list ${id}`, node.class === 'ScrollView' ? node.buttons : [], (i) =>
              tap(ScrollViewComponent, { data: buttons[i] }),
            );
          }),
        ];
        // Nodes that no place links to are opened by id as from a message, so that they are
        // checked too.
        const unlinked = Object.keys(tree.screens_data)
          .filter((id) => !linked.some((way) => way.id === id))
          .map((id) => ({ place: 'a message', id, open: () => navigator.navigateToInternalNode({ id }) }));

        const { supermap } = tree.globals;
        // The tree keeps this map among its globals and not among its screens, so its id has to be
        // added.
        const known = [...Object.keys(tree.screens_data), ...(supermap ? [String(supermap.id)] : [])];
        const dead = [...linked, ...unlinked].flatMap(({ place, id, open }) => {
          opened = [];
          open();
          // Exactly one call is needed. The count matters because every() is also true for an
          // empty record.
          const isAlive = known.includes(id) && opened.length === 1 && opened.every(leadsSomewhere);
          return isAlive ? [] : `${id} from ${place}: ${opened.join(', ') || 'nothing'}`;
        });
        // The list holds lines such as '12 from the menu: nothing', so one run reports all the
        // dead ways of a tree.
        expect(dead).toEqual([]);
      },
      60_000,
    );
  });

  it('opens a page of content that its list names, also where the page tree lacks it', () => {
    // The tree has neither node. The content page needs just its id and opens, while the advert's
    // entry holds no address and nothing opens.
    for (const [title, destination] of [
      ['98', 'FinalView'],
      ['99', 'Advert'],
    ]) {
      tap(ScrollViewComponent, { data: { title, destination } });
    }
    expect(opened).toEqual([`${final};id=98;viewType=final-view`]);
  });

  it('asks the node for the kind of a map where the list doesn’t tell it', () => {
    // The entry has no flag that tells the kind, so the answer comes from node 40, a resort map,
    // which opens the map screen and not supermap.
    tap(ScrollViewComponent, { data: { title: '40', destination: 'SuperMap' } });
    expect(opened).toEqual([`${home}/map;superMapId=40;caption=Plan`]);
  });

  it('remembers the list that a quick button opened', () => {
    navigator.open({ id: 10 }, FLOW_BUTTONS);
    // The comparison is made on the JSON text, so the order of the parameters counts as well.
    expect(sessionStorage.getItem('savePathToNavigateBack')).toBe(
      JSON.stringify([holder, { data: 10, viewType: 'ScrollView', caption: 'Stay' }]),
    );
  });

  it('waits at the start for the page tree and, with the overlay, for the products of a content page; the newest tap counts', () => {
    const { isLoading } = TestBed.inject(LoaderService);
    const reply = new Subject<NodeLinkResult | null>();
    loading = reply;
    // Neither links nor a tree are there yet, as at the start of the app.
    held = null;
    trees.next(null);
    navigator.open({ id: 10 }, MESSAGES);
    // Takes the place of the tap on node 10, which never opens.
    navigator.open({ id: 12 }, MESSAGES);
    expect(opened).toEqual([]);

    trees.next(document);
    // The tree has come, but node 12 is a content page whose links decide between facility and
    // final-view, so the overlay shows until they arrive.
    expect([opened, isLoading()]).toEqual([[], true]);
    reply.next({ result: links });
    reply.complete();
    expect([opened, isLoading()]).toEqual([[`${final};id=12;viewType=facility`], false]);

    // The stub doesn't keep the earlier reply, so held is still null and this tap loads again. A
    // reply without links doesn't block the page: it opens as plain content.
    loading = of(null);
    navigator.open({ id: 12 }, MESSAGES);
    expect(opened.at(-1)).toBe(`${final};id=12;viewType=final-view`);
  });
});
