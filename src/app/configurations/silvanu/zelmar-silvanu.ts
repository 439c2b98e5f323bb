/*
 * Builds the property's page tree: a home page with six tiles and the pages they lead to. Places
 * are written as tuples and grouped into categories, and withHotel adds the hotel's gate to the
 * end of each. The finished list becomes page 35, the area guide, and the whole tree is exported
 * for the global record to take in. The constants are evaluated from top to bottom as the module
 * loads, so gate, withHotel and healthCentre must stay above guide, and guide above the tree.
 */
import { detail, map, pageTree, places, type Point, position, service, to } from '../shared/page-tree';

/**
 * All nine categories share this one tuple, so a change here shows in each of them. The order is
 * title, latitude, longitude, text, picture and, if wanted, options such as a point picture of its
 * own. Latitude and longitude are both plain numbers, so the compiler won't notice if they are
 * swapped. The gate lies some 700 metres north-west of the position given to the tree below. That
 * position is written again in the map record, so if it moves, both must change, and perhaps this
 * point as well.
 */
const gate: Point = ['Silvanu', 42.3318, 9.5296, 'The gate of our estate.', 'resort-woods.jpg', { point: 'point_hotel.png' }];

/** Every category ends with the hotel, so that guests see what lies near it. */
const withHotel = (title: string, points: readonly Point[]) => places(title, [...points, gate]);

/**
 * Fills in the title and picture that the health centres have in common, so that an entry needs
 * just its village, position and hours. The template supplies the word "Open" and the full stop,
 * so the hours must read on from there and bring no full stop: 'on Wednesdays' for Muratellu gives
 * "In Muratellu. Open on Wednesdays." The ten centres share one title, so only the text and the
 * position tell them apart. The hours are plain text, and nothing here checks them.
 */
const healthCentre = (village: string, latitude: number, longitude: number, hours: string): Point => [
  'Health centre',
  latitude,
  longitude,
  `In ${village}. Open ${hours}.`,
  'village-doctor.jpg',
];

/**
 * The categories and their points stand in the order in which they are passed on. Don't add the
 * hotel by hand, as withHotel does it: Transport lists two points and passes on three. Latitudes
 * here run from 42.1 to 42.8 and longitudes from 9.0 to 9.6, so a value outside these ranges is
 * probably a slip. A village and its health centre hold separate coordinates, as with Cervanu at
 * 42.331 and 42.332, and must be edited one by one. Texts use the curly apostrophe, since a
 * straight one would end the string.
 */
const guide = [
  withHotel('Towns', [
    ['Bastiana', 42.697, 9.447, 'Tall shuttered houses round the old port.', 'harbour-shutters.jpg'],
    ['Cortale', 42.306, 9.15, 'A mountain town beneath its citadel.', 'town-citadel.jpg'],
    ['Cervanu', 42.331, 9.492, 'Our nearest town, with a market on Saturdays.', 'town-market.jpg'],
    ['Alaria', 42.104, 9.512, 'Once the Roman capital, now known for oysters.', 'town-roman.jpg'],
    ['San Fiorellu', 42.681, 9.304, 'Yachts, ice cream and an evening promenade.', 'harbour-yachts.jpg'],
  ]),
  withHotel('Villages', [
    ['Castagnetu', 42.374, 9.366, 'Slate roofs deep in the chestnut forest.', 'village-slate.jpg'],
    ['Pietralta', 42.467, 9.459, 'Built along a ridge, one house wide.', 'hill-ridge.jpg'],
    ['Funtanella', 42.391, 9.401, 'Its spring water sparkles by nature.', 'village-spring.jpg'],
    ['Campulinu', 42.318, 9.468, 'Hazelnut groves, and a fair in August.', 'field-hazel.jpg'],
    ['Valdoria Suprana', 42.352, 9.486, 'On clear days you can see three islands.', 'village-view.jpg'],
    ['Muratellu', 42.577, 9.326, 'Green and white stone, laid in stripes.', 'village-stripes.jpg'],
    ['Pastoreccia', 42.289, 9.381, 'Shepherds sell fresh cheese until June.', 'meadow-sheep.jpg'],
    ['Olivetu', 42.264, 9.472, 'A donkey still turns the oil mill.', 'olive-donkey.jpg'],
    ['Ferrera', 42.423, 9.353, 'The village of the knife makers.', 'village-forge.jpg'],
    ['Vignaccia', 42.201, 9.448, 'Six growers share one tasting room.', 'vineyard-six.jpg'],
    ['Mielinu', 42.248, 9.399, 'Try the dark honey of the maquis.', 'flower-honey.jpg'],
    ['Torraccia', 42.498, 9.452, 'Vaulted lanes that stay cool all day.', 'village-vaults.jpg'],
    ['Marinella', 42.377, 9.528, 'Fishermen’s cottages behind the dunes.', 'harbour-cottages.jpg'],
  ]),
  withHotel('Sights', [
    ['Watchtower of Prunu', 42.318, 9.541, 'One of ninety that guarded the coast.', 'cliff-tower.jpg'],
    ['Bridal Veil Falls', 42.358, 9.497, 'The road passes right through the spray.', 'road-falls.jpg'],
    ['Monte Silvu', 42.397, 9.327, 'Three hours up, with the sea on both sides.', 'hill-summit.jpg'],
    ['Roman Forum', 42.102, 9.509, 'Baths, shops and a temple in the grass.', 'field-forum.jpg'],
    ['Humpback Bridge', 42.226, 9.273, 'Five hundred years old, with a pool beneath.', 'path-bridge.jpg'],
    ['The Standing Stones', 42.184, 9.392, 'Seven granite warriors in a row.', 'meadow-stones.jpg'],
    ['Goddess Lagoon', 42.133, 9.524, 'It has an island made of oyster shells.', 'bay-lagoon.jpg'],
    ['White Lighthouse', 42.26, 9.541, 'Stands on a hill, a mile from the water.', 'hill-lighthouse.jpg'],
    ['Eagle’s Citadel', 42.305, 9.148, 'Best seen from the belvedere at dusk.', 'sunset-citadel.jpg'],
    ['Granite Gorge', 42.268, 9.102, 'Emerald pools under mountain pines.', 'rock-gorge.jpg'],
    ['Shepherds’ Lake', 42.213, 9.05, 'An hour’s climb from the end of the road.', 'meadow-lake.jpg'],
    ['The Giant Chestnut', 42.362, 9.412, 'Hollow, and large enough to dine in.', 'garden-chestnut.jpg'],
    ['Windmill Pass', 42.671, 9.381, 'Hold on to your hat.', 'windmill-pass.jpg'],
    ['Iron Viaduct', 42.194, 9.168, 'The little train crosses it four times a day.', 'hill-viaduct.jpg'],
    ['Governor’s Palace', 42.693, 9.45, 'Ochre walls and a hanging garden.', 'facade-ochre.jpg'],
    ['Balcony Road', 42.346, 9.499, 'Five kilometres of views, high above the plain.', 'road-balcony.jpg'],
    ['Cork Oak Wood', 42.232, 9.511, 'Freshly peeled trunks glow red in summer.', 'path-cork.jpg'],
  ]),
  withHotel('Attractions', [
    ['Treetop Trail', 42.341, 9.452, 'Rope bridges and zip lines, from six years.', 'path-treetops.jpg'],
    ['Garden of Scents', 42.447, 9.503, 'Seven hectares of myrtle, citrus and immortelle.', 'garden-scents.jpg'],
    ['Tortoise Park', 42.478, 9.188, 'Feeding time is at eleven.', 'garden-tortoises.jpg'],
    ['Riding Stables', 42.301, 9.532, 'Ride along the beach at sunrise.', 'sunrise-horses.jpg'],
    ['Herb Distillery', 42.354, 9.523, 'Watch the stills at work on weekday mornings.', 'field-herbs.jpg'],
    ['River Kayaks', 42.162, 9.383, 'A gentle half-day paddle to the sea.', 'boat-kayaks.jpg'],
    ['Domaine Silvaccia', 42.171, 9.492, 'Cellar tours at four, with a tasting.', 'wine-domaine.jpg'],
    ['Diving School', 42.34, 9.536, 'Two wrecks lie within twenty minutes.', 'diving-wrecks.jpg'],
    ['Open-air Cinema', 42.381, 9.526, 'Films begin when it is dark.', 'evening-cinema.jpg'],
    ['Water Park', 42.552, 9.503, 'Nine slides and a lazy river.', 'water-slides.jpg'],
  ]),
  withHotel('Beaches', [
    ['Silvanu Beach', 42.327, 9.541, 'Through the pines, five minutes from your room.', 'beach-pines.jpg'],
    ['Prunu', 42.316, 9.544, 'Soft sand beneath the watchtower.', 'beach-tower.jpg'],
    ['Cala Murta', 42.344, 9.537, 'A sheltered corner beside the marina.', 'cove-myrtle.jpg'],
    ['Marinella Sands', 42.375, 9.531, 'Lifeguards, showers and ice cream.', 'beach-umbrellas.jpg'],
    ['Eucalyptus Beach', 42.291, 9.553, 'Deep shade just behind the sand.', 'beach-shade.jpg'],
    ['Lighthouse Beach', 42.258, 9.552, 'Wide, wild and never full.', 'beach-wild.jpg'],
    ['Rena Bianca', 42.221, 9.551, 'The whitest sand on this coast.', 'beach-white.jpg'],
    ['Foce Verde', 42.198, 9.55, 'Where the river warms the sea.', 'bay-river.jpg'],
    ['Oyster Spit', 42.112, 9.546, 'Have lunch on the pontoon afterwards.', 'jetty-oysters.jpg'],
    ['Cala di Luna', 42.409, 9.534, 'The full moon rises straight ahead.', 'cove-moon.jpg'],
    ['Tamarisk Beach', 42.438, 9.536, 'Knee-deep for a long way out.', 'beach-kids.jpg'],
    ['Kite Beach', 42.472, 9.53, 'A steady wind from two o’clock.', 'sailing-kites.jpg'],
    ['Cap Sud', 42.503, 9.526, 'Driftwood, dunes and sea birds.', 'beach-driftwood.jpg'],
    ['The Long Lido', 42.592, 9.511, 'Ten kilometres, with a cycle path behind.', 'beach-long.jpg'],
    ['Black Pebbles', 42.783, 9.345, 'A dark beach far below a cliff village.', 'cliff-black.jpg'],
  ]),
  withHotel('Transport', [
    ['Bastiana Port', 42.702, 9.453, 'Ferries to the mainland.', 'harbour-ferry.jpg', { point: 'point_ferry.png' }],
    ['Bastiana Airport', 42.55, 9.482, 'Forty minutes by car.', 'sky-airport.jpg', { point: 'point_airport.png' }],
  ]),
  withHotel('Hospitals', [
    ['Bastiana General Hospital', 42.678, 9.431, 'The emergency ward is open day and night.', 'hospital-general.jpg'],
    ['Cortale Hospital', 42.301, 9.157, 'First aid and X-ray for the mountains.', 'hospital-mountains.jpg'],
    healthCentre('Cervanu', 42.332, 9.494, 'daily from 08:00 to 20:00'),
    healthCentre('Marinella', 42.376, 9.526, 'daily in summer'),
    healthCentre('Alaria', 42.106, 9.513, 'from Monday to Saturday'),
    healthCentre('Castagnetu', 42.375, 9.367, 'on weekday mornings'),
    healthCentre('Pietralta', 42.466, 9.46, 'on Mondays and Thursdays'),
    healthCentre('Torraccia', 42.497, 9.454, 'on weekdays'),
    healthCentre('Olivetu', 42.265, 9.473, 'on Tuesdays and Fridays'),
    healthCentre('Vignaccia', 42.202, 9.449, 'on weekday afternoons'),
    healthCentre('Muratellu', 42.576, 9.327, 'on Wednesdays'),
    healthCentre('San Fiorellu', 42.68, 9.306, 'daily from 09:00 to 19:00'),
  ]),
  withHotel('Museums', [
    ['Island Museum', 42.306, 9.149, 'Shepherds’ life and song, inside the citadel.', 'museum-citadel.jpg'],
    ['Roman Collection', 42.103, 9.511, 'Painted vases from the ancient harbour.', 'museum-vases.jpg'],
    ['Chestnut House', 42.33, 9.491, 'How one tree fed a whole island.', 'museum-chestnut.jpg'],
    ['Maritime Gallery', 42.694, 9.449, 'Sea charts and captains’ portraits.', 'harbour-gallery.jpg'],
  ]),
  withHotel('Churches', [
    ['Santa Lucia', 42.336, 9.508, 'A field chapel with twin apses and frescoes.', 'church-frescoes.jpg'],
    ['Cervanu Cathedral', 42.331, 9.491, 'Choirs sing here on Thursday evenings.', 'church-choirs.jpg'],
    ['San Ghjuvanni', 42.424, 9.352, 'The tallest bell tower in the valley.', 'church-bells.jpg'],
  ]),
];

/**
 * The three arguments are the hotel's values, the home page and the other pages by id. The tiles
 * array sets the order on the home page; the order of the pages object can't, as JavaScript lists
 * whole-number keys in ascending order. Each id among the tiles needs an entry below, so add or
 * remove both together. Tile 35 brings its own picture, while the service pages give just a code
 * and leave their looks to the shared table: 'roomservice' has the caption "Room service" and
 * 'breakfast-tray.jpg' there. In the contact text, the phone number stands twice, in the link and
 * in the visible words, so change both.
 */
export const silvanu = pageTree(
  {
    hotelId: 1,
    hotelName: 'silvanucervanu',
    ...position(42.3279, 9.5363),
    iPhoneappId: '465710142',
    booking: 'https://rooms.example/silvanu?src=204',
    bookingpropertycode: 'SILVANUCE',
    calendarVisible: '1',
  },
  { id: 45, tiles: [to(35, 'hill-woods.jpg'), 128, 103, 123, 8, 129] },
  {
    35: map('Area guide', 'area', guide),
    128: service('roomservice'),
    103: service('calendarotherview'),
    123: service('booking'),
    8: detail(
      'Contact',
      ['garden-gate.jpg'],
      `Silvanu, Route des Pins, Cervanu<br>Reservations: <a href="tel:+33465710142">+33 4 65 71 01 42</a><br>
      <a href="mailto:reservations@silvanu.example">reservations@silvanu.example</a>`,
    ),
    129: detail('Dining', ['dish-chestnuts.jpg']),
  },
);
