import { inject, Service } from '@angular/core';
import { lastValueFrom, map, Observable, of } from 'rxjs';
import { environment } from '../../../environments/environment';
import type { BannerLink } from '../../models/banner-link';
import type { FacilityRecord } from '../../models/facility-record';
import type { FacilityGroup } from '../../models/node-link';
import type { NumberOrText } from '../../models/number-or-text';
import { DinnerReservationsService } from '../api/dinner-reservations.service';
import { NodeLinksService } from '../api/node-links.service';
import { UserService } from '../api/user.service';
import { AlertService } from './alert.service';
import { LinkOpenerService } from './link-opener.service';
import { ScreenService } from './screen.service';
import { ZelmarService } from './zelmar.service';

/** The node that stands for a category or a group, with the category's name or the group's categories. */
export interface ProductNode {
  readonly node: NumberOrText;
  readonly name?: string;
  readonly result?: readonly FacilityGroup[];
}

const DAY = 86_400_000;
const daysPrior = environment.hotelEnvironment.config.global.restrictBookingDaysPrior ?? 0;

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
  private readonly dinners = inject(DinnerReservationsService);
  private readonly links = inject(LinkOpenerService);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);
  private readonly user = inject(UserService);

  async goToBookinglinks(data: BannerLink): Promise<void> {
    const id = data.link || data.id;
    switch (data.link_type) {
      case 1:
        if (data.destination === 'Service' && data.destination_type === 'ShoppingCart') {
          return this.screens.open('/tabs/home/bike-shop-list');
        }
        return this.trees.navigateToInternalNode({ id });
      case 2:
        return this.goToAdvert(data);
      case 3:
        return this.screens.open('/tabs/home/final-view-holder', { id, viewType: 'final-view-facility' });
      case 4:
        return this.openCategory(id);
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

  /** Opens the screen that books a facility. */
  async goToDefaultBooking({ id, bookingType = '' }: FacilityRecord): Promise<void> {
    const screen = BOOKING_SCREENS[bookingType];
    if (screen && this.mayBook()) await this.screens.open(screen, { data: id });
  }

  /** Whether the guest's stay is near enough for a booking, where the property asks for that; says so if not. */
  mayBook(): boolean {
    const arrival = Date.parse(this.user.getUserInfo()?.checkin ?? '');
    if (!daysPrior || Math.floor((arrival - Date.now()) / DAY) < daysPrior) return true;
    const message = `You should have an active room reservation at most ${daysPrior} days prior to arrival`;
    void this.alerts.presentTwoButtonAlert('', message, 'CONNECT MY BOOKING', 'Cancel', '/my-room-reservations', undefined, false);
    return false;
  }

  /** The address at which the guest books a table of one restaurant; false once the guest is on the way to the log-in instead. */
  async didorazSpecificDinnerReservation(url: string, restaurant: NumberOrText = ''): Promise<string | false> {
    const ids = this.user.isLoggedIn() && (await lastValueFrom(this.dinners.getExternalCustomerIds()).catch(() => undefined))?.result;
    if (!ids) {
      await this.goToSignIn();
      return false;
    }
    const [reservation, customer, place] = [ids.foreignReservationId, ids.didorazExternal, restaurant].map((id) =>
      encodeURIComponent(id ?? ''),
    );
    return reservation
      ? `${url}internalCustomer-withRestaurant/${reservation}/${place}`
      : `${url}externalCustomer-withRestaurant/${place}/${customer}`;
  }

  /** Opens the address of a link or banner. */
  goToAdvert({ url }: Pick<BannerLink, 'url'>): Promise<void> {
    return this.links.open(url, 'link');
  }

  /** Opens the address of a plain button. */
  openAdvert(url?: string): Promise<void> {
    return this.links.open(url, 'button');
  }

  goToSignIn(): Promise<void> {
    return this.links.signIn();
  }

  /** Finds the node of a category by the id of its product, or of a group by its key; yields nothing where there is none. */
  getNodeIdAndCaption(id: NumberOrText, comparator: 'product' | 'group'): Observable<ProductNode | undefined> {
    const link = this.nodeLinks
      .getNodeLinks()
      ?.result.find(({ product, group }) => (comparator === 'product' ? Number(product) === Number(id) : group === id));
    if (link?.productType === 'facilitycategory' && link.product) {
      return this.nodeLinks
        .getFacilityDetailsByProductType(link.product, 'facilitycategory')
        .pipe(map(({ result }) => ({ node: link.node, name: result.name })));
    }
    if (link?.productType === 'facilitycategorygroup' && link.group) {
      return this.nodeLinks.getFacilityCategoryByGroup(link.group).pipe(map((reply) => ({ node: link.node, ...reply })));
    }
    return of(undefined);
  }

  private async openCategory(id: NumberOrText = ''): Promise<void> {
    const found = await lastValueFrom(this.getNodeIdAndCaption(id, 'product')).catch(() => undefined);
    if (found) await this.screens.open('/tabs/home/scroll-view-holder', { data: found.node, viewType: 'final-view', caption: found.name });
  }
}
