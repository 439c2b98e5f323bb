/*
 * Plays the WebHotelier booking engine for a property: its hotels and their codes, rates for a
 * stay, extras, room details and the booking. The property in the route picks names and pictures,
 * while the code in a request's body picks the hotel among that property's. Check-in, check-out
 * and a party list become a Stay, which the shared functions check, price and book. Apart from the
 * login's, replies carry their outcome in result.http_code, so a refusal also travels with HTTP
 * status 200. Rates and rooms are fixed; a booking is stored in the browser's session.
 */
import type { WebHotelierAvailability } from '../../src/app/pages/booking/core/engines/webhotelier-adapter.ts';
import type {
  webHotelierAvailabilityPayload,
  webHotelierBookPayload,
  webHotelierExtrasPayload,
} from '../../src/app/pages/booking/core/engines/webhotelier-payloads.ts';
import type { WebHotelierReply } from '../../src/app/pages/booking/core/engines/webhotelier.service.ts';
import type { Extra } from '../../src/app/pages/booking/core/models/booking.ts';
import type { RoomInformation } from '../../src/app/pages/booking/core/models/room-information.ts';
import { type Area, GUEST } from '../areas/area.ts';
import { brand } from '../pictures/brand.ts';
import { embeddedIn } from '../resort/embedded.ts';
import { setOf } from '../resort/sets.ts';
import { bookStay, CARD_REFUSED, isAvailable, isRefusedCard, nightsOf, type Party, priceOf, type Stay } from './stays.ts';

/**
 * The handlers read the property with c.req.param('property'), so GUEST has to hold that route
 * parameter.
 */
const ENGINE = `${GUEST}/webhotelier`;

const ROOMS = {
  GDN: {
    name: 'Garden Room',
    photo: 'room-bed.jpg',
    sleeps: 3,
    about: 'Twenty-six square metres among the olive trees, with a shaded terrace.',
  },
  SEA: {
    name: 'Sea View Room',
    photo: 'room-balcony-sea.jpg',
    sleeps: 3,
    about: 'A wide bed, a deep balcony and the whole bay in front of it.',
  },
  PLS: {
    name: '<b>Pool Suite</b>',
    photo: 'pool-quiet-garden.jpg',
    sleeps: 5,
    about: 'Two rooms, a walled garden and a pool of your own.',
  },
};

/** `board` is a number of the engine's table: 14 room only, 3 bed and breakfast, 12 half board, 1 all inclusive. */
const RATES = [
  { id: 4102, type: 'SEA', board: 3, nightly: 190, off: 0.1, rate: 'Early booker, with breakfast' },
  { id: 4101, type: 'GDN', board: 14, nightly: 140, off: 0, rate: 'Flexible, room only' },
  { id: 4103, type: 'SEA', board: 12, nightly: 235, off: 0, rate: 'Flexible, half board' },
  { id: 4104, type: 'PLS', board: 1, nightly: 420, off: 0, rate: 'Flexible, all inclusive' },
] as const;

const answer = <T>(data: T): WebHotelierReply<T> => ({ result: { http_code: 200, data } });
const refusal = (http_code: number, error_msg: string): WebHotelierReply<never> => ({ result: { http_code, error_msg } });

/** The hotels that a set's own page trees give a code; failing that, the one of the demo tree. */
const hotelsOf = (property: string): { code: string; name: string }[] => {
  const set = setOf(property);
  const house = brand(property).name.join(' ');
  // A page tree without a booking code is dropped, and of trees that share a code the first one
  // counts: A, B, A gives A, B. A chooser tile whose id is among the tree's keys names the hotel
  // before the tree's own hotelName does. A hotelName of nothing but the letters a to z in lower
  // case is replaced by the brand's name; one with a capital or a space stays.
  const own = embeddedIn(set)
    .map(({ keys, document: { globals } }) => ({
      code: globals.bookingpropertycode,
      // A page tree may hold a sister's name, or a key in place of one.
      name: set.chooser?.tiles.find(({ id }) => keys.includes(String(id)))?.name ?? globals.hotelName.replace(/^[a-z]+$/, house),
    }))
    .filter(({ code }, i, all) => code && all.findIndex((other) => other.code === code) === i);
  return own.length ? own : [{ code: 'CALVERIN', name: house }];
};

/**
 * A code that the property doesn't have serves as its own name.
 */
const nameOf = (property: string, code: string): string => hotelsOf(property).find((hotel) => hotel.code === code)?.name ?? code;

/**
 * The party comes as JSON text inside the JSON body, so it is parsed a second time; text that
 * isn't JSON throws.
 */
const stayOf = ({ checkin, checkout, party }: Readonly<Record<'checkin' | 'checkout' | 'party', string>>): Stay => ({
  arrival: checkin,
  departure: checkout,
  rooms: JSON.parse(party) as Party[],
});

const cents = (amount: number): number => Math.round(amount * 100) / 100;

const availability = (property: string, code: string, stay: Stay): WebHotelierAvailability => ({
  code,
  name: nameOf(property, code),
  currency: 'EUR',
  url: { photoM: `/bucket/${property}/booking/resort-from-above.jpg` },
  rates: RATES.map(({ id, type, board, nightly, off, rate }) => {
    // Sums the rooms at the undiscounted price. For one room with two adults and two nights, rate
    // 4102 has 190 × 2 = 380 here; with 0.1 off, the price is 342 and the discount 38.
    const full = stay.rooms.reduce((sum, party) => sum + priceOf(nightly, stay, party), 0);
    return {
      id,
      type,
      board,
      rate,
      room: ROOMS[type].name,
      rate_desc: `<p>${ROOMS[type].about}</p><p><b>${rate}.</b></p>`,
      pricing: { price: cents(full * (1 - off)), discount: cents(full * off) },
      url: { photoM: `/bucket/${property}/booking/${ROOMS[type].photo}` },
    };
  }),
});

/**
 * The beach fee grows with the stay: two adults for four nights pay 1.5 × 2 × 4 = 12. The other
 * two extras have fixed prices, written as strings.
 */
const extras = (property: string, nights: number, adults: number): Extra[] => [
  {
    id: 71,
    name: 'Beach care fee',
    description: 'Keeps the bay clean. Part of every stay.',
    price: 1.5 * adults * nights,
    extra_price: '1.50',
    per_day: 1,
    per_adult: 1,
    max_quantity: 1,
    required: 1,
  },
  {
    id: 72,
    name: 'Airport transfer',
    description: 'Our driver meets you at the gate.',
    photo: `/bucket/${property}/booking/road-coast.jpg`,
    price: '45.00',
    extra_price: '45.00',
    max_quantity: 1,
    required: 0,
  },
  {
    id: 73,
    name: 'Bottle of island wine',
    description: 'Chilled and waiting in your room.',
    photo: `/bucket/${property}/booking/wine.jpg`,
    price: '24.90',
    extra_price: '24.90',
    max_quantity: 3,
    required: 0,
  },
];

/**
 * One person more than sleeps may stay, but not as an adult: the Garden Room takes up to four
 * people, of whom at most three are adults.
 */
const information = ({ about, sleeps }: (typeof ROOMS)[keyof typeof ROOMS]): RoomInformation => ({
  data: {
    description: `<p>${about}</p>`,
    capacity: { max_pers: sleeps + 1, max_adults: sleeps },
    amenities: ['Air conditioning', 'Walk-in shower', 'Coffee and tea', 'Wi-Fi'],
  },
  rateNotes: {
    data: {
      presentation: '<p>Beach beds and towels are included.</p>',
      policies: { payment: '<p>You pay on departure.</p>', cancellation: '<p>Free until <b>three days</b> before you arrive.</p>' },
    },
  },
  hotelGeneralInformation: {
    data: {
      children: { policy: '<p>Children are welcome, and cots are free.</p>' },
      operation: { checkin_time: '15:00', checkout_time: '11:00' },
      general_terms: '<p>The local visitor tax is paid at reception.</p>',
      facilities: ['Private beach', 'Two pools', 'Spa', 'Kids’ club'],
    },
  },
});

/** The WebHotelier engine behind the back end. It has the same rooms for every property code. */
export const webHotelier: Area = (server) => {
  server.get(`${ENGINE}/property`, (c) => c.json(answer({ hotels: hotelsOf(c.req.param('property')) })));
  server.get(`${ENGINE}/voucher`, (c) => c.json(answer({ extras: [] })));
  server.post(`${ENGINE}/auth/user`, (c) => c.json({ data: { id: 88014 } }));

  server.post(`${ENGINE}/availability`, async (c) => {
    // Here body.property is the hotel's code, not the property key of the route.
    const body = await c.req.json<ReturnType<typeof webHotelierAvailabilityPayload>>();
    const stay = stayOf(body);
    return c.json(isAvailable(stay) ? answer(availability(c.req.param('property'), body.property, stay)) : refusal(404, 'No availability'));
  });

  server.post(`${ENGINE}/roomextras/availability`, async (c) => {
    const { checkin, checkout, adults } = await c.req.json<ReturnType<typeof webHotelierExtrasPayload>>();
    return c.json(answer({ extras: extras(c.req.param('property'), nightsOf({ arrival: checkin, departure: checkout }), adults) }));
  });

  server.get(`${ENGINE}/room/info/:type/:code/:rate`, (c) => {
    // Looks the type up among the entries, so an unknown one leaves room undefined and leads to
    // the refusal. The code and the rate in the route play no part in the answer.
    const [, room] = Object.entries(ROOMS).find(([type]) => type === c.req.param('type')) ?? [];
    return c.json(room ? { result: { http_code: 200, ...information(room) } } : refusal(404, 'No such room'));
  });

  server.post(`${ENGINE}/book`, async (c) => {
    // Parsing would round the card's last digits.
    const [, card = ''] = /"cardNumber":(\d+)/.exec(await c.req.text()) ?? [];
    // Has to come before bookStay, which stores the reservation at once.
    if (isRefusedCard(card)) return c.json(refusal(402, CARD_REFUSED));
    // Hono keeps the text read above, so the same body can be read again as JSON.
    const body = await c.req.json<ReturnType<typeof webHotelierBookPayload>>();
    return c.json(answer({ res_id: bookStay(c.get('session'), nameOf(c.req.param('property'), body.property), body.email, stayOf(body)) }));
  });
};
