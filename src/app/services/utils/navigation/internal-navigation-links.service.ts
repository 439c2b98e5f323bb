import { inject, Service } from '@angular/core';
import { map, Observable, of, switchMap } from 'rxjs';
import type { BannerLink, BookableFacility } from '../../../models/banner-link';
import type { FacilityGroup } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import { NodeLinksService } from '../../api/node-links.service';
import { AlertService } from '../dialogs/alert.service';
import { injectTexts } from '../language/texts';
import { LinkOpenerService } from '../outside/link-opener.service';
import { ScreenService } from '../routing/screen.service';
import { NodeNavigator } from './node-navigator.service';

/** The node that stands for a category or a group, with the category's name or the group's categories. */
interface ProductNode {
  readonly node: NumberOrText;
  readonly name?: string;
  readonly result?: readonly FacilityGroup[];
}

/** The screen that books a facility, by its booking type. */
const BOOKING_SCREENS: Readonly<Record<string, string>> = {
  restaurant: '/tabs/home/restaurant',
  spa: '/tabs/home/spa',
  other: '/tabs/home/excursion',
};

/** Opens the buttons that the back end adds to facilities, events, tips and banners. */
@Service()
export class InternalNavigationLinksService {
  private readonly alerts = inject(AlertService);
  private readonly links = inject(LinkOpenerService);
  private readonly navigator = inject(NodeNavigator);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();

  async goToBookinglinks(data: BannerLink): Promise<void> {
    const id = data.link || data.id;
    switch (data.link_type) {
      case 1:
        if (data.destination === 'Service' && data.destination_type === 'ShoppingCart') {
          return this.screens.open('/tabs/home/bike-shop-list');
        }
        return this.navigator.navigateToInternalNode({ id });
      case 2:
        return this.links.open(data.url, 'link');
      case 3:
        return this.screens.open('/tabs/home/final-view-holder', { id, viewType: 'final-view-facility' });
      case 4:
        return this.openProduct(id, 'product');
      case 5: {
        const queryParams = { restaurant: data.name, restaurantId: data.foreignRestaurantId };
        return this.screens.open('/tabs/home/cuisine/availability', {}, { queryParams, queryParamsHandling: 'merge' });
      }
      case 8:
        return data.facility && this.goToDefaultBooking(data.facility);
      case 9:
        return this.screens.open('/tabs/home/contact');
    }
  }

  /** Opens the screen that books a facility, for a guest who may book. */
  async goToDefaultBooking({ id, bookingType = '' }: BookableFacility): Promise<void> {
    const screen = BOOKING_SCREENS[bookingType];
    if (this.links.mayBook() && screen) await this.screens.open(screen, { data: id });
  }

  /** Finds the node of a category by its product id, or of a group by its key; emits undefined if there is none. */
  getNodeIdAndCaption(id: NumberOrText, comparator: 'product' | 'group'): Observable<ProductNode | undefined> {
    const link = this.nodeLinks
      .getNodeLinks()
      ?.result.find(({ productType, product, group }) =>
        comparator === 'product' ? productType === 'facilitycategory' && Number(product) === Number(id) : group === id,
      );
    if (link?.productType === 'facilitycategory' && link.product) {
      return this.nodeLinks
        .getFacilityDetailsByProductType(link.product, 'facilitycategory')
        .pipe(map(({ result }) => ({ node: link.node, name: result?.name })));
    }
    if (link?.productType === 'facilitycategorygroup' && link.group) {
      return this.nodeLinks.getFacilityCategoryByGroup(link.group).pipe(map((reply) => ({ node: link.node, ...reply })));
    }
    return of(undefined);
  }

  /** Opens the page of a category or a group; shows an alert if it has none. */
  openProduct(id: NumberOrText = '', comparator: 'product' | 'group'): void {
    this.nodeLinks
      .ensureNodeLinks()
      .pipe(switchMap(() => this.getNodeIdAndCaption(id, comparator)))
      .subscribe({
        next: (found) => {
          if (!found) return this.alerts.presentFailure(this.text('list.failed'));
          const caption = found.name ?? found.result?.[0]?.name;
          void this.screens.open('/tabs/home/scroll-view-holder', { data: found.node, viewType: 'final-view', caption });
        },
        error: this.alerts.presentFailure,
      });
  }
}
