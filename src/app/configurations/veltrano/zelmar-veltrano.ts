/*
 * Turns one hotel's description into a page tree with the layout that the Veltrano hotels share.
 * The veltrano function builds the property's fields, the root page and a record of nodes, and
 * takes the event pages from eventNodes. The root page and lists refer to pages by id, so an id
 * placed there needs a node under the same key. When two nodes share an id, the later one replaces
 * the earlier without an error.
 */
import type { PageTreeDocument } from '../../models/page-tree';
import { category, detail, list, map, pageTree, type Point, positionWithWeather, service, to } from '../shared/page-tree';

/**
 * A new name here makes the compiler ask each hotel for it, but the veltrano function also has to
 * place the tile and give it a node.
 */
type Tile = 'events' | 'dining' | 'spa' | 'services' | 'map' | 'activities';

/** What sets one hotel's page tree apart from the others. */
export interface Hotel {
  /**
   * Ends the booking link, and may be shared by two hotels, unlike the keys in the global record.
   */
  readonly hotelId: number;
  readonly name: string;
  readonly position: readonly [latitude: number, longitude: number];
  readonly bookingCode: string;
  readonly mapTitle: string;
  readonly about: readonly [photo: string, text: string];
  readonly root: number;
  /**
   * Dining, spa and activities reuse the tile's picture on the page it opens.
   */
  readonly tiles: Readonly<Record<Tile, readonly [id: number, picture: string]>>;
  readonly menu: Readonly<Record<'booking' | 'about' | 'feedback' | 'contact' | 'safety' | 'weather', number>>;
  /**
   * The offers tab has a fixed order of 2, so only the booking tab's varies.
   */
  readonly tabs: { readonly booking: number; readonly offers: number; readonly bookingOrder: number };
  /**
   * Adds a button, not a page, so its id must belong to a page defined elsewhere.
   */
  readonly flowButton?: readonly [id: number, icon?: string];
  /** Services that only push messages and links open. */
  readonly unlisted: Readonly<Record<'roomService' | 'transport', number>>;
  /** The day's and the evening's programme, each with its event category; without them the tile opens all events. */
  readonly programmes?: Readonly<Record<'day' | 'evening', readonly [id: number, serviceKey: string]>>;
  /** The entries of the services tile, in their order. */
  readonly services: readonly (readonly [id: number, node: ReturnType<typeof detail | typeof service>])[];
  readonly places: Readonly<Record<'general' | 'dining' | 'sports' | 'various', readonly Point[]>>;
}

/**
 * Makes one node or three, depending on whether the hotel has programmes.
 */
const eventNodes = ({ tiles: { events }, programmes }: Hotel) => {
  if (!programmes) return { [events[0]]: service('calendar') };
  const { day, evening } = programmes;
  // For the Old Town, 264 lists 265 and 266; only the day's entry is given a picture.
  return {
    [events[0]]: list('What’s on', [to(day[0], 'yoga-morning.jpg'), evening[0]]),
    [day[0]]: service('calendarotherview', 'By day', { serviceKey: day[1] }),
    [evening[0]]: service('calendarotherview', 'In the evening', { serviceKey: evening[1] }),
  };
};

/**
 * Services are spread in after the services list and before the map, so an id reused from the map
 * or the menu would lose its service page.
 */
export const veltrano = (hotel: Hotel): PageTreeDocument => {
  const { tiles, menu, tabs, unlisted, services, places } = hotel;
  // Removes 'Veltrano' and all spaces before lowercasing, so 'Veltrano Old Town' becomes oldtown.
  const mailbox = `${hotel.name.replace(/Veltrano| /g, '').toLowerCase()}@veltrano.example`;
  // The tile order is written out here, so the order of a hotel's tiles object has no effect.
  // Without a flowButton, flowButtons is undefined.
  return pageTree(
    {
      hotelId: hotel.hotelId,
      hotelName: hotel.name,
      ...positionWithWeather(...hotel.position),
      booking: `https://book.example/veltrano/${hotel.hotelId}`,
      bookingpropertycode: hotel.bookingCode,
      calendarVisible: hotel.programmes ? '' : '1',
    },
    {
      id: hotel.root,
      tiles: [tiles.events, tiles.dining, tiles.spa, tiles.services, tiles.map, tiles.activities].map((tile) => to(...tile)),
      tabs: [to(tabs.booking, 'booking.png', tabs.bookingOrder), to(tabs.offers, 'offer.png', 2)],
      menu: [
        menu.booking,
        to(menu.about, 'about.png'),
        menu.feedback,
        to(menu.contact, 'call.png'),
        to(menu.safety, 'health.png'),
        menu.weather,
      ],
      flowButtons: hotel.flowButton && [to(...hotel.flowButton)],
    },
    {
      ...eventNodes(hotel),
      [tiles.dining[0]]: detail('Dining', [tiles.dining[1]]),
      [tiles.spa[0]]: detail('Spa', [tiles.spa[1]]),
      [tiles.services[0]]: list(
        'Services',
        services.map(([id]) => id),
      ),
      ...Object.fromEntries(services),
      [tiles.map[0]]: map(hotel.mapTitle, 'resort', [
        category('General', 'general', places.general),
        category('Restaurants & bars', 'restaurants_bars', places.dining),
        category('Sports & recreation', 'sports_recreation', places.sports),
        category('Various', 'various', places.various),
      ]),
      [tiles.activities[0]]: detail('Activities', [tiles.activities[1]]),
      [tabs.booking]: service('booking', 'Book'),
      [tabs.offers]: service('offergeneral'),
      [menu.booking]: service('booking', 'Book your next stay'),
      [menu.about]: detail('About the hotel', [hotel.about[0]], hotel.about[1]),
      [menu.feedback]: service('feedback'),
      [menu.contact]: detail(
        'Contact',
        ['reception.jpg'],
        `Dial 9 from your room at any hour, or write to <a href="mailto:${mailbox}">${mailbox}</a>.`,
      ),
      [menu.safety]: detail(
        'Health & safety',
        ['garden-path.jpg'],
        'Our nurse is in from 9:00 to 18:00, and a doctor is on call all night. Lifeguards watch the pools until sunset.',
      ),
      [menu.weather]: service('weather'),
      [unlisted.roomService]: service('roomservice'),
      [unlisted.transport]: service('transportation'),
    },
  );
};
