/*
 * Fills in the shared shop contract for bikes: the cart's bikes become lines for the cart page,
 * the same bikes become the products of an order, and the navigation methods lead to the catalogue
 * and details screens. The cart contents belong to the injected cart service and are read afresh
 * on every call. A bike on its way to the details page travels through a field of another service,
 * not through the route.
 */
import { inject, Service } from '@angular/core';
import { addMinutes } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { ScreenName } from '../../../models/analytics';
import { isRefused } from '../../../models/result-envelope';
import type { BikeRecord } from '../../../models/shops/bike';
import { BikeShopService } from '../../../services/api/bike-shop.service';
import { BikeService } from '../../../services/data/bike.service';
import type { OrderEntries } from '../../../services/data/cart';
import { ShoppingCartService } from '../../../services/data/shopping-cart.service';
import { minuteText } from '../../../services/utils/format/days';
import { type CartLine, Shop } from '../parts/shop';

const { global, finalViewHolder, roomService } = environment.hotelEnvironment.config;

@Service()
export class BikeShop extends Shop {
  /**
   * Stays above `cartIconUrl`, whose initialiser reads it: fields are set up in the order of their
   * declaration.
   */
  private readonly client = inject(BikeShopService);
  private readonly handOver = inject(BikeService);

  readonly cart = inject(ShoppingCartService);
  readonly cartIconUrl = this.client.cartIconUrl;
  readonly cartScreenName = ScreenName.Bike_Shop_Cart;
  protected readonly cartRoute = '/tabs/home/cart';
  override readonly hasCustomHeader = !!global.customHeader;
  /**
   * When this is true, the cart page keeps its order button disabled until a room number is
   * entered.
   */
  override readonly asksForRoom = !!roomService?.showRoomInput;
  protected override readonly hidesTabBar = !!finalViewHolder?.hideTabBar;
  readonly isRefusal = isRefused;

  lines(): readonly CartLine[] {
    return this.cart.getShoppingCart().bikes.map((bike) => ({
      ...bike,
      units: bike.count ?? 0,
      details: (bike.shoppingCartChar ?? []).map(({ name, values }) => ({ label: name, text: values.join(', ') })),
      add: () => this.cart.addToShoppingCart(bike),
      remove: () => this.cart.removeFromShoppingCart(bike),
    }));
  }

  grandTotal(): number {
    return this.cart.calculateTotalPrice();
  }

  order({ comments, roomNumber }: OrderEntries) {
    // Ids and counts are sent as text, and a bike without options goes out with an empty list.
    const products = this.cart
      .getShoppingCart()
      .bikes.map(({ id, count, shoppingCartChar = [] }) => ({ id: String(id), qty: String(count), ShoppingCartchar: shoppingCartChar }));
    // The time lies one minute ahead of the call, so an order made at 10:15 asks for 10:16.
    return this.client.post({ datetime: minuteText(addMinutes(new Date(), 1)), comments, products, roomNumber });
  }

  goToCatalogue(): void {
    void this.screens.back('/tabs/home/bike-shop-list');
  }

  goToDetails(bike: BikeRecord): void {
    // Set before the screen opens, because the route carries no id from which the page could find
    // the bike.
    this.handOver.bike = bike;
    void this.screens.open('/tabs/home/bike-shop-details');
  }

  /** A bike with options is only added from its details page. */
  quickAdd(bike: BikeRecord): void {
    if (bike.shoppingCartChar?.length) return this.goToDetails(bike);
    // The order matches the parameters of `addAndConfirm`: header, message, stay, cart. `as const`
    // keeps it a tuple, which the spread into fixed parameters needs.
    const texts = ['Notification', 'Item has been added to your cart.', 'Continue', 'Cart'] as const;
    this.addAndConfirm(() => this.cart.addToShoppingCart(bike), ...texts);
  }
}
