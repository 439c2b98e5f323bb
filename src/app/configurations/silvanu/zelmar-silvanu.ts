import { detail, map, pageTree, places, type Point, position, service, to } from '../shared/page-tree';

const gate: Point = ['Silvanu', 42.3318, 9.5296, 'The gate of our estate.', 'resort-woods.jpg', { point: 'point_hotel.png' }];

/** Every category ends with the hotel, so that guests see what lies near it. */
const withHotel = (title: string, points: readonly Point[]) => places(title, [...points, gate]);

const healthCentre = (village: string, latitude: number, longitude: number, hours: string): Point => [
  'Health centre',
  latitude,
  longitude,
  `In ${village}. Open ${hours}.`,
  'village-doctor.jpg',
];

const guide = [
  withHotel('Towns', [
    ['Bastiana', 44.127, 9.297, 'Tall shuttered houses round the old port.', 'harbour-shutters.jpg'],
    ['Cortale', 42.319, 8.001, 'A mountain town beneath its citadel.', 'town-citadel.jpg'],
    ['Cervanu', 42.331, 9.492, 'Our nearest town, with a market on Saturdays.', 'town-market.jpg'],
    ['Alaria', 41.092, 9.202, 'Once the Roman capital, now known for oysters.', 'town-roman.jpg'],
    ['San Fiorellu', 43.973, 8.565, 'Yachts, ice cream and an evening promenade.', 'harbour-yachts.jpg'],
  ]),
  withHotel('Villages', [
    ['Castagnetu', 42.528, 8.242, 'Slate roofs deep in the chestnut forest.', 'village-slate.jpg'],
    ['Pietralta', 43.18, 8.793, 'Built along a ridge, one house wide.', 'hill-ridge.jpg'],
    ['Funtanella', 42.918, 8.687, 'Its spring water sparkles by nature.', 'village-spring.jpg'],
    ['Campulinu', 42.038, 8.585, 'Hazelnut groves, and a fair in August.', 'field-hazel.jpg'],
    ['Valdoria Suprana', 42.537, 8.693, 'On clear days you can see three islands.', 'village-view.jpg'],
    ['Muratellu', 43.464, 8.781, 'Green and white stone, laid in stripes.', 'village-stripes.jpg'],
    ['Pastoreccia', 42.284, 8.415, 'Shepherds sell fresh cheese until June.', 'meadow-sheep.jpg'],
    ['Olivetu', 41.977, 8.949, 'A donkey still turns the oil mill.', 'olive-donkey.jpg'],
    ['Ferrera', 43.11, 8.422, 'The village of the knife makers.', 'village-forge.jpg'],
    ['Vignaccia', 41.726, 9.148, 'Six growers share one tasting room.', 'vineyard-six.jpg'],
    ['Mielinu', 41.731, 8.775, 'Try the dark honey of the maquis.', 'flower-honey.jpg'],
    ['Torraccia', 43.276, 9.142, 'Vaulted lanes that stay cool all day.', 'village-vaults.jpg'],
    ['Marinella', 42.873, 10.087, 'Fishermen’s cottages behind the dunes.', 'harbour-cottages.jpg'],
  ]),
  withHotel('Sights', [
    ['Watchtower of Prunu', 41.926, 10.402, 'One of ninety that guarded the coast.', 'cliff-tower.jpg'],
    ['Bridal Veil Falls', 42.998, 9.072, 'The road passes right through the spray.', 'road-falls.jpg'],
    ['Monte Silvu', 42.79, 8.357, 'Three hours up, with the sea on both sides.', 'hill-summit.jpg'],
    ['Roman Forum', 41.09, 9.199, 'Baths, shops and a temple in the grass.', 'field-forum.jpg'],
    ['Humpback Bridge', 41.792, 8.41, 'Five hundred years old, with a pool beneath.', 'path-bridge.jpg'],
    ['The Standing Stones', 41.467, 8.653, 'Seven granite warriors in a row.', 'meadow-stones.jpg'],
    ['Goddess Lagoon', 41.238, 9.52, 'It has an island made of oyster shells.', 'bay-lagoon.jpg'],
    ['White Lighthouse', 41.968, 9.334, 'Stands on a hill, a mile from the water.', 'hill-lighthouse.jpg'],
    ['Eagle’s Citadel', 42.318, 7.999, 'Best seen from the belvedere at dusk.', 'sunset-citadel.jpg'],
    ['Granite Gorge', 42.036, 7.839, 'Emerald pools under mountain pines.', 'rock-gorge.jpg'],
    ['Shepherds’ Lake', 41.767, 7.745, 'An hour’s climb from the end of the road.', 'meadow-lake.jpg'],
    ['The Giant Chestnut', 42.21, 9.153, 'Hollow, and large enough to dine in.', 'garden-chestnut.jpg'],
    ['Windmill Pass', 43.842, 8.893, 'Hold on to your hat.', 'windmill-pass.jpg'],
    ['Iron Viaduct', 41.653, 8.087, 'The little train crosses it four times a day.', 'hill-viaduct.jpg'],
    ['Governor’s Palace', 44.123, 9.3, 'Ochre walls and a hanging garden.', 'facade-ochre.jpg'],
    ['Balcony Road', 42.735, 8.965, 'Five kilometres of views, high above the plain.', 'road-balcony.jpg'],
    ['Cork Oak Wood', 41.758, 9.579, 'Freshly peeled trunks glow red in summer.', 'path-cork.jpg'],
  ]),
  withHotel('Attractions', [
    ['Treetop Trail', 42.27, 8.788, 'Rope bridges and zip lines, from six years.', 'path-treetops.jpg'],
    ['Garden of Scents', 43.093, 9.422, 'Seven hectares of myrtle, citrus and immortelle.', 'garden-scents.jpg'],
    ['Tortoise Park', 43.008, 8.075, 'Feeding time is at eleven.', 'garden-tortoises.jpg'],
    ['Riding Stables', 42.068, 9.683, 'Ride along the beach at sunrise.', 'sunrise-horses.jpg'],
    ['Herb Distillery', 42.814, 9.377, 'Watch the stills at work on weekday mornings.', 'field-herbs.jpg'],
    ['River Kayaks', 41.305, 8.958, 'A gentle half-day paddle to the sea.', 'boat-kayaks.jpg'],
    ['Domaine Silvaccia', 41.461, 9.267, 'Cellar tours at four, with a tasting.', 'wine-domaine.jpg'],
    ['Diving School', 42.508, 10.129, 'Two wrecks lie within twenty minutes.', 'diving-wrecks.jpg'],
    ['Open-air Cinema', 42.877, 10.085, 'Films begin when it is dark.', 'evening-cinema.jpg'],
    ['Water Park', 43.515, 9.32, 'Nine slides and a lazy river.', 'water-slides.jpg'],
  ]),
  withHotel('Beaches', [
    ['Silvanu Beach', 42.327, 9.541, 'Through the pines, five minutes from your room.', 'beach-pines.jpg'],
    ['Prunu', 41.924, 10.405, 'Soft sand beneath the watchtower.', 'beach-tower.jpg'],
    ['Cala Murta', 42.512, 10.13, 'A sheltered corner beside the marina.', 'cove-myrtle.jpg'],
    ['Marinella Sands', 42.871, 10.09, 'Lifeguards, showers and ice cream.', 'beach-umbrellas.jpg'],
    ['Eucalyptus Beach', 42.28, 9.922, 'Deep shade just behind the sand.', 'beach-shade.jpg'],
    ['Lighthouse Beach', 42.011, 10.048, 'Wide, wild and never full.', 'beach-wild.jpg'],
    ['Rena Bianca', 41.742, 9.952, 'The whitest sand on this coast.', 'beach-white.jpg'],
    ['Foce Verde', 41.49, 9.684, 'Where the river warms the sea.', 'bay-river.jpg'],
    ['Oyster Spit', 41.192, 9.888, 'Have lunch on the pontoon afterwards.', 'jetty-oysters.jpg'],
    ['Cala di Luna', 42.665, 9.821, 'The full moon rises straight ahead.', 'cove-moon.jpg'],
    ['Tamarisk Beach', 42.929, 9.721, 'Knee-deep for a long way out.', 'beach-kids.jpg'],
    ['Kite Beach', 43.169, 9.897, 'A steady wind from two o’clock.', 'sailing-kites.jpg'],
    ['Cap Sud', 43.333, 9.597, 'Driftwood, dunes and sea birds.', 'beach-driftwood.jpg'],
    ['The Long Lido', 43.709, 9.579, 'Ten kilometres, with a cycle path behind.', 'beach-long.jpg'],
    ['Black Pebbles', 44.394, 8.848, 'A dark beach far below a cliff village.', 'cliff-black.jpg'],
  ]),
  withHotel('Transport', [
    ['Bastiana Port', 44.132, 9.303, 'Ferries to the mainland.', 'harbour-ferry.jpg', { point: 'point_ferry.png' }],
    ['Bastiana Airport', 42.55, 9.482, 'Forty minutes by car.', 'sky-airport.jpg', { point: 'point_airport.png' }],
  ]),
  withHotel('Hospitals', [
    ['Bastiana General Hospital', 43.859, 9.266, 'The emergency ward is open day and night.', 'hospital-general.jpg'],
    ['Cortale Hospital', 42.052, 8.212, 'First aid and X-ray for the mountains.', 'hospital-mountains.jpg'],
    healthCentre('Cervanu', 42.332, 9.494, 'daily from 08:00 to 20:00'),
    healthCentre('Marinella', 42.872, 10.085, 'daily in summer'),
    healthCentre('Alaria', 41.094, 9.203, 'from Monday to Saturday'),
    healthCentre('Castagnetu', 42.529, 8.243, 'on weekday mornings'),
    healthCentre('Pietralta', 43.179, 8.794, 'on Mondays and Thursdays'),
    healthCentre('Torraccia', 43.275, 9.144, 'on weekdays'),
    healthCentre('Olivetu', 41.978, 8.95, 'on Tuesdays and Fridays'),
    healthCentre('Vignaccia', 41.727, 9.149, 'on weekday afternoons'),
    healthCentre('Muratellu', 43.463, 8.782, 'on Wednesdays'),
    healthCentre('San Fiorellu', 43.972, 8.567, 'daily from 09:00 to 19:00'),
  ]),
  withHotel('Museums', [
    ['Island Museum', 42.319, 8.0, 'Shepherds’ life and song, inside the citadel.', 'museum-citadel.jpg'],
    ['Roman Collection', 41.091, 9.201, 'Painted vases from the ancient harbour.', 'museum-vases.jpg'],
    ['Chestnut House', 42.33, 9.491, 'How one tree fed a whole island.', 'museum-chestnut.jpg'],
    ['Maritime Gallery', 44.124, 9.299, 'Sea charts and captains’ portraits.', 'harbour-gallery.jpg'],
  ]),
  withHotel('Churches', [
    ['Santa Lucia', 42.485, 9.119, 'A field chapel with twin apses and frescoes.', 'church-frescoes.jpg'],
    ['Cervanu Cathedral', 42.331, 9.491, 'Choirs sing here on Thursday evenings.', 'church-choirs.jpg'],
    ['San Ghjuvanni', 43.111, 8.421, 'The tallest bell tower in the valley.', 'church-bells.jpg'],
  ]),
];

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
