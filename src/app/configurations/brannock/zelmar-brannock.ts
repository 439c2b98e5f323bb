/*
 * Builds the page trees of the six Brannock hotels from short tables of node ids. For a hotel,
 * hotelTree makes the whole stock of possible entries, picks those that have an id, and files
 * their nodes in one record while collecting the links to them. Links and record then go to
 * pageTree together. The helpers write to that shared record, so they must all have run before
 * pageTree is called.
 */
import type { PoiCategory } from '../../models/page-tree';
import { advert, detail, list, map, pageTree, type Point, positionWithWeather, service, to } from '../shared/page-tree';
import { cityGuide, coastGuide, coastHighlights, harbourBeaches, harbourGuide, harbourSights, hillGuide } from './guides';

/**
 * Taken from the third parameter of pageTree, so it follows that signature. Inside this module the
 * name hides the DOM type Node.
 */
type Node = Parameters<typeof pageTree>[2][number];

/** A node with its id and the picture of the link to it. */
type Item = readonly [id: number, node: Node, picture?: string];

/**
 * The hotel id is the only part that varies. The checkIn entry below uses it for the hotel it is
 * built for.
 */
export const preCheckInUrl = (hotelId: number): string => `https://wallet.example/brannock/${hotelId}/pre-check-in`;

/**
 * The tag selects the kind of activity: 1 for treatments, 2 for tours, 3 for fitness. The hotel id
 * travels as category, so the tours of hotel 3 get tag=2&category=3.
 */
const activities = (tag: number, hotelId: number) =>
  `https://guests.example/apps/vidazeduro/index_bycategory.html?tag=${tag}&category=${hotelId}`;

/** What the group's lists can hold. Each hotel picks its entries, in order, by giving them node ids. */
const entriesOf = (hotelId: number, site: string) =>
  ({
    treatments: [advert('Spa treatments', activities(1, hotelId)), 'massage-oils.jpg'],
    tours: [advert('Tours & activities', activities(2, hotelId)), 'boat-lagoon.jpg'],
    fitness: [advert('Fitness', activities(3, hotelId)), 'yoga-morning.jpg'],
    checkIn: [advert('Fast check-in', preCheckInUrl(hotelId)), 'reception-lobby.jpg'],
    roomService: [service('roomservice', 'In-room dining')],
    spa: [detail('Spa', ['spa-orange-blossom.jpg'])],
    transfer: [advert('Book a transfer', `https://transfers.example/brannock/${hotelId}`), 'car-coast-road.jpg'],
    repairs: [service('maintenance')],
    amenities: [service('amenity')],
    minibar: [advert('Minibar', `https://files.example/brannock/minibar-${hotelId}.pdf`), 'drinks-minibar.jpg'],
    photos: [advert('Our photos', `https://photos.example/${site}`), 'sunset-photos.jpg'],
    friends: [advert('Our community', `https://friends.example/${site}`), 'pool-friends.jpg'],
    videos: [advert('Brannock videos', 'https://videos.example/brannock'), 'reef-film.jpg'],
    news: [advert('Brannock news', 'https://news.example/brannock'), 'breakfast-paper.jpg'],
    ideas: [advert('Travel ideas', 'https://boards.example/brannock'), 'island-ideas.jpg'],
    careers: [advert('Work with us', 'https://careers.example/brannock'), 'lobby-team.jpg'],
    groupPhotos: [advert('Brannock photos', 'https://photos.example/brannock'), 'village-album.jpg'],
    groupFriends: [advert('Brannock community', 'https://friends.example/brannock'), 'terrace-friends.jpg'],
    statement: [detail('Privacy statement', ['garden-hedge.jpg'], 'We use your details to look after your stay, and never sell them.')],
    policy: [
      detail(
        'Privacy policy',
        ['olive-shade.jpg'],
        `We keep booking records for as long as tax law requires. To see, correct or erase your data, write to
        <a href="mailto:privacy@brannock.example">privacy@brannock.example</a>.`,
      ),
    ],
    rules: [
      detail(
        'Rewards rules',
        ['suite-rewards.jpg'],
        'Every direct booking earns points. They stay valid for two years after your last stay.',
      ),
    ],
  }) satisfies Record<string, readonly [node: Node, picture?: string]>;

/**
 * Derived from the object itself, so a misspelt entry name in a hotel's table fails to compile.
 * This works because satisfies checks the entries without widening their keys to string.
 */
type EntryName = keyof ReturnType<typeof entriesOf>;
/**
 * Maps an entry name to the node id it gets in one hotel. Names left out are not filed and get no
 * link.
 */
type EntryIds = Readonly<Partial<Record<EntryName, number>>>;

/**
 * The tuples fix how many ids a hotel must give, but all of them are plain numbers: the compiler
 * reports a missing id, not two swapped ones.
 */
interface Hotel {
  /**
   * Also the source of derived values: hotelId goes into entry addresses, and hotelName becomes
   * the site name used in links and mail.
   */
  readonly globals: Parameters<typeof pageTree>[0];
  readonly photos: readonly [string, string];
  readonly root: number;
  /**
   * Same order as on the home page. The layout in homepage.ts places exactly these five, by index
   * 0 to 4.
   */
  readonly tiles: readonly [discover: number, dining: number, services: number, offers: number, concierge: number];
  readonly menu: readonly [tip: number, offer: number, social: number, contact: number, terms: number];
  readonly flow: readonly [rewards: number, booking: number, safety: number];
  /** Without them, the first tile opens the hotel's web page. */
  readonly experiences?: EntryIds;
  /**
   * The key order is the order of the links on the Services page, as JavaScript keeps string keys
   * in the order they were written.
   */
  readonly services: EntryIds;
  /**
   * Without it, "Follow us" holds the hotel's photos as node 501 and its community as node 502.
   */
  readonly social?: EntryIds;
  /**
   * Without it, the page holds the policy as node 503 and the rewards rules as node 504.
   */
  readonly terms?: EntryIds;
  /**
   * The id belongs to the Area map node, and the categories are what that map shows.
   */
  readonly guide: readonly [id: number, categories: readonly PoiCategory[]];
  /**
   * Become extra lists in the Concierge, between the area map and the weather.
   */
  readonly placeLists?: readonly (readonly [id: number, title: string, points: readonly Point[]])[];
  readonly weather: number;
  /** A sixth tile, for which the home layout has no room. */
  readonly spareTile?: number;
}

/**
 * Named fields are taken out for direct use, and the remaining ones (tiles, menu, flow, services,
 * social, terms, weather) stay together in ids.
 */
const hotelTree = ({ globals, root, photos, experiences, guide, placeLists = [], spareTile, ...ids }: Hotel) => {
  // "Brannock Pool Villas" becomes "brannock-pool-villas". Renaming a hotel therefore changes its
  // web, photo, community and mail addresses too.
  const site = globals.hotelName.toLowerCase().replaceAll(' ', '-');
  const entries = entriesOf(globals.hotelId, site);
  // New for each call, which is why hotels can reuse ids such as 501 without clashing. Within one
  // hotel an id must stand for one node.
  const nodes: Record<number, Node> = {};

  /** Files the items' nodes and returns the links to them. */
  const add = (...items: Item[]) =>
    items.map(([id, node, picture]) => {
      // A second node with the same id silently replaces the first, and both links then lead to
      // the later one.
      nodes[id] = node;
      return to(id, picture);
    });
  // Object.entries yields plain string keys, hence the cast. The pick { checkIn: 469 } becomes
  // [469, advert, 'reception-lobby.jpg'], which add files under 469. The call to add runs before
  // list, so the children are filed first and the list holds only links.
  const listOf = (title: string, picked: EntryIds) =>
    list(title, add(...Object.entries(picked).map(([name, id]): Item => [id, ...entries[name as EntryName]])));

  const [discover, dining, services, offers, concierge] = ids.tiles;
  const [tip, offer, social, contact, terms] = ids.menu;
  const [rewards, booking, safety] = ids.flow;
  // Kept as an item because two places may add it: the Concierge and the spare tile. The second
  // time writes the same node under the same id.
  const areaMap: Item = [guide[0], map('Area map', 'area', guide[1]), 'coast-map.jpg'];
  // Index 4 of a point is its picture, so the link borrows that of the first place: "Sights" of
  // Brannock Harbour shows harbour-fort.jpg. An empty list gives a link without a picture.
  const sights = placeLists.map(([id, title, points]): Item => [id, list(title, [], { points }), points[0]?.[4]]);
  const mail = `${site}@brannock.example`;

  const tiles = add(
    [
      discover,
      experiences ? listOf('Experiences', experiences) : advert('Discover', `https://brannock.example/${site}`),
      'sailing-bay.jpg',
    ],
    [dining, detail('Dining', ['dish-sardines.jpg'])],
    [services, listOf('Services', ids.services), 'suite-balcony.jpg'],
    [offers, service('offergeneral'), 'cocktail-hour.jpg'],
    [concierge, list('Concierge', add(areaMap, ...sights, [ids.weather, service('weather')])), 'garden-walk.jpg'],
  );
  // Pushed last so that the five regular tiles keep their indexes. Only Brannock Bay sets it; the
  // tile opens a list with one more link to the area map.
  if (spareTile) tiles.push(...add([spareTile, list('Around the hotel', add(areaMap))]));

  // Here the third element names an icon, not a photo.
  const menu = add(
    [tip, service('tipperday'), 'bulb-outline'],
    [offer, service('offerperday'), 'gift-outline'],
    [social, listOf('Follow us', ids.social ?? { photos: 501, friends: 502 }), 'share-social-outline'],
    [
      contact,
      detail('Contact', ['reception-desk.jpg'], `Dial 9 from your room at any hour, or write to <a href="mailto:${mail}">${mail}</a>.`),
      'mail-open-outline',
    ],
    [terms, listOf('Terms & privacy', ids.terms ?? { policy: 503, rules: 504 }), 'toggle-outline'],
  );
  const flowButtons = add(
    [rewards, advert('Rewards', 'https://rewards.brannock.example/#/rewards'), 'loyalty.png'],
    [booking, service('booking', 'Book')],
    [
      safety,
      detail(
        'Safety',
        ['towels-fresh.jpg'],
        'A doctor is on call day and night. Our pools are tested daily and watched from nine to seven.',
      ),
      'safety.png',
    ],
  );
  // By now the add calls above have filled nodes. Since loyalty follows the spread, it is '1'
  // whatever the globals say.
  return pageTree({ ...globals, loyalty: '1' }, { id: root, tiles, menu, flowButtons, photos }, nodes);
};

/**
 * The code stays in capitals as the property code and is lowercased in the address: BRANNOCKH ends
 * up as brannockh?src=app.
 */
const bookable = (code: string) => ({ bookingpropertycode: code, booking: `https://rooms.example/${code.toLowerCase()}?src=app` });

/** The Bay and the Palms share their grounds. */
const bayGrounds = positionWithWeather(37.0166, -7.9338);

/**
 * Keys repeat the hotelId inside and match the logo keys in homepage.ts, so a new hotel needs all
 * three. The Spa and the Harbour do without bookable and set their booking globals directly.
 */
export const brannock = {
  2: hotelTree({
    globals: { hotelId: 2, hotelName: 'Brannock Pool Villas', ...positionWithWeather(37.1942, -8.4468), ...bookable('BRANNOCKV') },
    photos: ['pool-villas.jpg', 'hills-oranges.jpg'],
    root: 19,
    tiles: [313, 310, 145, 315, 316],
    menu: [390, 391, 396, 392, 397],
    flow: [314, 321, 344],
    services: { checkIn: 469, roomService: 8, spa: 312, repairs: 7, amenities: 6, minibar: 476, transfer: 479 },
    guide: [131, hillGuide],
    weather: 389,
  }),
  3: hotelTree({
    globals: { hotelId: 3, hotelName: 'Brannock Bay', ...bayGrounds, ...bookable('BRANNOCKH') },
    photos: ['cove-morning.jpg', 'pier-lagoon.jpg'],
    root: 35,
    tiles: [334, 273, 116, 264, 268],
    spareTile: 470,
    menu: [353, 354, 355, 356, 357],
    flow: [276, 277, 309],
    experiences: { treatments: 333, tours: 335, fitness: 336 },
    services: { checkIn: 464, roomService: 24, transfer: 361, repairs: 23, amenities: 22, minibar: 474 },
    guide: [104, cityGuide],
    weather: 388,
  }),
  4: hotelTree({
    globals: { hotelId: 4, hotelName: 'Brannock Palms', ...bayGrounds, ...bookable('BRANNOCKP') },
    photos: ['palm-shore.jpg', 'terrace-dusk.jpg'],
    root: 51,
    tiles: [346, 290, 174, 172, 285],
    menu: [369, 370, 363, 365, 364],
    flow: [280, 281, 343],
    experiences: { treatments: 347, tours: 348, fitness: 349 },
    services: { checkIn: 465, roomService: 40, transfer: 362, repairs: 39, amenities: 38, minibar: 477 },
    guide: [163, cityGuide],
    weather: 161,
  }),
  5: hotelTree({
    globals: { hotelId: 5, hotelName: 'Brannock Village', ...positionWithWeather(37.3224, -8.8311), ...bookable('BRANNOCKG') },
    photos: ['windmills-valley.jpg', 'village-roofs.jpg'],
    root: 67,
    tiles: [322, 330, 202, 190, 325],
    menu: [399, 400, 405, 401, 406],
    flow: [323, 324, 345],
    services: { checkIn: 468, roomService: 56, spa: 332, repairs: 55, amenities: 54 },
    guide: [192, coastGuide],
    placeLists: [[326, 'Not to be missed', coastHighlights]],
    weather: 398,
  }),
  6: hotelTree({
    globals: { hotelId: 6, hotelName: 'Brannock Spa', ...positionWithWeather(37.0291, -7.9452), bookingpropertycode: 'BRANSPA' },
    photos: ['hammam-dome.jpg', 'quiet-water.jpg'],
    root: 208,
    tiles: [338, 293, 294, 302, 303],
    menu: [382, 383, 384, 372, 385],
    flow: [292, 308, 337],
    experiences: { treatments: 339, tours: 340, fitness: 341 },
    services: { checkIn: 467, roomService: 296, transfer: 371, repairs: 301, amenities: 300, minibar: 473 },
    guide: [209, cityGuide],
    weather: 386,
  }),
  7: hotelTree({
    globals: { hotelId: 7, hotelName: 'Brannock Harbour', ...positionWithWeather(37.1063, -8.6748), bookingLinkEnabled: '1' },
    photos: ['sunset-masts.jpg', 'harbour-front.jpg'],
    root: 416,
    tiles: [442, 418, 419, 424, 425],
    menu: [437, 438, 440, 427, 441],
    flow: [462, 463, 426],
    services: { checkIn: 466, roomService: 421, repairs: 423, amenities: 422 },
    social: { photos: 435, friends: 431, videos: 433, news: 432, ideas: 436, careers: 459, groupPhotos: 460, groupFriends: 461 },
    terms: { statement: 428, policy: 429, rules: 430 },
    guide: [443, harbourGuide],
    placeLists: [
      [445, 'Sights', harbourSights],
      [446, 'Beaches', harbourBeaches],
    ],
    weather: 439,
  }),
};
