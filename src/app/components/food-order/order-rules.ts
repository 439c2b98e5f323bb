import { addMinutes } from 'date-fns';
import type { FacilityReservationRecord, RoomServiceRecord } from '../../configurations/model';
import type { FoodOrderRecord } from '../../configurations/model/food-order';
import type { FoodAllergy, FoodCharGroup, FoodCharValue, MenuFood } from '../../models/in-room-dining/food-menu';
import type { OrderDetails, OrderLine, OrderRequest } from '../../models/in-room-dining/order.request';
import type { OrderEntries } from '../../services/data/cart';
import { minuteText, readMoment, secondText } from '../../services/utils/format/days';
import { readPrice, roundPrice } from '../../services/utils/format/prices';

/** What the guest has chosen on a food's screen. */
export interface FoodChoice {
  readonly quantity: number;
  /** Only groups with a chosen value, in the order in which they got their first. */
  readonly extras: ReadonlyMap<FoodCharGroup, readonly FoodCharValue[]>;
  readonly allergies: readonly FoodAllergy[];
  readonly comments: string;
}

const unitPriceOf = (food: MenuFood, extras: FoodChoice['extras'], { showExtrasPrice }: FoodOrderRecord): number => {
  const priced = [food, ...(showExtrasPrice ? [...extras.values()].flat() : [])];
  return roundPrice(priced.reduce((sum, { price }) => sum + (readPrice(price) ?? 0), 0));
};

export const orderLineOf = (food: MenuFood, { quantity, extras, allergies, comments }: FoodChoice, config: FoodOrderRecord): OrderLine => {
  const unitPrice = unitPriceOf(food, extras, config);
  return {
    id: food.id,
    name: food.name,
    quantity,
    comments: comments || undefined,
    foodchar: [...extras].map(([{ id, name }, values]) => ({ id, name, values })),
    price: roundPrice(unitPrice * quantity),
    unitPrice,
    foodAllergies: allergies.map(({ id, name }) => ({ id, name })),
    limitPerOrder: food.limitPerOrder,
    hidePrice: food.hidePrice,
  };
};

/** The most of a food that one order may hold; 0 without a limit. */
export const limitOf = ({ limitPerOrder }: MenuFood | OrderLine): number => Math.max(Number(limitPerOrder) || 0, 0);

/** How many of a food the cart holds, over all its lines. */
export const unitsOf = ({ id }: OrderLine, cart: readonly OrderLine[]): number =>
  cart.reduce((sum, line) => sum + (line.id === id ? line.quantity : 0), 0);

export const exceedsLimit = (line: OrderLine, cart: readonly OrderLine[]): boolean =>
  limitOf(line) > 0 && unitsOf(line, cart) + line.quantity > limitOf(line);

/** When the food is wanted. */
export const orderTimeOf = ({ dateTime, minutesAhead }: OrderDetails, now: Date): string =>
  minutesAhead === undefined ? dateTime : secondText(addMinutes(now, minutesAhead));

/** The last minute in which an order for a time may be sent: that minute itself, or the last one of a slot. */
export const lastMinuteOf = (time: string, slotMinutes = 1): string => {
  const start = readMoment(time);
  return start ? minuteText(addMinutes(start, slotMinutes - 1)) : '';
};

export const orderRequestOf = (
  datetime: string,
  order: readonly OrderLine[],
  { comments, paymentMethod, contactless }: OrderEntries,
  config: FoodOrderRecord,
): OrderRequest => ({
  datetime,
  comments: comments || undefined,
  voucher: '',
  loyaltyvoucher: '',
  order,
  paymentMethod: paymentMethod ?? null,
  contactless: config.deliveryOptions ? !!contactless : null,
});

/** The back end has no members for the persons and the surname, so they lead the comment. */
export const roomOrderOf = (request: OrderRequest, details: OrderDetails, config: RoomServiceRecord): OrderRequest => {
  const persons = config.numberOfPersonsAsComment ? `Persons: ${details.numberOfPersonsAsComment} | ` : '';
  const surname = config.reservationSurnameAsComment ? `Reservation Surname: ${details.reservationSurnameAsComment} | ` : '';
  return {
    ...request,
    comments: persons + surname + (request.comments ?? '') || undefined,
    roomNumber: config.showRoomInput ? details.room : undefined,
  };
};

export const tableOrderOf = (request: OrderRequest, details: OrderDetails, config: FacilityReservationRecord, now: Date): OrderRequest => ({
  ...request,
  datetime: config.showDateTimePicker ? request.datetime : secondText(addMinutes(now, 1)),
  roomNumber: config.showRoomInput ? details.room : undefined,
  couvertNumber: config.showCouvertInput ? details.couvert : undefined,
  tableNumber: details.selectedTable,
  facilityId: details.facilityId,
});
