/*
 * Serves food menus for a moment in time, prices carts and takes orders to the room or to a table.
 * Both menu routes build on menusAt, and both kinds of order run through one loop over SERVICES.
 * Within it, the cart price and the final order use the same billOf with the same settings of the
 * property, so that the same order gives the same total in both. An accepted order ends as a
 * pending booking in the guest's session.
 */
import { parseISO } from 'date-fns';
import type { FoodOrderRecord } from '../../src/app/configurations/model/food-order.ts';
import type { FacilityMenuReply, FacilityTablesReply } from '../../src/app/models/facility-reservation/facility-reservation.request.ts';
import type { FoodMenu } from '../../src/app/models/in-room-dining/food-menu.ts';
import type { OrderLine, OrderRequest, PriceReply } from '../../src/app/models/in-room-dining/order.request.ts';
import type { RequestOrder } from '../../src/app/models/my-bookings/guest-request-record.ts';
import type { ResultEnvelope, ResultOf } from '../../src/app/models/result-envelope.ts';
import { addBooking } from '../bookings.ts';
import { foodMenus } from '../dining/food.ts';
import { pdfOf, productOf, productsOf } from '../dining/restaurant-menus.ts';
import { guestOf } from '../guests.ts';
import { setOf } from '../resort/sets.ts';
import { type Area, GUEST } from './area.ts';

const OLIVE_PRESS = '102';
const TRAY_CHARGE = 3;

/**
 * One entry per order service; each becomes a pair of routes below. The const assertion keeps
 * record a literal, so that it can index the property's settings.
 */
const SERVICES = [
  {
    path: 'roomservice',
    receive: 'v4/receive.json',
    record: 'roomService',
    requestClass: 'RoomService',
    booking: { title: 'Room service' },
    msg: 'The kitchen has your order, and we will bring it to your room.',
  },
  {
    path: 'facilityfoodservice',
    receive: 'receive.json',
    record: 'facilityReservation',
    requestClass: 'FacilityFoodService',
    booking: { title: 'Order to the table', place: 'The Olive Press' },
    msg: 'The kitchen has your order, and we will bring it to your table.',
  },
] as const;

/** The menus for a time such as "2030-05-01 19:30". Extras show their prices where the property charges them. */
const menusAt = (property: string, date: string, { showExtrasPrice }: FoodOrderRecord = {}): FoodMenu[] => {
  // Takes "19:30" out of "2030-05-01 19:30". Times are compared as text, which holds only while
  // both sides are zero-padded: "9:00" would sort after "19:30".
  const time = date.slice(11, 16);
  return foodMenus.map((menu) => ({
    ...menu,
    allowToReserve: !!menu.allDayOpen || menu.reservationTimeSlots?.some(({ from = '', to = '' }) => from <= time && time <= to),
    categories: menu.categories?.map((category) => ({
      ...category,
      food: category.food?.map((food) => ({
        ...food,
        path: food.path && `/bucket/${property}/food/${food.path}`,
        foodChar: food.foodChar?.map((group) => ({ ...group, showPrices: group.showPrices && showExtrasPrice })),
      })),
    })),
  }));
};

/**
 * Flattened once at load, so that billOf can find a dish by id whichever menu it came from.
 */
const foods = foodMenus.flatMap(({ categories = [] }) => categories).flatMap(({ food = [] }) => food);

const extrasOf = ({ foodchar }: OrderLine) => foodchar.flatMap(({ values }) => values);

/**
 * Takes numbers and numeric text alike; a missing or unreadable amount counts as 0, so that it
 * doesn't turn the total into NaN.
 */
const sum = (amounts: readonly unknown[]): number => amounts.reduce<number>((total, amount) => total + (Number(amount) || 0), 0);

/** Prices an order by the menu, with the extras and the tray charge where the property charges them. */
const billOf = ({ order, comments }: OrderRequest, { showExtrasPrice, roomCharge }: FoodOrderRecord = {}): RequestOrder => {
  const products = order.map((line) => {
    // The dish's price is looked up by id, and the extras' prices come with the line. A dish at 12
    // with an extra at 2, ordered twice, makes (12 + 2) * 2 = "28.00" where extras are charged,
    // else "24.00"; the extras are named on the bill in both cases.
    const priced = [foods.find(({ id }) => id === line.id), ...(showExtrasPrice ? extrasOf(line) : [])];
    return {
      food: [line, ...extrasOf(line)].map(({ name }) => name).join(', '),
      quantity: line.quantity,
      totalPricePerProduct: (sum(priced.map((item) => item?.price)) * line.quantity).toFixed(2),
      foodAllergies: line.foodAllergies.map(({ name }) => name).join(', '),
      comments: line.comments,
    };
  });
  // Added once per order, not per line: lines of "28.00" and "9.00" with the charge make "40.00".
  const charge = roomCharge ? TRAY_CHARGE : 0;
  const totalPrice = sum([charge, ...products.map(({ totalPricePerProduct }) => totalPricePerProduct)]).toFixed(2);
  return { products, orderComments: comments, roomCharge: charge, totalPrice };
};

/** Food orders to the room and to a table, and the restaurants' menus. */
export const dining: Area = (server) => {
  server.post(`${GUEST}/food/v5/show.json/:language`, async (c) => {
    const { date } = await c.req.json<{ date: string }>();
    const property = c.req.param('property');
    return c.json({ result: menusAt(property, date, setOf(property).roomService) } satisfies ResultOf<FoodMenu[]>);
  });

  server.get(`${GUEST}/public/externalfnbservicefood/tables/:id`, (c) => {
    // Only this restaurant has tables, numbered "1" to "8"; other ids get an empty list.
    const count = c.req.param('id') === OLIVE_PRESS ? 8 : 0;
    return c.json({ tables: Array.from({ length: count }, (_, i) => ({ tableNumber: String(i + 1) })) } satisfies FacilityTablesReply);
  });
  server.post(`${GUEST}/externalfnbservicefood/show.json/:language`, async (c) => {
    const { date, facilityId } = await c.req.json<{ date: string; facilityId: string }>();
    if (facilityId !== OLIVE_PRESS) return c.json({ nor: '0', msg: 'Please order from your waiter here.' } satisfies FacilityMenuReply);
    const property = c.req.param('property');
    // Leaves out menus that can't be ordered at this time, whereas the room service route returns
    // them with allowToReserve false.
    const result = menusAt(property, date, setOf(property).facilityReservation).filter(({ allowToReserve }) => allowToReserve);
    return c.json({ nor: '1', result } satisfies FacilityMenuReply);
  });

  for (const { path, receive, record, requestClass, booking, msg } of SERVICES) {
    server.post(`${GUEST}/${path}/calculatecart`, async (c) => {
      // A charge of 0 stays the number 0, while 3 becomes "3.00".
      const { totalPrice, roomCharge } = billOf(await c.req.json<OrderRequest>(), setOf(c.req.param('property'))[record]);
      return c.json({ msg: { totalOrderPrice: totalPrice, roomCharge: roomCharge && Number(roomCharge).toFixed(2) } } satisfies PriceReply);
    });
    server.post(`${GUEST}/${path}/${receive}`, async (c) => {
      const session = c.get('session');
      // Comes before the body is read: without a guest in the session nothing is booked.
      if (!guestOf(session)) return c.json({ result: { nor: '0', isLoggedIn: '0' } } satisfies ResultEnvelope);
      const sent = await c.req.json<OrderRequest>();
      // The bill is worked out anew from the order lines, with the settings that calculatecart
      // uses.
      const request = { class: requestClass, order: billOf(sent, setOf(c.req.param('property'))[record]) };
      addBooking(session, { ...booking, provider: 'property', status: 'pending', start: parseISO(sent.datetime), request });
      return c.json({ result: { nor: '1', msg } } satisfies ResultEnvelope);
    });
  }

  server.get(`${GUEST}/public/restaurantmenus/product/:id/:language`, (c) => {
    const { property, id, language } = c.req.param();
    return c.json({ data: productOf(property, Number(id), language) });
  });
  server.get(`${GUEST}/public/restaurantmenus/:id/products/:language`, (c) =>
    c.json({ data: productsOf(Number(c.req.param('id')), c.req.param('language')) }),
  );
  server.get('/backend/outside/menus/wines.pdf', (c) =>
    c.body(pdfOf(['The Olive Press: wines by the glass', 'Assyrtiko  9.00', 'Vidiano  8.00', 'Liatiko  8.50']), 200, {
      'Content-Type': 'application/pdf',
    }),
  );
};
