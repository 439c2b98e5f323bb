/*
 * Turns a tap on a tile, menu entry, facility or place into the opening of a screen. The item's
 * view type or destination chooses the branch, and plain nodes go on to the NodeNavigator with the
 * rules for tiles. Where a route carries too little to show the item, the item is stored first,
 * here or in NodeLinksService or EventsService, and the screen is opened afterwards.
 */
import { inject, Service } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { LocalStorage } from '../../../constants/local-storage';
import type { NodeButton } from '../../../models/node-button';
import type { NumberOrText } from '../../../models/number-or-text';
import { EventsService } from '../../api/events.service';
import { NodeLinksService } from '../../api/node-links.service';
import { AlertService } from '../dialogs/alert.service';
import { linkOf } from '../page-tree/node-target';
import { ScreenService } from '../routing/screen.service';
import { outliveReload } from '../session/outlive-reload';
import { SessionState } from '../session/session-state.service';
import { TILES } from './navigation-rules';
import { NodeNavigator } from './node-navigator.service';

/** A tapped item, and the home-screen row or list that contains it. */
interface Selection {
  readonly group: { readonly viewType?: string };
  readonly item: NodeButton;
}

const { global } = environment.hotelEnvironment.config;

/** Opens what a guest taps on tiles and menus. */
@Service()
export class NavigationService {
  private readonly alerts = inject(AlertService);
  private readonly events = inject(EventsService);
  private readonly navigator = inject(NodeNavigator);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);

  /** The tile that was tapped first for a node, by the node's id. */
  readonly dataMap = new Map<number, NodeButton>();
  /** The tapped place, for its screen. */
  poiFinalViewData?: NodeButton;

  constructor() {
    // The place's screen gets just a view type in its route, so the place itself is handed over
    // for keeping under its own storage key, and the second function puts it back.
    outliveReload(
      LocalStorage.tappedPlace,
      () => ({ place: this.poiFinalViewData }),
      ({ place }) => (this.poiFinalViewData = place),
    );
    inject(SessionState).ofProperty(() => this.dataMap.clear());
  }

  /** Opens a node, or a list item with its own view type. */
  onFindZelmarAction(key?: NumberOrText, viewType?: string): void {
    // A missing id, or the number 0, opens nothing.
    if (!key) return;
    // This route carries no id. onSelectItem stores the category before it comes here; a direct
    // call would leave the earlier selection in place.
    if (viewType === 'facilitycategory') void this.screens.openNew('/tabs/home/final-view-holder');
    else if (viewType === 'singlefacilitycategorygroup') {
      void this.screens.open('/tabs/home/final-view-holder', { id: key, viewType: 'facility-group' });
    } else if (viewType === 'events') this.openEvent(key);
    else this.navigator.open({ id: key }, TILES);
  }

  /**
   * Passes the group's view type on with the item's id, except for a category group, where the
   * number of facilities decides: none opens nothing, one opens that facility's screen, two or
   * more open a list.
   */
  onSelectItem({ group, item }: Selection): void {
    const { id, name, facilities } = item;
    if (group.viewType === 'facilitycategory') {
      this.nodeLinks.selectedFacility = item;
      this.onFindZelmarAction(id, 'facilitycategory');
    } else if (group.viewType !== 'facilitycategorygroup') this.onFindZelmarAction(id, group.viewType);
    else if (facilities?.length) {
      this.nodeLinks.facilityGroup = item;
      if (facilities.length === 1) this.onFindZelmarAction(facilities[0]?.id, 'singlefacilitycategorygroup');
      else void this.screens.openNew('/tabs/home/scroll-view-holder', { viewType: 'facility-group', caption: name });
    }
  }

  onSelectGroup(item: { readonly id?: NumberOrText }): void {
    this.onFindZelmarAction(item.id);
  }

  /** Opens an item of the list of a node that stands for facilities. */
  onCreateObjectForNavigation(id: NumberOrText, data: NodeButton): void {
    // The product type of the node's link takes the place of a row's view type. Without one
    // nothing opens, and for types other than facility the id comes from the data, not from the
    // parameter.
    const viewType = linkOf(this.nodeLinks.getNodeLinks()?.result, id)?.productType;
    if (viewType === 'facility') this.onFindZelmarAction(id);
    else if (viewType) this.onSelectItem({ group: { viewType }, item: data });
  }

  /** Opens a place, or the list of a category of places. */
  onPoiNavigation(data: NodeButton, poiScrollCategoriesId?: NumberOrText): void {
    // Asks whether there is a list, not whether it has entries: an empty one still leads to the
    // list page.
    if (data.pois) {
      void this.screens.open('/tabs/home/list-page', { poiScrollCategoriesId, poiScrollSelectedCategoryId: data.index });
    } else if (data.destination === 'PoiFinalView') {
      this.poiFinalViewData = data;
      void this.screens.openNew('/tabs/home/final-view-holder', { viewType: 'PoiFinalView' });
    }
  }

  /** Opens a facility, or a group of them. */
  openFacilities(item: NodeButton): void {
    const { destination, nodeGroup, caption, title, id, linkNode } = item;
    const facilities = item.facilities ?? [];
    // Two facilities lead to the list page and one to its own screen. An empty group matches
    // neither this branch nor the ones below, so nothing opens.
    if (destination === 'facilityGroup' && facilities.length > 1) {
      this.nodeLinks.facilityGroup = item;
      void this.screens.open('/tabs/home/list-page', { facilityGroup: nodeGroup, caption, data: nodeGroup });
    } else if (destination === 'facilityGroup' && facilities[0]) {
      const [facility] = facilities;
      // The branches read different switches: with neither set, a group's single facility opens
      // facility-final, while a FacilityFinalView item opens final-view-holder.
      if (global.useOldFinalView)
        void this.screens.open('/tabs/home/final-view-holder', { id: facility.id, viewType: 'final-view-facility' });
      else this.openFacility(facility.id, title);
    } else if (destination === 'FacilityFinalView' && global.useNewFinalView) this.openFacility(id, linkNode || title);
    else if (destination === 'FacilityFinalView') {
      this.nodeLinks.finalViewFacility = item;
      void this.screens.open('/tabs/home/final-view-holder', { id, linkNode: title });
    }
  }

  private openFacility(id?: NumberOrText, linkNode?: NumberOrText): void {
    void this.screens.open('/tabs/home/facility-final', {}, { queryParams: { id, linkNode } });
  }

  /**
   * Stores the loaded events before the screen opens, as the route names the event by its id
   * alone. If the load fails, an alert shows and the screen stays closed.
   */
  private openEvent(id: NumberOrText): void {
    this.events.getSevenDaysEvents().subscribe({
      next: (events) => {
        this.events.setSevenDayEvents(events);
        void this.screens.open(['/tabs/home/event-detail/sevenday/1', String(id)]);
      },
      error: this.alerts.presentFailure,
    });
  }
}
