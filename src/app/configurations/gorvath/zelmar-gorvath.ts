/*
 * Builds gorvath's page tree from lists of points, the maps made of them, and pages keyed by id.
 * Each beach, restaurant and bar list is declared once and used twice: merged into a category of
 * the area map, and alone as the points of its own list page, so both show the same data. The home
 * page's tiles and menu lead by id to pages, and list pages lead on to further ids. The order of
 * the constants matters, because guide reads the point lists, and the tree reads guide and resort,
 * while the module loads.
 */
import { advert, detail, list, map, pageTree, places, type Point, position, service, to } from '../shared/page-tree';

/**
 * Each row is a name, latitude, longitude, a sentence and a picture file, in that order. Both
 * coordinates are plain numbers, so the compiler can't notice if they are swapped. Without the
 * Point[] annotation TypeScript would infer rows of mixed strings and numbers and lose the fixed
 * places. Page 97 shows these sixteen; on the area map they come before the ten far ones, which
 * makes 26 points under 'Beaches'. A row added here turns up in both places.
 */
const nearBeaches: Point[] = [
  ['Gorvath Cove', 45.271, 13.588, 'Below the pool, with sunbeds and waiter service.', 'cove-home.jpg'],
  ['Flat Rocks', 45.268, 13.586, 'Warm slabs of limestone, with ladders into the sea.', 'rock-flat.jpg'],
  ['Borik Pines', 45.275, 13.59, 'Pebbles in the shade of old pines.', 'beach-pines.jpg'],
  ['Oyster Bay', 45.279, 13.597, 'Still water, and a hut that opens oysters to order.', 'bay-oysters.jpg'],
  ['Mala Luka', 45.263, 13.588, 'A small sandy bay that suits small children.', 'beach-kids.jpg'],
  ['Roman Jetty', 45.283, 13.6, 'Swim over the stones of an ancient harbour.', 'jetty-roman.jpg'],
  ['Cape Lovor', 45.258, 13.584, 'Laurel woods, deep water and few people.', 'cliff-laurel.jpg'],
  ['White Pebbles', 45.253, 13.59, 'So clear that the boats seem to float on air.', 'boat-clear.jpg'],
  ['Fig Tree Beach', 45.289, 13.592, 'Named for the tree that shades its café.', 'beach-figs.jpg'],
  ['Gull Point', 45.294, 13.585, 'Sea bream and octopus live right under the rocks.', 'snorkel-gulls.jpg'],
  ['Town Baths', 45.234, 13.6, 'Striped cabins and a diving board from 1910.', 'pier-baths.jpg'],
  ['Lantern Beach', 45.299, 13.583, 'Stays open for night swims in July and August.', 'sunset-lanterns.jpg'],
  ['Green Lagoon', 45.205, 13.596, 'Hire a paddleboard or a pedal boat.', 'bay-green.jpg'],
  ['Sailors’ Bay', 45.244, 13.596, 'Home of the sailing school.', 'sailing-school.jpg'],
  ['Reed Beach', 45.316, 13.586, 'Shallow and warm, at the mouth of the river.', 'beach-reeds.jpg'],
  ['Quarry Cove', 45.248, 13.592, 'Palaces were built of the stone cut here.', 'cove-quarry.jpg'],
];

/**
 * Page 98 shows these as 'For a day out'. Near or far is decided by hand, not computed from the
 * coordinates, so a new beach must be put in the right list. Lighthouse Beach, at latitude 45.489,
 * is about 0.22 degrees from the hotel's 45.2712; Reed Beach, at 45.316, is about 0.04 away and
 * sits in the near list.
 */
const farBeaches: Point[] = [
  ['Golden Cape', 45.07, 13.635, 'A forest park with a dozen coves, closed to cars.', 'cove-golden.jpg'],
  ['Red Island', 45.059, 13.627, 'A quarter of an hour by the hourly boat.', 'island-red.jpg'],
  ['Land’s End', 44.79, 13.915, 'Wild cliffs at the very tip of the peninsula.', 'cliff-end.jpg'],
  ['Pigeon Cave', 44.834, 13.838, 'Swim into a cave lit blue from below.', 'reef-cave.jpg'],
  ['Sabbia Bay', 44.815, 13.94, 'The one long sandy beach of the south.', 'beach-sand.jpg'],
  ['Lighthouse Beach', 45.489, 13.495, 'The fishermen hang their boats on wooden frames.', 'boat-frames.jpg'],
  ['Fjord Beach', 45.133, 13.735, 'Green water between steep wooded banks.', 'bay-fjord.jpg'],
  ['Dinosaur Rocks', 44.99, 13.735, 'Look for three-toed footprints at low tide.', 'rock-prints.jpg'],
  ['Moon Bay', 45.412, 13.528, 'A crescent of white gravel, with a beach club.', 'beach-moon.jpg'],
  ['Twin Sisters', 45.15, 13.607, 'Two islets that good swimmers can reach.', 'island-twins.jpg'],
];

/**
 * Page 99, 'Country inns', shows these three, and the map's 'Restaurants' category puts them
 * before the fine dining rows. Moving a row to the other list changes its page but not its map
 * category. The curly apostrophe in the last name needs no escape inside single quotes; a straight
 * one would.
 */
const tavernas: Point[] = [
  ['Konoba Murva', 45.277, 13.625, 'Hand-rolled pasta under a mulberry tree.', 'terrace-mulberry.jpg'],
  ['The Iron Bell', 45.302, 13.668, 'Veal baked in the embers; order a day ahead.', 'dish-veal.jpg'],
  ['At the Ferryman’s', 45.318, 13.592, 'Mussels, bread and white wine on the quay.', 'dish-mussels.jpg'],
];

/**
 * Page 100 shows these three. Together with the three inns they make six points under
 * 'Restaurants' on the area map, where nothing marks which of the two lists a row came from.
 */
const fineDining: Point[] = [
  ['Tartufo Nero', 45.349, 13.803, 'Seven courses, each with truffles from the valley.', 'dish-truffles.jpg'],
  ['Bura', 45.228, 13.595, 'Raw fish and sparkling wine on the sea wall.', 'sushi-bura.jpg'],
  ['Villa Lavanda', 45.251, 13.682, 'Ten tables in a walled garden.', 'table-lavender.jpg'],
];

/**
 * Page 101 shows these two. The map puts them under 'Bars' together with the clubs, four points in
 * all, while the pages keep drinks and dancing apart.
 */
const cocktailBars: Point[] = [
  ['The Round Tower', 45.227, 13.597, 'Sunset drinks on top of the old fortifications.', 'cocktail-tower.jpg'],
  ['Cushions', 45.082, 13.633, 'Sit on the rocks with a glass and a candle.', 'wine-candles.jpg'],
];

/**
 * Page 103, 'Music & dancing', shows these two. They follow the cocktail bars in the spread, so
 * they are the third and fourth points under 'Bars' on the map.
 */
const clubs: Point[] = [
  ['Shipyard', 45.222, 13.601, 'Jazz on Thursdays, dancing at the weekend.', 'music-shipyard.jpg'],
  ['Luna Beach Club', 45.411, 13.529, 'Open air, from midnight until sunrise.', 'evening-luna.jpg'],
];

/**
 * Each places call makes one category of the area map, page 95. The first three merge the point
 * lists above, and the spreads keep their order. The other seven write their rows inline, as no
 * other page in the tree uses them. The two Transport rows have a sixth element that names a point
 * picture: the port gets point_ferry.png and the airport point_airport.png, while the other rows
 * name none.
 */
const guide = [
  places('Beaches', [...nearBeaches, ...farBeaches]),
  places('Restaurants', [...tavernas, ...fineDining]),
  places('Bars', [...cocktailBars, ...clubs]),
  places('Towns', [
    ['Porenza', 45.227, 13.598, 'Roman streets on a peninsula, ten minutes away.', 'town-roman.jpg'],
    ['Rovalj', 45.082, 13.638, 'Tall, bright houses that rise straight from the sea.', 'harbour-bright.jpg'],
    ['Novalec', 45.317, 13.564, 'A walled fishing town with a morning market.', 'harbour-market.jpg'],
    ['Pazimir', 45.24, 13.937, 'Its castle hangs over a gorge.', 'town-gorge.jpg'],
    ['Polena', 44.87, 13.848, 'The big city, built round an amphitheatre.', 'city-arena.jpg'],
  ]),
  places('Villages', [
    ['Montovar', 45.336, 13.828, 'Above the morning mist, at the top of 900 steps.', 'hill-mist.jpg'],
    ['Grozdan', 45.379, 13.723, 'Painters and musicians fill its lanes in summer.', 'village-painters.jpg'],
    ['Maslinik', 45.301, 13.627, 'Every family here presses its own oil.', 'olive-families.jpg'],
    ['Vinjani', 45.276, 13.721, 'Follow the signs from cellar to cellar.', 'vineyard-cellars.jpg'],
    ['Mali Humac', 45.348, 14.049, 'Two streets and twenty-six inhabitants.', 'village-tiny.jpg'],
    ['Kamenar', 45.041, 13.785, 'Rings of stone houses round a palace.', 'village-stone.jpg'],
    ['Ribarica', 45.175, 13.607, 'Nets dry along the harbour wall.', 'harbour-nets.jpg'],
    ['Lavandin', 45.382, 13.824, 'Purple with lavender at the end of June.', 'field-lavender.jpg'],
  ]),
  places('Sights', [
    ['The Arena', 44.873, 13.85, 'Films and concerts in a Roman amphitheatre.', 'monument-arena.jpg'],
    ['Crystal Cave', 45.27, 13.662, 'Five halls, and 14 degrees all year.', 'rock-crystal.jpg'],
    ['Deserted Town', 45.127, 13.812, 'Ivy-covered towers, abandoned after the plague.', 'hill-ruins.jpg'],
    ['Old Railway Trail', 45.333, 13.76, 'Cycle over viaducts and through tunnels.', 'path-railway.jpg'],
    ['Pirate’s Lookout', 45.131, 13.7, 'A wooden tower above the fjord.', 'cliff-lookout.jpg'],
    ['Truffle Forest', 45.355, 13.815, 'Join a hunter and his dogs at dawn.', 'path-truffles.jpg'],
    ['Star Hill', 45.291, 13.749, 'The observatory opens on clear Saturday nights.', 'sky-stars.jpg'],
    ['Emperor’s Islands', 44.915, 13.765, 'Villas, deer and a 1,600-year-old olive tree.', 'island-emperor.jpg'],
    ['Seven Cascades', 45.4, 13.975, 'A four-hour walk from pool to pool.', 'path-cascades.jpg'],
    ['Shepherds’ Huts', 44.975, 13.845, 'Round shelters built without mortar.', 'meadow-huts.jpg'],
    ['Miller’s Ridge', 45.311, 13.702, 'Three windmills and a view of the Alps.', 'windmills-ridge.jpg'],
    ['Bishop’s Garden', 45.229, 13.594, 'Roses and fragments of mosaic by the sea.', 'garden-roses.jpg'],
    ['Salt Fields', 45.478, 13.615, 'Salt is still raked by hand in August.', 'field-salt.jpg'],
  ]),
  places('Museums', [
    ['Town Museum', 45.227, 13.596, 'Two thousand years in a baroque palace.', 'museum-palace.jpg'],
    ['Boat House', 45.081, 13.633, 'All about the flat-bottomed boats of this coast.', 'boat-house.jpg'],
    ['House of Oil', 44.871, 13.847, 'Learn to taste olive oil as the judges do.', 'olive-tasting.jpg'],
    ['Castle Museum', 45.24, 13.931, 'Bells, bagpipes and village costumes.', 'museum-bells.jpg'],
    ['Sculpture Park', 45.159, 13.611, 'White marble in a meadow. Admission is free.', 'meadow-marble.jpg'],
  ]),
  places('Transport', [
    ['Porenza Port', 45.225, 13.594, 'Fast ferries and island boats.', 'harbour-ferry.jpg', { point: 'point_ferry.png' }],
    ['Polena Airport', 44.894, 13.922, 'Fifty minutes by motorway.', 'sky-airport.jpg', { point: 'point_airport.png' }],
  ]),
  places('Churches', [
    ['Golden Basilica', 45.229, 13.593, 'Sixth-century mosaics that glow in the evening.', 'church-mosaics.jpg'],
    ['St Mary in the Woods', 45.254, 13.9, 'Frescoes from floor to roof; ask next door for the key.', 'church-woods.jpg'],
  ]),
  places('Monasteries', [
    ['White Friars', 45.184, 13.858, 'A quiet cloister with a herb garden.', 'monastery-herbs.jpg'],
    ['St Michael’s Abbey', 45.141, 13.685, 'A roofless church among oaks.', 'monastery-oaks.jpg'],
  ]),
];

/**
 * These two categories make up the resort map, page 104. Their rows stop after the coordinates,
 * without a sentence or a picture. The points lie within about 0.002 by 0.0033 degrees, so the
 * fourth decimal counts: rounded to the guide's three, Reception at 45.2712 would fall on the same
 * latitude as the lounge bar at 45.271.
 */
const resort = [
  places('Hotel', [
    ['Reception', 45.2712, 13.592],
    ['Garden Wing', 45.2719, 13.5926],
    ['Sea Wing', 45.2706, 13.5909],
    ['Spa', 45.2701, 13.5924],
  ]),
  places('Dining', [
    ['Restaurants', 45.2714, 13.5911],
    ['Lounge bar', 45.271, 13.5917],
    ['Beach grill', 45.2709, 13.5893],
  ]),
];

/**
 * The arguments are the hotel, the home page, and the other pages by id. A bare id such as 276
 * links without a picture of its own; to() adds a picture, or an icon name in the menu, so links
 * to one page can differ: 308 has road-airport.jpg on page 303 and car-transfer.jpg on page 24.
 * Tile 28 leads to 29, then to 97, which shows nearBeaches. Pages 97 to 101 and 103 have no links
 * and take their content from points. JavaScript enumerates integer keys in ascending order, so
 * the order shown to guests belongs in the arrays, not in the order of these entries.
 */
export const gorvath = pageTree(
  {
    hotelId: 1,
    hotelName: 'Gorvath',
    ...position(45.2712, 13.592),
    booking: 'https://rooms.example/gorvath',
    bookingpropertycode: 'GORVATHRES',
    loyalty: '1',
  },
  {
    id: 10,
    tiles: [
      to(104, 'resort-above.jpg'),
      to(33, 'evening-lanterns.jpg'),
      to(303, 'sailing-morning.jpg'),
      to(21, 'vineyard-slope.jpg'),
      to(24, 'pool-loungers.jpg'),
      to(28, 'harbour-town.jpg'),
    ],
    menu: [to(8, 'document'), to(42, 'call'), to(32, 'share-social'), to(307, 'information-circle')],
  },
  {
    104: map('Resort map', 'resort', resort),
    33: service('calendar'),
    303: list('Reservations', [to(92, 'tennis-clay.jpg'), to(308, 'road-airport.jpg')]),
    92: advert('Book now', 'https://guests.example/vidazeduro/activities?hotel=gorvath'),
    308: advert('Transfers', 'https://transfers.example/gorvath'),
    21: list('Restaurants & bars', [276, 284, 305, 306]),
    276: detail('Restaurants', ['restaurant-pergola.jpg']),
    284: detail('Salt Bar', ['cocktail-lounge.jpg']),
    305: detail('Breakfast', ['breakfast-figs.jpg'], 'From seven to eleven on the terrace: warm bread, figs, ham and eggs as you like.'),
    306: detail(
      'Wine cellar',
      ['wine-cellar.jpg'],
      'Taste five wines of the peninsula with our sommelier, on Tuesdays and Fridays at six.',
    ),
    24: list('Services & activities', [
      281,
      2,
      to(308, 'car-transfer.jpg'),
      93,
      279,
      3,
      302,
      278,
      to(293, 'road-bicycles.jpg'),
      315,
      to(92, 'tennis-lesson.jpg'),
      106,
      280,
      286,
    ]),
    281: detail('Spa', ['spa-lavender.jpg']),
    2: service('amenity'),
    93: service('earlyco', 'Fast check-out'),
    279: detail('Sports', ['diving-cove.jpg']),
    3: service('maintenance'),
    302: service('booking'),
    278: detail('Kids’ club', ['kids-sand.jpg']),
    293: advert('Bike hire', 'https://bikes.example/gorvath'),
    315: detail('Excursions', ['boat-islands.jpg']),
    106: service('cleaning'),
    280: detail('Pools', ['pool-seawater.jpg'], 'The seawater pool opens from eight to eight. The heated one by the spa is for adults.'),
    286: detail('Weddings', ['garden-wedding.jpg'], 'Marry under the pines with up to 120 guests. Our planner will gladly show you round.'),
    28: list('Area guide', [
      94,
      to(95, 'coast-map.jpg'),
      to(29, 'beach-pines.jpg'),
      to(30, 'dish-pasta.jpg'),
      to(31, 'bar-night.jpg'),
      283,
    ]),
    94: detail(
      'Our advice',
      ['village-steps.jpg'],
      `<ul><li>Most beaches are rocky: borrow bathing shoes at the towel hut.</li>
      <li>Old towns are closed to cars, so park outside the walls.</li><li>Visit the hill villages before eleven or after five.</li></ul>`,
    ),
    95: map('Area map', 'area', guide),
    29: list('Beaches', [to(97, 'cove-home.jpg'), to(98, 'island-red.jpg')]),
    97: list('Close to the hotel', [], { points: nearBeaches }),
    98: list('For a day out', [], { points: farBeaches }),
    30: list('Eating out', [to(99, 'terrace-mulberry.jpg'), to(100, 'dish-truffles.jpg')]),
    99: list('Country inns', [], { points: tavernas }),
    100: list('Fine dining', [], { points: fineDining }),
    31: list('Nightlife', [to(101, 'cocktail-tower.jpg'), to(103, 'music-shipyard.jpg')]),
    101: list('Cocktail bars', [], { points: cocktailBars }),
    103: list('Music & dancing', [], { points: clubs }),
    283: detail(
      'Getting around',
      ['road-pines.jpg'],
      'Our shuttle leaves for Porenza every hour from nine. The last one back is at eleven.',
    ),
    8: service('feedback', 'Questionnaire'),
    42: detail(
      'Contact',
      ['reception.jpg'],
      `Gorvath, Borik 12, Porenza<br><a href="tel:+38552555012">+385 52 555 012</a><br>
      <a href="mailto:welcome@gorvath.example">welcome@gorvath.example</a>`,
    ),
    32: list(
      'Follow us',
      [
        to(34, 'sunset-pines.jpg'),
        to(35, 'pool-friends.jpg'),
        to(36, 'reef-film.jpg'),
        to(37, 'garden-news.jpg'),
        to(39, 'suite-review.jpg'),
      ],
      { hasTemplate: true },
    ),
    34: advert('Photos', 'https://photos.example/gorvath'),
    35: advert('Friends', 'https://friends.example/gorvath'),
    36: advert('Videos', 'https://videos.example/gorvath'),
    37: advert('News', 'https://news.example/gorvath'),
    39: advert('Reviews', 'https://reviews.example/gorvath'),
    307: advert('Privacy policy', 'https://gorvath.example/privacy'),
  },
);
