/*
 * Builds the page tree of the resort, with one root that leads to the activities, the dining page,
 * the map and a guide. The places are kept in four lists of points, which become the categories of
 * the map page. A plain point is a name, a latitude and a longitude. The restaurant helper extends
 * it with a facility record in sixth place, and splits a tag string at comma and space: 'Grill,
 * Yavrel Hills, Wine cellar, À la carte' becomes four tags.
 */
import { picturesOf } from '../../../environments/pictures';
import { advert, category, detail, list, map, pageTree, type Point, position, to } from '../shared/page-tree';

/** A place with a facility record, and the cover and tags of its popover. */
const restaurant = (title: string, latitude: number, longitude: number, facilityId: number, cover: string, tags: string): Point => [
  title,
  latitude,
  longitude,
  '',
  '',
  {
    facilityId,
    facilityCover: picturesOf('yavrel')('pois', cover),
    facilityTags: tags.split(', ').map((name) => ({ name })),
    facilityTimetable: [],
  },
];

/**
 * The names serve as keys too: checkInMapHotelName in global finds the web check-in page under the
 * same spelling.
 */
const hotels: readonly Point[] = [
  ['Yavrel Bay', 40.09641, 23.78115],
  ['Yavrel Gardens', 40.09868, 23.77842],
  ['Yavrel Hills', 40.10052, 23.78391],
  ['Yavrel Lagoon', 40.09412, 23.77655],
  ['Yavrel Old Town', 40.09705, 23.78672],
];

/**
 * The text of page 314 speaks of five beaches and names two of them, so a change here may need one
 * there.
 */
const beaches: readonly Point[] = [
  ['Bay Beach', 40.09262, 23.78148],
  ['Lagoon Sands', 40.09184, 23.77571],
  ['Tamarisk Beach', 40.09215, 23.77866],
  ['Fishermen’s Cove', 40.09338, 23.78733],
  ['Flat Rocks', 40.09247, 23.78459],
];

/**
 * Page 315 says that there are five pools and names the Long Pool and the Horizon Pool; keep its
 * text in step.
 */
const pools: readonly Point[] = [
  ['Long Pool', 40.09552, 23.78083],
  ['Garden Pool', 40.09804, 23.77738],
  ['Horizon Pool', 40.09987, 23.78472],
  ['Splash Pools', 40.09361, 23.77762],
  ['Courtyard Pool', 40.09648, 23.78589],
];

/**
 * Each facility id appears once, from 101 to 104 and from 1105 to 1110. Latitude comes before
 * longitude, as in the lists above. A tag that held a comma and a space would be cut in two, so
 * tags are kept free of them.
 */
const restaurants = [
  restaurant('Thalassa', 40.09371, 23.78204, 101, 'restaurant-terrace-sea.jpg', 'Seafood, Greek, Yavrel Bay, Sea view, À la carte'),
  restaurant(
    'The Olive Press',
    40.09921,
    23.77913,
    102,
    'restaurant-garden-olive.jpg',
    'Vegetarian, Yavrel Gardens, Outdoor tables, Casual',
  ),
  restaurant('Kumo', 40.10096, 23.78288, 103, 'restaurant-sushi-counter.jpg', 'Japanese, Yavrel Hills, Adults only, Tasting menu'),
  restaurant('Salt Bar', 40.09289, 23.78311, 104, 'bar-pier-sunset.jpg', 'Cocktails, The pier, Sea view, Open late, Casual'),
  restaurant('The Long Table', 40.09683, 23.78031, 1105, 'breakfast-buffet.jpg', 'International, Yavrel Bay, Children’s menu, Buffet'),
  restaurant('Ember', 40.10011, 23.78564, 1106, 'dish-grill.jpg', 'Grill, Yavrel Hills, Wine cellar, À la carte'),
  restaurant('Little Oven', 40.09455, 23.77574, 1107, 'dish-pizza.jpg', 'Italian, Yavrel Lagoon, Children’s menu, Casual'),
  restaurant('The Kafenio', 40.09752, 23.78741, 1108, 'cafe-square.jpg', 'Greek, Yavrel Old Town, Live music, Casual'),
  restaurant('Fig & Thyme', 40.09842, 23.77971, 1109, 'terrace-fig.jpg', 'Mediterranean, Yavrel Gardens, Vegan dishes, À la carte'),
  restaurant('Barefoot', 40.09246, 23.77668, 1110, 'beach-lunch.jpg', 'Salads, Yavrel Lagoon, On the sand, Casual'),
];

/**
 * Several ids are repeated in other settings of this brand: 307 in the list page, 322 in dining,
 * 319 in the map, and hotel id 7 in global. Change them together. Page 331 stands between 316 and
 * 317 in the Activities list because the array sets that order, not the size of the id. Page 325
 * hangs on the root's flow button rather than on a tile.
 */
export const yavrel = pageTree(
  { hotelId: 7, hotelName: 'Generic', ...position(40.0964, 23.7812), bookingLinkEnabled: '1', loyalty: '1' },
  // The home shows no tiles, but stays empty without any.
  { id: 306, tiles: [307, 322, 319], flowButtons: [to(325, 'guide.png', 1)] },
  {
    307: list('Activities', [308, 311, 312, 313, 314, 315, 316, 331, 317, 318], {
      Subtitle: 'Fill your days, or just one hour',
      hasTemplate: true,
    }),
    308: detail('Spa', ['spa-herbs.jpg'], '', { Subtitle: 'Massages, face care and the hammam', titleHTML5: 'Spa' }),
    311: detail('Sports', ['tennis-academy.jpg']),
    312: detail('Excursions', ['boat-islets.jpg']),
    313: detail('Children', ['kids-sandcastle.jpg']),
    314: detail(
      'Beaches',
      ['beach-tamarisk.jpg'],
      'Five beaches, all within a ten-minute walk. Sunbeds and towels are waiting; Lagoon Sands is the shallowest, Flat Rocks the best for snorkelling.',
    ),
    315: detail(
      'Pools',
      ['pool-horizon.jpg'],
      'All five pools are open to every guest from 8:00 to sunset. The Long Pool is heated, and the Horizon Pool is for adults only.',
    ),
    316: detail(
      'Nature trails',
      ['path-pines.jpg'],
      'Twelve kilometres of marked paths lead through the pines to the wetland. Our ranger sets off from Yavrel Gardens at 8:30 on Tuesdays and Fridays.',
    ),
    331: detail(
      'Wine & cooking',
      ['wine-tasting.jpg'],
      'Roll your own filo at The Olive Press on Wednesday mornings, or taste six wines of the peninsula at Ember, daily at 18:00.',
    ),
    317: detail(
      'Evenings',
      ['music-evening.jpg'],
      'Films under the stars on Mondays, a band on the pier on Thursdays, and dancing in the Old Town square every Saturday.',
    ),
    318: detail(
      'Shopping',
      ['village-square.jpg'],
      'Linen, sandals, ceramics and our own olive oil, in the lanes of Yavrel Old Town. The shops are open from 10:00 to 23:00.',
    ),
    322: detail('Dining', ['restaurant-bay.jpg']),
    319: map('RESORT MAP', 'area', [
      category('HOTELS', 'hotels', hotels, 'point_hotels.png'),
      category('BEACHES', '', beaches, 'point_beaches.png'),
      category('POOLS', '', pools, 'point_pools.png'),
      category('RESTAURANTS', '', restaurants, 'point_restaurants.png'),
    ]),
    325: advert('Resort guide', 'https://yavrel.example/resort-guide.pdf'),
  },
);
