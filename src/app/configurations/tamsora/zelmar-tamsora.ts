/*
 * Builds the page tree for hotel 2 from tables of places and a map of numbered pages. The tables
 * feed list pages, the island map or both, so one edited row can change two screens. Pages refer
 * to each other by number: the home page links to 151, which links to 127, which lists the
 * beaches. The tables must stand above the tree, because it reads them as the module loads.
 */
import { advert, detail, list, map, pageTree, places, type Point, positionWithWeather, service, to } from '../shared/page-tree';

/**
 * Each row holds a name, latitude, longitude, a line of text and a picture file, in that fixed
 * order. Latitudes here are near 33.8 and longitudes near 10.9; swapped, they still compile as
 * numbers but put the pin in another country. The whole table feeds both list 127 and map 126.
 */
const beaches: readonly Point[] = [
  ['Tamsora Beach', 33.8441, 10.9932, 'White sand at the foot of our garden.', 'beach-tamsora.jpg'],
  ['Camel Sands', 33.8562, 10.9721, 'Wide and firm, for long morning walks.', 'beach-camels.jpg'],
  ['Flamingo Spit', 33.8781, 10.9412, 'A sandbar between sea and lagoon, reached by boat.', 'island-spit.jpg'],
  ['Lighthouse Beach', 33.8231, 11.0392, 'Small waves, and a kiosk for mint tea.', 'beach-lighthouse.jpg'],
  ['The Shallows', 33.7851, 11.0521, 'Knee-deep for two hundred metres.', 'bay-shallows.jpg'],
  ['Date Palm Cove', 33.7612, 11.0181, 'Palms grow right down to the water.', 'palms-cove.jpg'],
  ['Kite Lagoon', 33.7081, 10.9602, 'Flat water and steady wind for beginners.', 'sailing-kites.jpg'],
  ['Octopus Rocks', 33.8321, 11.0171, 'The best snorkelling on this coast.', 'snorkel-octopus.jpg'],
  ['Shell Bank', 33.8841, 10.7902, 'At low tide the shore is pink with shells.', 'beach-shells.jpg'],
  ['Wild West Shore', 33.7902, 10.7391, 'No sunbeds, no shade, and hardly a soul.', 'cove-wild.jpg'],
];

/**
 * List 128 and the map both show these rows. The apostrophes in the texts are the curly kind,
 * which can stand inside a single-quoted string; a straight one would end the string early and has
 * to be escaped.
 */
const villages: readonly Point[] = [
  ['Dar Fakhar', 33.7312, 10.8591, 'The potters’ village, with kilns under the ground.', 'village-potters.jpg'],
  ['Bab Lawan', 33.8202, 10.8541, 'Murals cover its whitewashed lanes.', 'facade-murals.jpg'],
  ['Marsa Nour', 33.7211, 10.7512, 'A harbour of sponge fishers.', 'harbour-sponges.jpg'],
  ['Ain Rommane', 33.7891, 10.9682, 'Pomegranate orchards behind earthen walls.', 'garden-pomegranates.jpg'],
  ['Houch Zitoun', 33.7712, 10.8871, 'Domed farmhouses among ancient olives.', 'olive-farms.jpg'],
  ['Sidi Nassij', 33.8121, 10.9102, 'Weavers work behind triangular gables.', 'village-weavers.jpg'],
  ['Bir Yasmine', 33.8351, 10.9391, 'Jasmine is picked here at dawn.', 'flower-jasmine.jpg'],
  ['Oued Halfa', 33.7441, 10.9211, 'Mats and baskets dry along the road.', 'village-baskets.jpg'],
  ['Borj Fodda', 33.8721, 10.8602, 'The silversmiths’ quarter of the main town.', 'town-silver.jpg'],
  ['Ras Melh', 33.6921, 10.9141, 'Salt workers’ cottages by the causeway.', 'village-salt.jpg'],
];

/**
 * List 129 and the map share this table, so a sight added here turns up in both without a change
 * to the tree. The tile for list 129 names road-causeway.jpg itself, so renaming that file means
 * editing the row and the tile.
 */
const sights: readonly Point[] = [
  ['The Sea Fort', 33.8832, 10.8598, 'Walk the ramparts above the fishing port.', 'harbour-fort.jpg'],
  ['The Striped Lighthouse', 33.8211, 11.0431, 'The island’s tallest building, since 1895.', 'sea-lighthouse.jpg'],
  ['The Roman Causeway', 33.6861, 10.9221, 'Seven kilometres of road across the sea.', 'road-causeway.jpg'],
  ['Purple Dyers’ Ruins', 33.6902, 10.9281, 'Columns and shell heaps of an ancient port.', 'field-ruins.jpg'],
  ['The Sunken Mosque', 33.7402, 10.9061, 'Only its domes show above the olive grove.', 'olive-domes.jpg'],
  ['The Caravan Inn', 33.8761, 10.8571, 'A galleried courtyard full of bougainvillea.', 'facade-arcades.jpg'],
  ['The Cave Oil Mill', 33.8062, 10.9902, 'A camel turned its stone until 1970.', 'hammam-vault.jpg'],
  ['The Pirates’ Tower', 33.6951, 10.9741, 'Reached on foot at low tide.', 'rock-tower.jpg'],
  ['The Governor’s Garden', 33.7521, 10.9302, 'A faded palace with painted ceilings.', 'garden-governor.jpg'],
  ['Well of Seven Palms', 33.8011, 10.9412, 'The last well worked by ropes and pulleys.', 'palms-well.jpg'],
];

/**
 * The order matters here. Page 130, 'Dinner out', takes slice(0, 3), which is Dar Safran, The Blue
 * Felucca and The Clay Jar, while the map gets all ten. A row put at the top pushes The Clay Jar
 * off that page but keeps it on the map.
 */
const restaurants: readonly Point[] = [
  ['Dar Safran', 33.8752, 10.8588, 'Fish couscous in a tiled courtyard.', 'restaurant-patio.jpg'],
  ['The Blue Felucca', 33.8861, 10.8561, 'Choose your fish from the ice, on the quay.', 'dish-bream.jpg'],
  ['The Clay Jar', 33.7331, 10.8612, 'Lamb baked in a sealed jar, broken at your table.', 'dish-lamb.jpg'],
  ['Chez Mabrouka', 33.8081, 10.9931, 'Six tables and one dish a day.', 'table-family.jpg'],
  ['The Salt Hut', 33.8491, 10.9832, 'Grilled prawns with your feet in the sand.', 'beach-grill.jpg'],
  ['Harissa House', 33.8102, 10.9881, 'Street food, as hot as you dare.', 'food-harissa.jpg'],
  ['The Fig Court', 33.8211, 10.8562, 'A candlelit garden and a short menu.', 'terrace-figs.jpg'],
  ['Ferryman’s Grill', 33.7191, 10.7471, 'Sardines and cuttlefish at the landing stage.', 'pier-grill.jpg'],
  ['The Green Farm', 33.7861, 10.9612, 'Vegetables from the field next to your table.', 'dish-vegetables.jpg'],
  ['Forno del Faro', 33.8252, 11.0281, 'Wood-fired pizza, and a swing for the children.', 'dish-pizza.jpg'],
];

/**
 * These rows appear on the map alone, as no list page reads them. A list of cafes would need a new
 * page number in the tree and a link to it from a page that guests can reach.
 */
const cafes: readonly Point[] = [
  ['Café des Tisserands', 33.8748, 10.8579, 'Tea with pine nuts, on woven mats.', 'cafe-mats.jpg'],
  ['The Almond Tree', 33.8091, 10.9948, 'Almond pastries, warm at four.', 'cafe-almond.jpg'],
  ['Lemon Kiosk', 33.8402, 10.9952, 'Iced lemonade, five minutes from our gate.', 'drink-lemonade.jpg'],
  ['The Dominoes', 33.7901, 10.9702, 'Where the village meets after sunset.', 'terrace-dominoes.jpg'],
  ['Marina Roof', 33.8872, 10.8548, 'Cocktails above the masts.', 'cocktail-marina.jpg'],
  ['The Painted Door', 33.8194, 10.8528, 'Good coffee and a shelf of art books.', 'coffee-books.jpg'],
  ['Sunset Steps', 33.7391, 10.8681, 'Cushions on a slope that faces west.', 'sunset-steps.jpg'],
  ['Dune Bar', 33.8531, 10.9762, 'Drums and a bonfire on Saturdays.', 'bar-dune.jpg'],
  ['The Date Counter', 33.8731, 10.8611, 'Date shakes and fresh juices.', 'fruit-dates.jpg'],
  ['Sand Coffee', 33.8161, 11.0102, 'Brewed in hot sand, with orange blossom.', 'coffee-sand.jpg'],
];

/**
 * The first three rows must stay the walks, since page 134, 'Three walks', takes slice(0, 3): the
 * boardwalk, the palm grove and the dune path. The map shows the full table. Flamingo Spit is also
 * a row in beaches, with its own position and text, so the map has two pins of that name and a
 * name can't serve as a unique key.
 */
const nature: readonly Point[] = [
  ['Lagoon Boardwalk', 33.8621, 10.9441, 'Forty minutes among herons and spoonbills.', 'pier-boardwalk.jpg'],
  ['Palm Grove Loop', 33.8281, 10.9821, 'An hour on sandy lanes, mostly in the shade.', 'palms-lanes.jpg'],
  ['The Dune Path', 33.8471, 10.9871, 'Ninety minutes along the shore. Best at sunrise.', 'sunrise-dunes.jpg'],
  ['Flamingo Spit', 33.8752, 10.9381, 'Thousands of flamingos winter on its lagoon side.', 'bay-flamingos.jpg'],
  ['The Thousand-Year Olive', 33.7781, 10.9021, 'It takes nine people to encircle it.', 'olive-ancient.jpg'],
  ['Salt Pans', 33.7021, 10.9381, 'White in summer, rose-coloured in spring.', 'field-salt.jpg'],
  ['Dolphin Channel', 33.7152, 10.7441, 'Watch from the jetty, early in the day.', 'jetty-dolphins.jpg'],
  ['Red Clay Cliffs', 33.7281, 10.8321, 'Where the potters dig their clay.', 'cliff-clay.jpg'],
  ['Poppy Fields', 33.8011, 10.8102, 'Scarlet from March to April.', 'meadow-poppies.jpg'],
  ['Turtle Meadows', 33.8821, 10.7602, 'Seagrass beds where turtles graze.', 'reef-seagrass.jpg'],
];

/**
 * The map is the one reader of this table. Page 139, 'Sports', is a separate page about the resort
 * and takes no rows from here, though it uses the same tennis-oasis.jpg picture.
 */
const sports: readonly Point[] = [
  ['Palm Links', 33.8221, 11.0041, 'Eighteen holes between the palms and the sea.', 'meadow-golf.jpg'],
  ['Trade Wind Kite School', 33.7102, 10.9571, 'Lessons from the age of ten.', 'sailing-school.jpg'],
  ['Sponge Divers’ Club', 33.8851, 10.8532, 'Two wrecks and a reef, for all levels.', 'diving-wreck.jpg'],
  ['Sandpiper Stables', 33.8361, 10.9741, 'Ride through the shallows at sunset.', 'sunset-riders.jpg'],
  ['Oasis Tennis Club', 33.8311, 10.9981, 'Six clay courts, floodlit until ten.', 'tennis-oasis.jpg'],
  ['Lagoon Kayaks', 33.8591, 10.9512, 'Paddle out to the flamingos with a guide.', 'boat-kayaks.jpg'],
  ['Island Cycles', 33.8381, 10.9891, 'The island is flat, and the bikes are new.', 'road-cycles.jpg'],
  ['Catamaran Base', 33.8462, 10.9891, 'Hire by the hour, with or without a skipper.', 'sailing-catamaran.jpg'],
  ['Dawn Yoga Deck', 33.8342, 11.0092, 'Open classes every day at seven.', 'yoga-deck.jpg'],
  ['Captain Sami’s Boat', 33.8868, 10.8579, 'A morning’s fishing; lunch is what you catch.', 'boat-fishing.jpg'],
];

/**
 * Feeds list 131 and the map. The days and hours are plain words inside the text, so nothing works
 * out whether a market is open, and a change of hours has to be typed in here.
 */
const markets: readonly Point[] = [
  ['The Covered Souk', 33.8757, 10.8566, 'Spices, slippers and silver. Closed on Sundays.', 'town-souk.jpg'],
  ['Friday Market', 33.8071, 10.9912, 'The whole island comes to buy and sell.', 'fruit-stalls.jpg'],
  ['The Fish Auction', 33.8766, 10.8596, 'Daily at ten. Any café will grill what you buy.', 'harbour-auction.jpg'],
];

/**
 * Feeds list 132 and the map. Two of these pictures also serve as tiles: hill-potters.jpg for this
 * list and sunset-cape.jpg for 'Follow us' on the home page, so replacing either file changes
 * those tiles too.
 */
const viewpoints: readonly Point[] = [
  ['Potters’ Hill', 33.7381, 10.8661, 'At 52 metres, the top of the island.', 'hill-potters.jpg'],
  ['North Cape', 33.8841, 10.7481, 'The sun sets straight into the sea.', 'sunset-cape.jpg'],
  ['The Bird Tower', 33.8641, 10.9361, 'The whole lagoon at a glance.', 'bay-tower.jpg'],
];

/**
 * Feeds list 133 and the map. The tile that opens the list reuses lobby-ceramics.jpg from the
 * second row.
 */
const museums: readonly Point[] = [
  ['House of Island Life', 33.7371, 10.8642, 'Weddings, crafts and costumes, room by room.', 'facade-white.jpg'],
  ['The Ceramics Collection', 33.8191, 11.0421, 'A thousand years of glazed earthenware.', 'lobby-ceramics.jpg'],
  ['Museum of the Sponge', 33.7221, 10.7491, 'Diving helmets and the tales of those who wore them.', 'reef-sponges.jpg'],
];

/**
 * Shown in list 135 but left off the map, and the one table whose list sets hasTemplate. Positions
 * still matter: the taxi rank, 'at our gate', is 0.0004 degrees south and 0.0013 east of the
 * hotel's position, roughly 130 metres away. If the hotel's position is corrected, check this row
 * as well.
 */
const addresses: readonly Point[] = [
  ['Pharmacy', 33.8371, 10.9941, 'Open daily from 8:00 to 22:00.', 'town-pharmacy.jpg'],
  ['Clinic', 33.8301, 10.9961, 'Open day and night; the doctors speak English and French.', 'lobby-clinic.jpg'],
  ['Bank', 33.8088, 10.9922, 'Changes money until 16:00, and has a cash machine.', 'facade-bank.jpg'],
  ['Taxi rank', 33.8408, 10.9918, 'At our gate. The yellow taxis run on the meter.', 'taxi-rank.jpg'],
  ['Airport', 33.8712, 10.7761, 'Allow thirty minutes by car.', 'sky-airport.jpg'],
];

/**
 * The arguments are the hotel's own data, its home page and the other pages by id. A link is a
 * bare id, such as 103, or to(id, picture) where the link brings its own picture. Each linked id
 * needs a key in the third argument, so remove a page together with its links. JavaScript lists
 * whole-number keys in ascending order, so writing 151 first has no effect; the tile arrays hold
 * the intended order. Lists filled from a table pass an empty array of links and give their rows
 * as points.
 */
export const tamsora = pageTree(
  {
    hotelId: 2,
    hotelName: 'Tamsora',
    ...positionWithWeather(33.8412, 10.9905),
    booking: 'https://book.example/tamsora',
    bookingpropertycode: 'TAMSORA',
  },
  {
    id: 99,
    tiles: [
      to(151, 'village-potters.jpg'),
      to(100, 'island-above.jpg'),
      to(101, 'pool-palms.jpg'),
      to(102, 'dish-couscous.jpg'),
      103,
      to(104, 'sunset-cape.jpg'),
    ],
    menu: [to(105, 'partly-sunny'), to(125, 'call'), to(106, 'information-circle'), to(107, 'leaf'), to(108, 'globe')],
    flowButtons: [to(109, 'offer.png'), to(110, 'shuttle.png')],
  },
  {
    151: list('The island', [
      to(127, 'beach-camels.jpg'),
      to(128, 'olive-farms.jpg'),
      to(129, 'road-causeway.jpg'),
      to(130, 'dish-bream.jpg'),
      to(131, 'town-souk.jpg'),
      to(132, 'hill-potters.jpg'),
      to(133, 'lobby-ceramics.jpg'),
    ]),
    127: list('Beaches', [], { points: beaches }),
    128: list('Villages', [], { points: villages }),
    129: list('Sights', [], { points: sights }),
    130: list('Dinner out', [], { points: restaurants.slice(0, 3) }),
    131: list('Markets', [], { points: markets }),
    132: list('Viewpoints', [], { points: viewpoints }),
    133: list('Museums', [], { points: museums }),
    100: list('Out & about', [to(126, 'map-island.jpg'), to(134, 'pier-boardwalk.jpg'), to(135, 'town-pharmacy.jpg'), 136]),
    126: map('Island map', 'area', [
      places('Beaches', beaches),
      places('Villages', villages),
      places('Sights', sights),
      places('Restaurants', restaurants),
      places('Cafes', cafes),
      places('Nature', nature),
      places('Sports', sports),
      places('Markets', markets),
      places('Viewpoints', viewpoints),
      places('Museums', museums),
    ]),
    134: list('Three walks', [], { points: nature.slice(0, 3) }),
    135: list('Useful addresses', [], { points: addresses, hasTemplate: true }),
    136: detail('Excursions', ['boat-flamingos.jpg'], '', { hasTemplate: true }),
    101: list('The resort', [137, 138, 139, 140]),
    137: detail('Restaurants', ['restaurant-lanterns.jpg']),
    138: detail('Spa & hammam', ['hammam-tiles.jpg']),
    139: detail('Sports', ['tennis-oasis.jpg']),
    140: detail('Kids’ club', ['kids-lagoon.jpg']),
    102: list('Menus', [to(141, 'dish-tagine.jpg'), to(142, 'wine-list.jpg'), to(143, 'breakfast-tray.jpg'), to(144, 'spa-argan.jpg')]),
    141: advert('Dinner menu', 'https://tamsora.example/menus/dinner.pdf'),
    142: advert('Wine list', 'https://tamsora.example/menus/wines.pdf'),
    143: advert('In your room', 'https://tamsora.example/menus/in-room'),
    144: advert('Spa menu', 'https://tamsora.example/menus/spa'),
    103: service('calendar'),
    104: list('Follow us', [to(145, 'terrace-news.jpg'), to(146, 'palms-photos.jpg'), to(147, 'suite-reviews.jpg')]),
    145: advert('Our news', 'https://friends.example/tamsora'),
    146: advert('Our photos', 'https://photos.example/tamsora'),
    147: advert('Guest reviews', 'https://reviews.example/tamsora'),
    105: service('weather'),
    125: detail(
      'Contact',
      ['reception.jpg'],
      'Dial 9 from your room at any hour, write to <a href="mailto:marhaba@tamsora.example">marhaba@tamsora.example</a>, or visit <a href="https://tamsora.example">tamsora.example</a>.',
    ),
    106: detail(
      'Good to know',
      ['room-domed.jpg'],
      'Breakfast is served until 10:30, and check-out is at noon. Please cover shoulders and knees when you visit the villages.',
    ),
    107: detail(
      'Caring for the island',
      ['garden-oasis.jpg'],
      'Water is precious here. Our gardens drink what the showers leave, and the sun heats every bath. Refill your bottle at any of our fountains.',
    ),
    108: advert('Our website', 'https://tamsora.example'),
    109: advert('Offers', 'https://tamsora.example/offers'),
    110: advert('Shuttle times', 'https://tamsora.example/shuttle'),
  },
);
