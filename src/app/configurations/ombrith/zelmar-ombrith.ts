import { advert, detail, gallery, list, map, pageTree, photos, places, type Point, position, service, to } from '../shared/page-tree';

const east: Point[] = [
  ['Ombrith Sands', 40.7213, 24.7561, 'Our own beach, with loungers under the pines.', 'beach-pines.jpg'],
  ['Chrysalo', 40.7291, 24.7556, 'Two kilometres of pale sand. <b>Best for:</b> small children.', 'beach-kids.jpg'],
  ['Skala Veriti', 40.7112, 24.7608, 'A town beach beside the fishing boats.', 'harbour-boats.jpg'],
  ['Marmarida', 40.7489, 24.7462, 'White marble pebbles turn the water turquoise.', 'cove-white.jpg'],
  ['Porto Lefkimo', 40.7561, 24.7418, 'A deep, sheltered inlet at the end of a dirt road.', 'cove-inlet.jpg'],
  ['Makrelia', 40.7694, 24.7243, 'Deer come down from the forest in the evening.', 'beach-forest.jpg'],
  ['Kinaros', 40.6652, 24.7551, 'Smooth stones, and an islet that you can swim to.', 'island-near.jpg'],
  ['Paradisi Ammos', 40.6441, 24.7668, 'Waves on most afternoons. <b>Best for:</b> body boards.', 'beach-waves.jpg'],
  ['Dyo Kolpi', 40.6058, 24.7401, 'Twin bays, with an ancient quarry between them.', 'cliff-quarry.jpg'],
];

const north: Point[] = [
  ['Nisteria', 40.7821, 24.6712, 'Plane trees shade this small beach until noon.', 'beach-shade.jpg'],
  ['Glyfoneri', 40.7873, 24.6331, 'A spring runs into the sea here, cold even in August.', 'cove-spring.jpg'],
  ['Pachoula', 40.7808, 24.6129, 'Knee-deep for fifty metres, with two tavernas.', 'beach-umbrellas.jpg'],
  ['Skala Orini', 40.7762, 24.6094, 'Watch the catch come in at eight.', 'jetty-morning.jpg'],
  ['Dasaki', 40.7579, 24.5791, 'Pines to the waterline, and hammocks between them.', 'beach-hammocks.jpg'],
  ['Skala Melitos', 40.7281, 24.5532, 'Quiet all summer; bring your own shade.', 'bay-calm.jpg'],
  ['Kalliroi', 40.7094, 24.5381, 'The place for sunset, with the mainland in view.', 'sunset-shore.jpg'],
];

const south: Point[] = [
  ['Psilenia', 40.5834, 24.6331, 'Fine sand that shelves quickly. <b>Best for:</b> swimmers.', 'beach-sand.jpg'],
  ['Pefkoula', 40.6172, 24.5994, 'Kayaks and dinghies for hire.', 'sailing-dinghies.jpg'],
  ['Metalia Cove', 40.6261, 24.5852, 'Red cliffs, and the best snorkelling on the island.', 'reef-red.jpg'],
  ['Trypoula', 40.6232, 24.5561, 'Swim through the sea cave at its western end.', 'cliff-cave.jpg'],
];

const villages: Point[] = [
  ['Panagitsa', 40.7312, 24.7271, 'Slate roofs, and springs that run through the lanes.', 'village-springs.jpg'],
  ['Kastrelo', 40.6781, 24.6552, 'The oldest village, high above the forest.', 'church-ridge.jpg'],
  ['Limenaki', 40.7772, 24.7091, 'The port, with a market on Mondays.', 'harbour-market.jpg'],
];

const pdf = (caption: string, file: string) => advert(caption, `https://ombrith.example/menus/${file}.pdf`);

export const ombrith = pageTree(
  {
    hotelId: 1,
    hotelName: 'Ombrith Forest Resort',
    ...position(40.7209, 24.7538),
    booking: 'https://book.example/ombrith?source=app',
    bookingpropertycode: 'OMBRITH',
  },
  {
    id: 15,
    tiles: [99, to(69, 'lobby-stone.jpg'), 95, to(10, 'room-forest.jpg'), to(163, 'beach-pines.jpg'), to(38, 'island-shore.jpg')],
    flowButtons: [to(208, '', 1), to(209, '', 2)],
  },
  {
    99: service('calendar'),
    69: list('Guest services', [
      to(100, 'drinks-chilled.jpg'),
      ...[5, 167, 4, 1, 2, 205, 206, 82, 101],
      to(155, 'dish-pie.jpg'),
      to(156, 'dish-fish.jpg'),
      to(157, 'coffee-cake.jpg'),
      to(160, 'sushi.jpg'),
      to(158, 'cocktail.jpg'),
      to(159, 'vineyard.jpg'),
    ]),
    100: pdf('Minibar', 'minibar'),
    5: service('roomservice'),
    167: detail('Concierge', ['harbour-boats.jpg'], 'Boats, mountain guides, a table in the village: dial 9, or find Irini in the lobby.'),
    4: service('maintenance'),
    1: service('wakeup'),
    2: service('cleaning'),
    205: detail('Spa', ['spa-stones.jpg']),
    206: detail('Restaurants', ['restaurant-pines.jpg']),
    82: service('tipperday'),
    101: service('transportation'),
    155: pdf('Comfort food', 'comfort-food'),
    156: pdf('Dinner menu', 'dinner'),
    157: pdf('Snacks', 'snacks'),
    160: pdf('Sushi', 'sushi'),
    158: pdf('Bar menu', 'bar'),
    159: pdf('Wine list', 'wines'),
    95: gallery(
      'Photos',
      photos(`pool-forest suite-pines beach-morning terrace-dusk spa-oils garden-ferns lobby-stone cove-marble breakfast-honey
        jetty-dawn hammam resort-above dish-octopus tennis-pines cocktail-mint village-slate sunset-ridge`),
    ),
    10: service('checkin', 'Before you arrive'),
    163: list('Beaches', [to(85, 'beach-east.jpg'), to(86, 'sunset-north.jpg'), to(87, 'cliff-south.jpg')]),
    85: list('East coast', [], { points: east }),
    86: list('North and west', [], { points: north }),
    87: list('South coast', [], { points: south }),
    38: map('Island map', 'area', [places('Beaches', [...east, ...north, ...south]), places('Villages', villages)]),
    208: service('booking'),
    209: service('myprofile'),
    71: detail('Contact', ['lobby-desk.jpg'], 'Dial 0, or write to <a href="mailto:stay@ombrith.example">stay@ombrith.example</a>.'),
  },
);
