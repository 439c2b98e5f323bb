/*
 * Builds the page tree of a demo resort: a root with tiles, menu, tabs, flow buttons and photos,
 * and a table of numbered nodes that these point at. Lists of places at the top feed the maps, and
 * treeOf hands property facts, root and nodes to pageTree in a single call. Nodes refer to each
 * other by number alone, so a renumbered node has to be changed in the links to it and in
 * nodeLinks too. Most options add a node together with the link that leads to it; hasMapTab and
 * activitiesId add just the node, and hasSlider just the photos.
 */
import {
  advert,
  category,
  detail,
  gallery,
  list,
  map,
  pageTree,
  type Point,
  positionWithWeather,
  service,
  to,
} from '../../src/app/configurations/shared/page-tree.ts';
import type { NodeLink } from '../../src/app/models/node-link.ts';
import type { PageTreeDocument } from '../../src/app/models/page-tree.ts';
import { diceOf } from '../pictures/dice.ts';

/** Each hotel's slider opens on one of these. */
const FIRST_PHOTOS = ['resort-morning.jpg', 'pool-golden.jpg', 'seaside-sunset.jpg', 'pier-morning.jpg'] as const;

/**
 * Each entry gives name, latitude, longitude, a sentence, a picture and, here alone, a facilityId.
 * The order of the two coordinates matters: both are plain numbers, so the compiler would not
 * notice a swap. The list fills the Restaurants category of the resort map. Salt Bar and The Olive
 * Press have the same positions in PLACES of programme.ts, which keeps its own copy, so a place
 * that moves has to be moved in both.
 */
const dining: readonly Point[] = [
  ['Thalassa', 35.25772, 25.73412, 'Fish from the morning boats.', 'restaurant-terrace-sea.jpg', { facilityId: 101 }],
  ['The Olive Press', 35.25841, 25.73248, 'Slow lunches under olive trees.', 'restaurant-garden-olive.jpg', { facilityId: 102 }],
  ['Kumo', 35.25808, 25.73301, 'Twelve seats, one chef.', 'restaurant-sushi-counter.jpg', { facilityId: 103 }],
  ['Salt Bar', 35.25712, 25.73495, 'Drinks at the pier.', 'bar-pier-sunset.jpg', { facilityId: 104 }],
];

/**
 * Two maps draw on this list: the resort map shows it as Beach & pools, and node 72 shows it as
 * Swims, so an entry added here appears in both. The detail pages 31 to 33 carry the same three
 * titles but texts and pictures of their own; a new name for a pool has to be repeated there. Bay
 * beach also shares its position with the entry in PLACES of programme.ts.
 */
const water: readonly Point[] = [
  ['Bay beach', 35.25694, 25.73447, 'Fine pebbles, shade and a lifeguard.', 'beach-bay.jpg'],
  ['Long pool', 35.25806, 25.73366, 'Thirty metres, heated in spring.', 'pool-long.jpg'],
  ['Quiet pool', 35.25878, 25.73295, 'For adults who read.', 'pool-quiet-garden.jpg'],
];

/**
 * The order of these entries decides where they appear. The first two go to sights and whatever
 * follows goes to beaches, while node 72 shows the whole list as Walks. An entry put at the front
 * would therefore push Windmill walk out of the sights and in among the beaches; a new walk
 * belongs before Pine cove only if both cuts move from 2 to 3. The pages 74 to 76 repeat the three
 * names with longer texts.
 */
const around: readonly Point[] = [
  ['Old harbour', 35.24521, 25.68412, 'Boats, cats and the best ice cream for miles.', 'harbour-village.jpg'],
  ['Windmill walk', 35.19583, 25.71022, 'An hour along the ridge. Go early and take water.', 'windmills-ridge.jpg'],
  ['Pine cove', 35.24912, 25.74318, 'Clear water and pine shade, ten minutes by bicycle.', 'cove-pines.jpg'],
];

/**
 * Takes the places at index 0 and 1 of the list above, so the result is Old harbour, Windmill
 * walk, Hill monastery and Valley vineyard. The slice makes a new array but keeps the same
 * entries, so a corrected position or sentence needs to be made once and reaches node 71 as well
 * as node 72. The two places written out here appear on the map of node 71 alone.
 */
const sights: readonly Point[] = [
  ...around.slice(0, 2),
  ['Hill monastery', 35.13644, 25.81307, 'Seven monks, a walled garden and honey for sale.', 'monastery-hill.jpg'],
  ['Valley vineyard', 35.10871, 25.62235, 'Tastings under the vines, every afternoon.', 'vineyard-valley.jpg'],
];

/**
 * Takes the rest of the list from index 2 on, which gives Pine cove, Long sands and Seal rocks.
 * The number must equal the end of the slice in sights: with 1 here, Windmill walk would stand in
 * both categories of node 71, and with 3, Pine cove would stand in neither. As this slice has no
 * end, a place appended to the shared list lands among the beaches by itself.
 */
const beaches: readonly Point[] = [
  ...around.slice(2),
  ['Long sands', 35.23511, 25.86024, 'Three kilometres of shallow water.', 'beach-umbrellas.jpg'],
  ['Seal rocks', 35.26055, 25.59871, 'Bring a mask: the water is clear to the bottom.', 'sea-rocks.jpg'],
];

/**
 * Made once, when the module loads, so the lists it uses have to be declared above it. The same
 * object serves as node 70 and, with hasMapTab, as node 213, and it is passed on again for each
 * property that treeOf builds. It must therefore not be changed in place for one property. The
 * forHome function in home.ts keeps to this: it spreads a node into a new object before it gives
 * it a picture.
 */
const resortMap = map('Resort map', 'resort', [
  category('Restaurants', 'dining', dining, 'dining.png'),
  category('Beach & pools', 'water', water, 'water.png'),
]);

/** Nodes that only some properties link to. */
const only = <Node>(isLinked: boolean, nodes: Record<number, Node>): Record<number, Node> => (isLinked ? nodes : {});

/** The resort as every property's guests see it here. */
export const treeOf = (
  hotelId: number,
  hotelName: string,
  {
    hasSlider = false,
    hasSocial = false,
    hasTables = false,
    hasFinder = false,
    hasPaperless = false,
    hasMapTab = false,
    activitiesId = 0,
  } = {},
): PageTreeDocument => {
  // Turns the name into the part after the at sign: lower case first, then one hyphen for each run
  // of characters other than ASCII letters, digits and underscores. 'Calverin Resort' becomes
  // calverin-resort, and a name with ' & ' in it gets one hyphen there, not three. The g flag is
  // required, since replaceAll throws a TypeError for a pattern without it. The ending is reserved
  // for examples, so no real mailbox can be meant. The result is used twice, as androidId and as
  // the email of node 96, which keeps the two equal.
  const mailbox = `reception@${hotelName.toLowerCase().replaceAll(/\W+/g, '-')}.example`;
  // Optional links are spread in where they belong, so with hasFinder tile 79 comes second and the
  // later ones move on by one. The order of nodes in the table means nothing, since integer keys
  // are enumerated in ascending order, but their numbers must be unique: a later entry replaces an
  // earlier one. An activitiesId of 41 would displace the Activities page, while 50 would itself
  // be lost to the list below it. With 0, the list is still built, under key 0, and then dropped
  // by only. The tabs depend on the exact hotel name.
  return pageTree(
    {
      hotelId,
      hotelName,
      ...positionWithWeather(35.2576, 25.733),
      iPhoneappId: '+302841000100',
      androidId: mailbox,
      whatsApp: '+306900000100',
      booking: 'https://www.example.com/booking',
      bookingpropertycode: 'CALVERIN',
      loyalty: '1',
      calendarVisible: '1',
    },
    {
      id: 1,
      tiles: [
        to(10, 'restaurant-terrace-sea.jpg'),
        ...(hasFinder ? [to(79, 'restaurant-table-sunset.jpg')] : []),
        to(20, 'spa-terrace.jpg'),
        to(30, 'beach-bay.jpg'),
        to(40, 'sailing-bay.jpg'),
        to(50, 'reception-lobby.jpg'),
        to(70, 'resort-from-above.jpg'),
        to(73, 'harbour-village.jpg'),
        to(60, 'room-balcony-sea.jpg'),
        to(80, 'sunset-bay.jpg'),
        to(35, 'pool-morning.jpg'),
        to(44, 'terrace-sunset.jpg'),
      ],
      menu: [
        to(99, 'room.png', 0),
        to(77, 'calendar.png', 0),
        ...(hasTables ? [to(78, 'dining.png', 0)] : []),
        to(98, 'booking.png', 0),
        to(91, 'events.png', 1),
        to(93, 'tip.png', 2),
        to(94, 'offer.png', 3),
        to(80, 'gallery.png', 4),
        to(81, 'loyalty.png', 5),
        to(82, 'voucher.png', 6),
        to(95, 'directions.png', 7),
        to(96, 'contact.png', 8),
        to(92, 'feedback.png', 9),
        to(156, 'basket.png', 9),
        to(66, 'website.png', 10),
        ...(hasSocial ? [to(67, 'share.png', 11)] : []),
      ],
      // The bars of the other properties are full.
      tabs: hotelName === 'Calverin Resort' ? [to(70, 'map.png', 2), to(91, 'events.png', 1)] : [],
      flowButtons: [
        to(57, 'check-in.png'),
        to(52, 'dining.png'),
        to(98, 'booking.png'),
        to(99, 'room.png'),
        to(96, 'contact.png'),
        to(95, 'directions.png'),
        to(66, 'website.png'),
        to(60, 'info.png'),
      ],
      photos: hasSlider ? [diceOf(hotelName).pick(FIRST_PHOTOS), 'beach-bay.jpg', 'pool-long.jpg', 'restaurant-terrace-sea.jpg'] : [],
      menuBackground: 'sea.jpg',
    },
    {
      10: detail('Eat & drink', ['restaurant-terrace-sea.jpg'], '', { Subtitle: 'Four kitchens, one bay' }),
      20: detail('Spa', ['spa-terrace.jpg'], '', { Subtitle: 'Warm oil, steam and silence' }),

      30: list(
        'Beach & pools',
        [to(31, 'beach-bay.jpg'), to(32, 'pool-long.jpg'), to(33, 'pool-quiet-garden.jpg'), to(34, 'kids-club-beach.jpg')],
        { Subtitle: 'Salt or sweet water' },
      ),
      31: detail(
        'Bay beach',
        ['beach-bay.jpg', 'beach-umbrellas.jpg', 'sea-rocks.jpg'],
        '<p>Fine pebbles, clear water and shade for everyone. Towels and beds are yours from 08:00; the lifeguard is there until 18:00.</p><p>A blue flag on the mast means calm water, a red one means pool day.</p>',
      ),
      32: detail(
        'Long pool',
        ['pool-long.jpg', 'pool-morning.jpg'],
        '<p>Thirty metres with a lane for early swimmers from 07:00 to 09:00. Heated from April to June and in October.</p>',
      ),
      33: detail('Quiet pool', ['pool-quiet-garden.jpg'], '<p>A garden, twelve beds and no music. From sixteen years of age.</p>'),
      34: detail('Kids’ club', ['kids-club-beach.jpg']),

      35: list('For families', [to(34, 'kids-club-beach.jpg'), to(36, 'sea-rocks.jpg'), to(37, 'dish-pasta.jpg'), to(38, 'room-bed.jpg')], {
        Subtitle: 'Small guests, big days',
      }),
      36: detail(
        'Rock-pool safari',
        ['sea-rocks.jpg'],
        '<p>Crabs, shrimps and one shy octopus. Sundays, Tuesdays, Thursdays and Saturdays at eleven, from the bay beach; nets and buckets are there.</p>',
      ),
      37: detail('Early suppers', ['dish-pasta.jpg'], '<p>From 17:30 the garden kitchen cooks for children, and parents may share.</p>'),
      38: detail('Babysitting', ['room-bed.jpg'], '<p>Tell reception by noon, and somebody kind is at your door by evening.</p>'),

      40: list(
        'Things to do',
        [
          to(41, 'yoga-pier-sunrise.jpg'),
          to(42, 'boat-island.jpg'),
          to(91, 'music-evening.jpg'),
          to(72, 'windmills-ridge.jpg'),
          to(43, 'tennis-morning.jpg'),
          to(35, 'pool-morning.jpg'),
          to(44, 'terrace-sunset.jpg'),
        ],
        { Subtitle: 'Or nothing at all' },
      ),
      41: detail('Activities', ['sailing-bay.jpg'], '', { Subtitle: 'On the water and under pines' }),
      42: detail('Excursions', ['boat-island.jpg'], '', { Subtitle: 'Half a day away' }),
      43: detail(
        'Tennis',
        ['tennis-morning.jpg'],
        '<p>Two clay courts under pines. Rackets and balls wait in the hut; the mornings are cool.</p>',
      ),
      44: detail(
        'Celebrations',
        ['terrace-sunset.jpg'],
        '<p>A table for two on the pier or a wedding for eighty in the garden: tell us what you celebrate, and we do the rest.</p>',
        { Subtitle: 'Good reasons to stay up' },
      ),

      // The activities tab of two properties leads to a node of its own.
      ...only(!!activitiesId, {
        [activitiesId]: list('Activities', [
          to(41, 'sailing-bay.jpg'),
          to(42, 'boat-island.jpg'),
          to(30, 'beach-bay.jpg'),
          to(64, 'garden-olive.jpg'),
        ]),
      }),

      50: list(
        'At your service',
        [
          to(47, 'breakfast-tray.jpg'),
          to(48, 'lobby-library.jpg'),
          to(96, 'sunset-bay.jpg'),
          to(57, 'reception-lobby.jpg'),
          ...(hasPaperless ? [to(157, 'room-balcony-sea.jpg')] : []),
          to(52, 'breakfast-table.jpg'),
          to(53, 'towels.jpg'),
          to(54, 'room-bed.jpg'),
          to(55, 'tools.jpg'),
          to(56, 'car-coast-road.jpg'),
          to(51, 'sunrise-sea.jpg'),
          to(58, 'laundry-line.jpg'),
          to(59, 'luggage.jpg'),
          to(97, 'garden-path.jpg'),
          to(154, 'terrace-sunset.jpg'),
          to(155, 'bicycle-city.jpg'),
          to(99, 'room-balcony-sea.jpg'),
          to(149, 'pool-quiet-garden.jpg'),
        ],
        { Subtitle: 'We are a tap away' },
      ),
      47: detail(
        'Breakfast in bed',
        ['breakfast-tray.jpg'],
        '<p>Hang the card from your bedside on the door by midnight. We knock softly, from seven to eleven.</p>',
      ),
      48: detail('Library', ['lobby-library.jpg'], '<p>Four hundred books in nine languages beside the lobby. Take one, leave one.</p>'),
      51: service('wakeup', 'Wake-up call'),
      52: service('roomservice', 'Room service'),
      53: service('amenity', 'Towels & pillows'),
      54: service('cleaning', 'Room cleaning'),
      55: service('maintenance', 'Something broken?'),
      56: service('transportation', 'Order a car'),
      57: service('checkin', 'Check in online'),
      ...only(hasPaperless, { 157: service('checkin2', 'Paperless check-in') }),
      149: service('rentalmanagement', 'My villa'),
      58: service('laundry', 'Laundry'),
      59: service('pickmyluggage', 'Luggage'),

      60: list(
        'Good to know',
        [
          to(61, 'room-balcony-sea.jpg'),
          to(62, 'reception-lobby.jpg'),
          to(63, 'car-coast-road.jpg'),
          to(64, 'garden-olive.jpg'),
          to(90, 'sky-clouds.jpg'),
          to(65, 'lobby-library.jpg'),
        ],
        { Subtitle: 'From Wi-Fi to bus times' },
      ),
      61: detail(
        'Arrival & departure',
        ['room-balcony-sea.jpg'],
        '<p>Rooms are ready from 15:00 and yours until 11:00. Come earlier or leave later: we keep your bags and you keep the beach.</p>',
      ),
      62: detail(
        'Wi-Fi',
        ['reception-lobby.jpg'],
        `<p>Choose <strong>${hotelName} Guest</strong> and enter your room number and surname. It reaches the beach, too.</p>`,
      ),
      63: detail(
        'Getting around',
        ['car-coast-road.jpg'],
        '<p>The bus to the old harbour stops at the gate every half hour. For a taxi call <a href="tel:+302841000100">reception</a>; see <a href="https://www.example.com/bus-times">all bus times</a>.</p>',
      ),
      64: detail(
        'Our garden',
        ['garden-olive.jpg'],
        '<p>Herbs, tomatoes and 212 olive trees. Gardener Manos shows you round on Sundays, Tuesdays, Thursdays and Saturdays at ten.</p>',
      ),
      65: advert('Guest guide (PDF)', 'https://www.example.com/guest-guide.pdf'),
      66: advert('Our web site', 'https://www.example.com/'),
      ...only(hasSocial, {
        67: list('Follow us', [to(68, 'sunset-bay--Photos.jpg'), to(69, 'sailing-bay--Films.jpg')], { hasTemplate: true }),
        68: advert('Photos', 'https://www.example.com/photos'),
        69: advert('Films', 'https://www.example.com/films'),
      }),

      70: resortMap,
      // The map tab of two properties names a node of its own.
      ...only(hasMapTab, { 213: resortMap }),
      71: map('Around the bay', 'area', [
        category('Sights', 'sights', sights, 'sights.png'),
        category('Beaches', 'beach', beaches, 'beach.png'),
      ]),
      72: map('Walks & swims', 'list', [category('Walks', 'around', around, 'walk.png'), category('Swims', 'water', water, 'water.png')]),
      73: list(
        'Out & about',
        [to(71, 'resort-from-above.jpg'), to(74, 'harbour-village.jpg'), to(75, 'windmills-ridge.jpg'), to(76, 'cove-pines.jpg')],
        {
          Subtitle: 'Beyond the gate',
        },
      ),
      74: detail(
        'Old harbour',
        ['harbour-village.jpg'],
        '<p>Boats, cats and the best ice cream for miles. The bus takes eight minutes.</p>',
      ),
      75: detail(
        'Windmill walk',
        ['windmills-ridge.jpg'],
        '<p>An hour along the ridge, with the sea on both sides. Go early and take water.</p>',
      ),
      76: detail(
        'Pine cove',
        ['cove-pines.jpg'],
        '<p>Clear water and pine shade, ten minutes by bicycle. There is no bar: pack a melon.</p>',
      ),
      77: service('consolidationservice', 'My reservations'),
      ...only(hasTables, { 78: service('reservationrestaurant', 'My tables') }),
      ...only(hasFinder, { 79: service('cuisine', 'Find a restaurant') }),
      80: gallery('Photos', [
        'sunset-bay.jpg',
        'beach-bay.jpg',
        'pool-long.jpg',
        'restaurant-terrace-sea.jpg',
        'sailing-bay.jpg',
        'garden-olive.jpg',
        'harbour-village.jpg',
        'yoga-pier-sunrise.jpg',
      ]),
      81: service('loyalty', 'Rewards'),
      82: service('offergeneral', 'Special offers'),

      90: service('weather', 'Weather'),
      91: service('calendar', 'What’s on'),
      92: service('feedback', 'Tell us'),
      93: service('tipperday', 'Tip of the day'),
      94: service('offerperday', 'Offer of the day'),
      95: service('directions', 'Find us'),
      96: service('contactus', 'Call or write', { contactPhone: '+302841000100', email: mailbox }),
      97: service('earlyco', 'Early check-out'),
      154: service('contactme', 'Call me back'),
      155: service('shoppingcart', 'Bike hire'),
      156: service('dreamservice', 'Extras for your stay'),
      98: service('booking', 'Book a room'),
      99: service('mystay', 'My stay'),
    },
  );
};

/** Which nodes stand for what the resort offers. */
export const nodeLinks: readonly NodeLink[] = [
  { node: 10, productType: 'facilitycategory', product: 1 },
  { node: 20, productType: 'facilitycategorygroup', group: 'spa' },
  { node: 34, productType: 'facility', product: 501 },
  { node: 41, productType: 'facilitycategory', product: 5 },
  { node: 42, productType: 'facilitycategory', product: 6 },
];
