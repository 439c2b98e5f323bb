import { inject, InjectionToken } from '@angular/core';
import type { Observable } from 'rxjs';
import type { FoodOrderRecord } from '../../../configurations/model/food-order';
import type { FoodMenu } from '../../../models/in-room-dining/food-menu';
import type { OrderDetails, OrderRequest, PriceReply } from '../../../models/in-room-dining/order.request';
import type { ResultEnvelope } from '../../../models/result-envelope';
import type { FoodOrder } from '../../../services/data/food-order';
import { ScreenService } from '../../../services/utils/routing/screen.service';

/** The paths of the screens that both flows share, below the flow's first screen. */
export type FlowPaths = Readonly<Record<'categories' | 'foods' | 'food' | 'cart', string>>;

export interface MenusReply {
  readonly result?: readonly FoodMenu[];
}

/** What sets in-room dining and an order to a table apart. Each provides it on its routes, for the screens that they share. */
export interface FoodFlow {
  readonly order: FoodOrder;
  readonly config: FoodOrderRecord;

  /** The route of the first screen. */
  readonly root: (facilityId?: string) => string[];
  readonly paths: FlowPaths;
  readonly fetchMenus: (details: OrderDetails) => Observable<MenusReply | null>;
  /** What the guest reads if an answer holds no menus. */
  readonly noMenus: (reply: MenusReply | null) => readonly [title: string, message: string];
  /** Whether the guest can order from a menu. */
  readonly isOpen: (menu: FoodMenu) => boolean;
  /** `redirect` is what a banner links to, as JSON text. */
  readonly openMenus: (details: OrderDetails, redirect?: string) => Promise<void>;
  /** Whether "continue" after a related food shows that food's menu, in place of the one that the guest has opened. */
  readonly continuesInRelatedMenu?: boolean;
  /** Whether the confirmation leads to the first screen, in place of the list that the guest came from. */
  readonly returnsToStart?: boolean;

  /** Translation keys. */
  readonly texts: { readonly emptyCart: readonly [title: string, message: string]; readonly price: string; readonly confirmation: string };
  readonly menuTitle: (name: string) => string;
  readonly categoryTitle: (name: string) => string;
  readonly foodsInCapitals?: boolean;
  readonly screenNames?: { readonly categories: string; readonly foods: string };

  readonly price: (request: OrderRequest) => Observable<PriceReply | null>;
  /** Completes the cart's record with the details, and sends it. */
  readonly send: (request: OrderRequest, details: OrderDetails) => Observable<ResultEnvelope>;
}

export const FOOD_FLOW = new InjectionToken<FoodFlow>('FoodFlow');

/** Returns a function that opens one of the flow's shared screens. Call it in an injection context. */
export const injectOpenScreen = (): ((screen: keyof FlowPaths, parameters?: Record<string, unknown>) => void) => {
  const [{ order, root, paths }, screens] = [inject(FOOD_FLOW), inject(ScreenService)];
  return (screen, parameters) => void screens.open([...root(order.details()?.facilityId), paths[screen]], parameters);
};
