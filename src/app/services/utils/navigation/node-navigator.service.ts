import { inject, Service } from '@angular/core';
import { Router } from '@angular/router';
import { filter, finalize, map, NEVER, Observable, of, Subject, switchMap, take, tap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LocalStorage } from '../../../constants/local-storage';
import type { NodeLinkResult } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import { type IsList, opensAsList, type ServiceNode } from '../../../models/page-tree';
import { servicesMap } from '../../../models/service-code';
import { NodeLinksService } from '../../api/node-links.service';
import { UserService } from '../../api/user.service';
import { BrowserService } from '../device/browser.service';
import { AlertService } from '../dialogs/alert.service';
import { DirectionService } from '../outside/direction.service';
import { LinkOpenerService } from '../outside/link-opener.service';
import { type NodeTarget, resolveNode } from '../page-tree/node-target';
import { ZelmarService } from '../page-tree/zelmar.service';
import { ScreenService } from '../routing/screen.service';
import { storedHotel } from '../session/stored-hotel';
import { LoaderService } from '../view/loader.service';
import { SideMenuService } from '../view/side-menu.service';
import { BannerService } from './banner.service';
import { MESSAGES, type NavigationRules, TILES } from './navigation-rules';

/** Names the node to open. */
export interface NodeReference {
  readonly id?: NumberOrText;
  /** Shown in place of the node's own caption where it opens as a list of facilities. */
  readonly caption?: string;
  /** Id of the property from which a message comes. */
  readonly h?: NumberOrText;
  /** Whether the link marks the node as a content page. */
  readonly isContent?: boolean;
}

interface OpenRequest {
  readonly reference: NodeReference;
  readonly rules: NavigationRules;
}

/** A map's node, or what the link to it says of it. */
interface MapReference {
  readonly id: NumberOrText;
  readonly caption?: string;
  readonly ResortMap?: boolean;
  readonly isList?: IsList;
  readonly poiMap?: boolean;
}

type Content = Extract<NodeTarget, { kind: 'content' }>;

const { global } = environment.hotelEnvironment.config;

const LISTS = '/tabs/home/scroll-view-holder';

/** Opens the screen of a page-tree node. */
@Service()
export class NodeNavigator {
  private readonly alerts = inject(AlertService);
  private readonly banners = inject(BannerService);
  private readonly browser = inject(BrowserService);
  private readonly directions = inject(DirectionService);
  private readonly links = inject(LinkOpenerService);
  private readonly loader = inject(LoaderService);
  private readonly sideMenu = inject(SideMenuService);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  private readonly openRequests = new Subject<OpenRequest>();

  constructor() {
    // Right after start-up the page tree may still be loading: the latest call waits for it.
    this.openRequests
      .pipe(switchMap((request) => this.find(request.reference).pipe(map((target) => ({ ...request, target })))))
      .subscribe(({ target, reference, rules }) => void this.show(target, reference, rules));
  }

  open(reference: NodeReference, rules: NavigationRules): void {
    this.openRequests.next({ reference, rules });
  }

  /** Opens a map on the screen for its kind. */
  async openMap({ id, caption, ResortMap, isList, poiMap }: MapReference, rules: NavigationRules): Promise<void> {
    if (ResortMap) await this.screens.open('/tabs/home/map', { superMapId: id, caption });
    else if (rules.placeMaps && poiMap) await this.screens.open('/tabs/home/poi-map');
    else if (rules.listMaps && opensAsList(isList)) await this.showList({ data: id, viewType: 'poiScrollCategories', caption });
    else if (rules.asksNode) this.open({ id }, TILES);
    else await this.screens.open('/tabs/home/supermap', { id, caption });
  }

  /** Opens the node that a push message, a banner or a link names. */
  navigateToInternalNode(reference: NodeReference): void {
    this.open(reference, MESSAGES);
  }

  /**
   * Resolves a node for the screen that shows it. A page without its own text stands for products,
   * so this errors if the node links are unavailable.
   */
  resolve(id: NumberOrText): Observable<NodeTarget> {
    return this.find({ id }).pipe(
      tap((target) => {
        if (target.kind === 'content' && !target.node.text.length && !this.nodeLinks.getNodeLinks()) throw new Error('No node links');
      }),
    );
  }

  /** The same for a content screen; redirects to the product list if the node stands for products. */
  resolveContent(id: NumberOrText): Observable<NodeTarget> {
    return this.resolve(id).pipe(
      switchMap((target) => {
        if (!target.link) return of(target);
        void this.screens.open(LISTS, { data: id, viewType: 'final-view', caption: target.caption }, { replaceUrl: true });
        return NEVER;
      }),
    );
  }

  /** Waits for the page tree and, for content, the node links; if the links are unavailable, the node stands for no product. */
  private find({ id = '', isContent }: NodeReference): Observable<NodeTarget> {
    return this.trees.zelmarConfig.pipe(
      filter((document) => !!document),
      take(1),
      switchMap((document) => {
        const resolve = (links: NodeLinkResult | null) => resolveNode(document, links?.result, id, isContent);
        const cachedLinks = this.nodeLinks.getNodeLinks();
        const target = resolve(cachedLinks);
        // A page without a text stands for products, so an empty list may be a slip of the back end.
        if (target.kind !== 'content' || cachedLinks?.result.length || (cachedLinks && target.node.text.length)) return of(target);
        return this.nodeLinks.loadNodeLinks().pipe(map(resolve), finalize(this.loader.start()));
      }),
    );
  }

  private async show(target: NodeTarget, reference: NodeReference, rules: NavigationRules): Promise<void> {
    const { id, caption } = target;
    switch (target.kind) {
      case 'root':
        if (rules.rootAndMissing) await this.screens.openRoot('/', { hotelId: reference.h });
        break;
      case 'group':
        if (rules.newScreens && global.useListPage) await this.screens.open('/tabs/home/list-page', { data: id });
        else await this.showList({ data: id, viewType: 'ScrollView', caption }, rules.rememberPath);
        break;
      case 'content':
        await this.showContent(target, reference, rules);
        break;
      case 'service':
        await this.showService(target.node, id);
        break;
      case 'advert':
        await this.links.open(target.node.link, rules.advert);
        break;
      case 'map':
        await this.openMap({ ...target.node, id, caption, ResortMap: (target.node.resortMap ?? target.node.ResortMap) === true }, rules);
        break;
      case 'gallery':
        if (rules.galleries) await this.screens.open('/tabs/home/photo-library', { id, caption });
        break;
      case 'missing':
        if (rules.rootAndMissing) await this.showList({ data: id, viewType: 'FinalView' });
    }
  }

  private async showContent({ id, link, caption }: Content, reference: NodeReference, rules: NavigationRules): Promise<void> {
    const facility = link?.productType === 'facility';
    if (link && !facility) {
      if (rules.newScreens && global.useListPage) await this.screens.open('/tabs/home/list-page', { data: id });
      else await this.showList({ data: id, viewType: 'final-view', caption: reference.caption ?? caption });
    } else if (facility && rules.bannerFirst) await rules.bannerFirst(id, link);
    else if (rules.newScreens && global.useNewFinalView && (facility || !rules.plainContent)) {
      const queryParams = facility ? { id: link.product, linkNode: link.node } : { id };
      await this.screens.open('/tabs/home/facility-final', {}, { queryParams });
    } else await this.screens.open('/tabs/home/final-view-holder', { id, viewType: facility ? 'facility' : 'final-view' });
  }

  private async showService(node: ServiceNode, id: NumberOrText): Promise<void> {
    const code = node.title.toLowerCase();
    const caption = node.titleHTML5;
    if (code === 'directions') await this.directions.presentWayToProperty();
    else if (code === 'myprofile') await this.sideMenu.open();
    else if (code === 'dreamservice') await this.showExtras(node.title, caption);
    else if (code === 'reservationrestaurant') await this.screens.open('/bookings/restaurant-reservations', { caption });
    else if (code === 'tipperday') this.banners.fetchTipOfTheDay(true);
    else if (code === 'offerperday') this.banners.fetchOfferOfTheDay(true);
    else if (code === 'amenity') {
      await this.screens.open(['/tabs/home/amenities', ...(node.serviceKey ? [node.serviceKey] : [])], { caption });
    } else if (global.serviceIdsForCustomNavigation?.includes(String(id))) await this.showPropertyPage();
    else if (code === 'contactus') await this.alerts.AlertContactPrompt(node.contactPhone, node.email);
    else if (servicesMap[code]) {
      await this.screens.open(servicesMap[code], {}, { queryParams: { caption, id }, queryParamsHandling: 'merge' });
    } else {
      const route = global.dictionary?.[Number(id)];
      if (route) await this.screens.open(route, { caption });
    }
  }

  /** The extras shop requires a login, after which the guest is redirected back to it. */
  private showExtras(data: string, caption: string): Promise<void> {
    const parameters = { data, caption, viewType: 'tailor-made' };
    if (this.users.isLoggedIn()) return this.showList(parameters, true);
    this.rememberList(parameters);
    const path = this.router.createUrlTree([LISTS, parameters]).toString();
    return this.screens.open('/sign-in', {}, { queryParams: { path } });
  }

  /** Opens the property's own web page, which replaces some services. */
  private async showPropertyPage(): Promise<void> {
    await this.browser.open(global.serviceCustomNavigationPerHotel?.[Number(storedHotel())]);
  }

  private showList(parameters: Readonly<Record<string, unknown>>, remember = false): Promise<void> {
    if (remember) this.rememberList(parameters);
    return this.screens.open(LISTS, parameters);
  }

  /** An order that starts from the list returns to it. */
  private rememberList(parameters: Readonly<Record<string, unknown>>): void {
    sessionStorage.setItem(LocalStorage.savePathToNavigateBack, JSON.stringify([LISTS, parameters]));
  }
}
