/*
 * Serves the catalogues of two shops and turns their orders into bookings in the session. Both
 * catalogues are built for each request from the product tables, with prices formatted and picture
 * paths made for the property in the route. An order becomes one pending booking whose place lists
 * the quantities and names; no total is calculated and no price is stored with it.
 */
import { parseISO } from 'date-fns';
import type { BikeCatalogueReply, BikeCharacteristic, BikeOrder, CatalogueBike } from '../../src/app/models/shops/bike.ts';
import type { DreamOrderRequest, ExtrasCatalogue } from '../../src/app/models/shops/extras.ts';
import { addBooking } from '../bookings.ts';
import { guestOf, presentStay } from '../guests.ts';
import { accepted, type Area, GUEST, guestsOnly } from './area.ts';

const FRAME: BikeCharacteristic = { id: 1, name: 'Frame size', values: ['Small', 'Medium', 'Large'], required: true };
const GEAR: BikeCharacteristic = { id: 2, name: 'Take along', values: ['Helmet', 'Basket', 'Child seat'], multiValue: true };

/**
 * The price may be a number or a string; both catalogues pass it through Number and show two
 * decimals.
 */
type Product = readonly [id: number, name: string, price: number | string, picture: string, description: string];

/**
 * A bike without the last element has no characteristics to choose. Ids must be unique, because an
 * order names its bikes by id.
 */
const BIKES: readonly (readonly [...Product, options?: BikeCharacteristic[]])[] = [
  [1, 'City bike', 12.25, 'bicycle-city.jpg', 'Seven gears and a soft saddle, for the flat way to the old harbour.'],
  [2, 'E-bike', '29', 'bicycle-electric.jpg', 'Eighty kilometres on one charge: the windmills without a drop of sweat.', [FRAME, GEAR]],
  [3, 'Mountain bike', '19.5', 'bicycle-mountain.jpg', 'Wide tyres for the tracks behind Pine cove.', [FRAME]],
  [4, 'Child’s bike', 7, 'bicycle-child.jpg', 'For riders from six to ten, with a helmet.'],
];

/**
 * The keys are the labels shown, and their order here sets each category's position. The first
 * element of a list is the category's cover picture, the rest are its products.
 */
const EXTRAS: Readonly<Record<string, readonly [picture: string, ...Product[]]>> = {
  Celebrations: [
    'terrace-sunset.jpg',
    [11, 'Sparkling wine on ice', 38, 'wine.jpg', 'A bottle from the hills behind the bay, waiting in your room.'],
    [12, 'Garden flowers', '24.5', 'flowers.jpg', 'Cut in our garden on the morning you choose.'],
    [13, 'Dinner on the pier', 140, 'table-evening.jpg', 'Five courses for two, at the last table before the sea.'],
    [14, 'A handwritten card', 0, '', 'Tell us the words, and we lay them on the pillow.'],
  ],
  'In your room': [
    'room-balcony-sea.jpg',
    [21, 'Fruit basket', 12.5, 'fruit.jpg', 'Whatever was ripe at the market this morning.'],
    [22, 'Breakfast on the balcony', 28, 'breakfast-tray.jpg', 'For two, at any hour until noon.'],
  ],
};

/**
 * A product without a picture gets undefined, so JSON leaves out its path.
 */
const pictureOf = (property: string, file: string): string | undefined => (file ? `/bucket/${property}/final-view/${file}` : undefined);

/**
 * Prices come out as text: 12.25 stays "12.25", '29' becomes "29.00" and '19.5' becomes "19.50".
 */
const bikesOf = (property: string): CatalogueBike[] =>
  BIKES.map(([id, name, price, picture, description, ShoppingCartChar = []]) => ({
    id,
    name,
    price: Number(price).toFixed(2),
    path: pictureOf(property, picture),
    description,
    ShoppingCartChar,
  }));

const extrasOf = (property: string): ExtrasCatalogue =>
  Object.fromEntries(
    Object.entries(EXTRAS).map(([label, [cover, ...extras]], position) => {
      // Positions count from 0 within each category, so "Fruit basket" has 0 although it is the
      // fifth product in the table.
      const dreams = extras.map(([id, name, price, picture, description], ordering) => ({
        id,
        name,
        price: Number(price).toFixed(2),
        path: pictureOf(property, picture),
        description,
        ordering,
      }));
      return [label, { ordering: position, path: pictureOf(property, cover), dreams }];
    }),
  );

/** Bike hire and the extras shop. Their orders join the guest's requests. */
export const shops: Area = (server) => {
  server.post(`${GUEST}/ShoppingCart/v5/show.json`, (c) => {
    const guest = guestOf(c.get('session'));
    const catalogue = { status: 0, result: [{ categories: [{ ShoppingCart: bikesOf(c.req.param('property')) }] }] };
    // The bikes are shown only to a guest with a present stay. Anyone else gets status 1 in the
    // body and no result, still as an HTTP success.
    return c.json((guest && presentStay(guest) ? catalogue : { status: 1 }) satisfies BikeCatalogueReply);
  });
  server.post(`${GUEST}/order`, async (c) => {
    const { datetime, products } = await c.req.json<BikeOrder>();
    // The table's numeric ids are turned into strings to match the order's: id "2" with quantity 1
    // gives "1 × E-bike". Several products are joined with commas into one place.
    const place = products.map(({ id, qty }) => `${qty} × ${BIKES.find(([known]) => String(known) === id)?.[1]}`).join(', ');
    // The class marks the booking as a guest request and tells bike orders from those of the
    // extras shop.
    const request = { class: 'ShoppingCart' };
    addBooking(c.get('session'), {
      provider: 'property',
      title: 'Bike hire',
      place,
      start: parseISO(datetime),
      status: 'pending',
      request,
    });
    return c.json({ msg: 'Thank you. Your bikes will be waiting at the gate.' });
  });

  server.get(`${GUEST}/dream/list.json/en`, guestsOnly, (c) => c.json({ result: extrasOf(c.req.param('property')) }));
  server.post(`${GUEST}/dreamservice/v2/receive.json`, async (c) => {
    const { order } = await c.req.json<DreamOrderRequest>();
    // Names come from the order itself here, not from the catalogue as they do for bikes.
    const place = order.map(({ name, quantity }) => `${quantity} × ${name}`).join(', ');
    const request = { class: 'DreamService' };
    // The handler reads no time from this order, so the booking starts at the moment it is placed.
    addBooking(c.get('session'), { provider: 'property', title: 'Extras', place, start: new Date(), status: 'pending', request });
    return c.json(accepted('Thank you. We will take care of everything.'));
  });
};
