/*
 * Describes in-room dining as a `FoodFlow` and hands it, with its two own pages, to the shared
 * food-order routes. The flow bundles the order service, the paths, the texts and the steps that
 * differ for this kind of order. The shared screens reach these through the flow, so a change here
 * alters their behaviour without touching them.
 */
import { inject } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { roomOrderOf } from '../../../components/food-order/order-rules';
import { ScreenName } from '../../../models/analytics';
import { InRoomDiningService } from '../../../services/api/in-room-dining.service';
import { appLanguage } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import type { FlowPaths, FoodFlow } from '../food-order/food-flow';
import { foodOrderRoutes } from '../food-order/food-order.routes';
import { DiningMenuPage } from './menu/dining-menu.page';
import { SelectDayAndTimePage } from './select-day-and-time/select-day-and-time.page';

const paths: FlowPaths = {
  categories: 'menu-categories',
  foods: 'menu-item-details',
  food: 'menu-sub-item-details',
  cart: 'in-room-dining-cart',
};

/**
 * Calls `inject`, so it must run in an injection context; that is why the routes get the function
 * itself and not its result.
 */
const inRoomDining = (): FoodFlow => {
  const [order, screens, text] = [inject(InRoomDiningService), inject(ScreenService), injectTexts()];
  const config = environment.hotelEnvironment.config.roomService ?? {};
  return {
    order,
    config,
    root: () => ['/tabs/home/select-day-and-time'],
    paths,
    // The language is read at each call, so a later fetch uses the language of that moment.
    fetchMenus: ({ dateTime }) => order.get(dateTime, appLanguage()),
    // An empty list means that there are no menus for the time, and a reply without a list gets
    // the other pair of texts. The menu page relies on the same difference when it decides whether
    // to leave.
    noMenus: (reply) =>
      Array.isArray(reply?.result) && !reply.result.length
        ? [text('dining.noMenuAlertTitle'), text('dining.noMenuAlertMessage')]
        : [text('dining.noReservationsAlertTitle'), text('dining.noReservationsAlertMessage')],
    isOpen: ({ allowToReserve }) => !!allowToReserve,
    openMenus: ({ dateTime, room }, redirect) => screens.open('/tabs/home/select-day-and-time/menu', { date: dateTime, room, redirect }),
    texts: {
      emptyCart: ['dining.emptyCartAlertTitle', 'dining.emptyCartAlertMessage'],
      price: 'dining.menuSubItemDetailsPrice',
      confirmation: 'dining.cartPageCheckoutAlertTitle',
    },
    // A menu's name goes through the translation, while a category's name below is shown as it
    // came.
    menuTitle: (name) => text(name || 'dining.inRoomDining'),
    categoryTitle: (name) => name || text('dining.inRoomDining'),
    foodsInCapitals: true,
    screenNames: { categories: ScreenName.In_Room_Dining_Menu_Categories, foods: ScreenName.In_Room_Dining_Item_Details },
    price: order.fetchTotalPrice,
    send: (request, details) => order.sendOrder(roomOrderOf(request, details, config)),
  };
};

export const inRoomDiningRoutes = foodOrderRoutes(inRoomDining, paths, SelectDayAndTimePage, DiningMenuPage);
