import { inject } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { tableOrderOf } from '../../../components/food-order/order-rules';
import { isMarkedRefused, messageIn } from '../../../models/result-envelope';
import { FacilityReservationService } from '../../../services/api/facility-reservation.service';
import { failureText } from '../../../services/utils/dialogs/alert.service';
import { capitals } from '../../../services/utils/format/capitals';
import { propertyNow } from '../../../services/utils/format/property-time';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import type { FlowPaths, FoodFlow } from '../food-order/food-flow';
import { foodOrderRoutes } from '../food-order/food-order.routes';
import { FacilityMenuPage } from './facility-menu/facility-menu.page';
import { SetOrderInfoPage } from './set-order-info/set-order-info.page';

const paths: FlowPaths = { categories: 'categories', foods: 'foods', food: 'food-details', cart: 'cart' };

const root = (facilityId = '') => ['/tabs/home/facility-reservation', facilityId];

const tableOrder = (): FoodFlow => {
  const [order, screens, text] = [inject(FacilityReservationService), inject(ScreenService), injectTexts()];
  const config = environment.hotelEnvironment.config.facilityReservation ?? {};
  return {
    order,
    config,
    root,
    paths,
    fetchMenus: ({ dateTime, facilityId = '' }) => order.fetchFacilityReservationMenu({ date: dateTime, facilityId }),
    noMenus: (reply) =>
      isMarkedRefused(reply)
        ? ['Information', failureText(messageIn(reply) || undefined)]
        : [text('facilityReservations.noMenuTitle'), text('facilityReservations.noMenuSubtitle')],
    isOpen: () => true,
    openMenus: ({ facilityId, dateTime }) =>
      screens.open([...root(facilityId), 'menu'], {}, { queryParams: { dateTime }, queryParamsHandling: 'merge' }),
    continuesInRelatedMenu: true,
    returnsToStart: config.redirectToFacilityId,
    texts: {
      emptyCart: ['facilityReservations.emptyCartAlertTitle', 'facilityReservations.emptyCartAlertMessage'],
      price: 'facilityReservations.foodPriceLabel',
      confirmation: 'facilityReservations.checkoutAlertTitle',
    },
    menuTitle: capitals,
    categoryTitle: capitals,
    price: order.fetchFacilityReservationTotalPrice,
    send: (request, details) => order.sendOrder(tableOrderOf(request, details, config, propertyNow())),
  };
};

export const facilityReservationRoutes = foodOrderRoutes(tableOrder, paths, SetOrderInfoPage, FacilityMenuPage);
