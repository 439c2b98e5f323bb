import { advert, category, detail, list, map, pageTree, places, type Point, position, rooms, service, to } from '../shared/page-tree';

/** Rooms lie above one another on three floors; a row holds the last two digits of those at one position. */
const stacks: [numbers: number[], latitude: number, longitude: number, floors?: number[]][] = [
  [[12], 37.36151, 21.69302, [100, 200]],
  [[14], 37.36159, 21.69298],
  [[15], 37.36167, 21.69295],
  [[16], 37.36175, 21.69292],
  [[17, 18], 37.36185, 21.6929],
  [[19], 37.36195, 21.69289],
  [[20], 37.36203, 21.69289],
  [[21], 37.36211, 21.6929],
  [[22], 37.36231, 21.69296],
  [[23], 37.36239, 21.693],
  [[24], 37.36247, 21.69305],
  [[25], 37.36254, 21.69311],
  [[26], 37.36261, 21.69318],
  [[27, 28], 37.36269, 21.69327],
  [[29], 37.36276, 21.69337],
  [[30], 37.36281, 21.69347],
  [[31], 37.36285, 21.69358],
];

const roomFinder = stacks.flatMap(([numbers, latitude, longitude, floors = [100, 200, 300]]) => {
  const names = numbers.flatMap((number) => floors.map((floor) => floor + number));
  return rooms(names, latitude, longitude);
});

const facilities: Point[] = [
  ['Reception', 37.3621, 21.6938],
  ['Main restaurant', 37.3619, 21.6934],
  ['Dune pool', 37.3622, 21.6922],
  ['Beach bar', 37.3618, 21.6912],
  ['Spa', 37.3627, 21.6941],
  ['Tennis courts', 37.3611, 21.6946],
];

const longSands: Point = ['Long Sands', 37.392, 21.678, 'Six kilometres of dunes; the south end has sunbeds.', 'beach-dunes.jpg'];

const nearBeaches: Point[] = [
  ['Halvesk Beach', 37.362, 21.691, 'Our own stretch of sand, with towels and a lifeguard.', 'beach-umbrellas.jpg'],
  ['Tamarisk Bay', 37.355, 21.693, 'Natural shade until noon, ten minutes on foot.', 'bay-tamarisks.jpg'],
  ['Turtle Beach', 37.371, 21.687, 'Turtles nest here in June: keep to the marked paths.', 'beach-turtles.jpg'],
  ['River Mouth', 37.377, 21.685, 'Cool fresh water meets the sea behind a sandbar.', 'bay-river.jpg'],
  ['Lily Dunes', 37.347, 21.696, 'White sea lilies flower in the sand in August.', 'beach-lilies.jpg'],
  ['Kalamitra', 37.339, 21.698, 'Shallow for fifty metres, and ideal for small children.', 'beach-kids.jpg'],
  ['Fishermen’s Steps', 37.331, 21.699, 'A stone jetty to dive from, beside the boats.', 'jetty-steps.jpg'],
  ['Pine Shore', 37.384, 21.682, 'The forest comes right down to the water.', 'cove-pines.jpg'],
  ['Agrilena', 37.322, 21.7, 'Fine pebbles and one family taverna.', 'cove-pebbles.jpg'],
  ['Seal Rocks', 37.314, 21.699, 'The best snorkelling close to the hotel.', 'snorkel-seals.jpg'],
  ['Old Salt Pans', 37.401, 21.675, 'Empty even in August. Bring your own water.', 'beach-salt.jpg'],
  ['Voulistra', 37.305, 21.698, 'The afternoon breeze brings out the windsurfers.', 'sailing-breeze.jpg'],
  ['Station Beach', 37.411, 21.671, 'A café in the old railway halt serves the sunbeds.', 'beach-station.jpg'],
  ['Evening Cove', 37.297, 21.696, 'Faces due west: come for the last swim of the day.', 'sunset-swim.jpg'],
  longSands,
];

const famousBeaches: Point[] = [
  longSands,
  ['Horseshoe Bay', 36.965, 21.664, 'A perfect half circle of sand below a ruined fort.', 'cove-horseshoe.jpg'],
  ['Golden Mile', 36.951, 21.688, 'Warm, calm water between the sea and a lagoon.', 'beach-golden.jpg'],
  ['Lagoon Beach', 37.502, 21.603, 'Swim in the sea, then in the warm lake behind it.', 'bay-lagoon.jpg'],
  ['Cape Myrtela', 37.158, 21.574, 'Red cliffs and deep, clear water.', 'cliff-red.jpg'],
  ['Marathea Sands', 37.061, 21.583, 'Looks across to an island that you can paddle to.', 'beach-island.jpg'],
  ['Blue Caves', 37.212, 21.611, 'Go by boat in the morning, when the light is inside.', 'boat-caves.jpg'],
  ['Palm Spring Beach', 37.556, 21.553, 'Wild palms grow round a spring in the sand.', 'palm-spring.jpg'],
  ['Amphora Reef', 37.102, 21.578, 'Ancient jars lie in four metres of water.', 'reef-amphora.jpg'],
  ['Sunset Strand', 37.612, 21.478, 'Beach clubs, volleyball and music until late.', 'sunset-strand.jpg'],
];

const guide = [
  places('Beaches', [
    ...nearBeaches,
    ...famousBeaches.slice(1),
    ['Long Sands', 37.436, 21.657, 'The wild north end, reached by a forest track.', 'beach-north.jpg'],
  ]),
  places('Restaurants', [
    ['The Blue Net', 37.332, 21.701, 'Choose your fish from the ice; it is grilled whole.', 'dish-fish.jpg'],
    ['Kyra Fotoula', 37.368, 21.731, 'Home cooking from pots that you are welcome to look in.', 'dish-stew.jpg'],
    ['Under the Plane Tree', 37.391, 21.762, 'Lamb on the spit, in the village square.', 'terrace-square.jpg'],
    ['Oil & Thyme', 37.254, 21.676, 'A young chef’s tasting menu. Book ahead.', 'dish-thyme.jpg'],
    ['The Water Mill', 37.384, 21.803, 'Trout from the stream that runs past your table.', 'terrace-stream.jpg'],
    ['Bakery on the Quay', 37.258, 21.668, 'Cheese pies and strong coffee from six.', 'breakfast-quay.jpg'],
  ]),
  places('Bars', [
    ['Driftwood', 37.356, 21.694, 'Barefoot cocktails, a short walk along the beach.', 'cocktail-driftwood.jpg'],
    ['The Rampart', 37.247, 21.68, 'A roof bar on the castle wall.', 'bar-rampart.jpg'],
    ['Barrel House', 37.251, 21.672, 'Forty local wines by the glass.', 'wine-barrel.jpg'],
    ['Platform One', 37.412, 21.673, 'Live music on Fridays and Saturdays.', 'music-platform.jpg'],
  ]),
  places('Cities', [
    ['Kyparenna', 37.251, 21.674, 'Our market town, with an old quarter under the castle.', 'town-castle.jpg'],
    ['Zacharis', 37.485, 21.65, 'Shops, banks and a Tuesday street market.', 'town-market.jpg'],
    ['Pyrgalia', 37.674, 21.441, 'The regional capital, known for its arcades.', 'city-arcades.jpg'],
    ['Navarell', 36.913, 21.698, 'Built like a theatre round its harbour.', 'harbour-theatre.jpg'],
    ['Kalamera', 37.041, 22.112, 'A lively port city with a long promenade.', 'city-promenade.jpg'],
  ]),
  places('Villages', [
    ['Ano Halveski', 37.369, 21.733, 'Our nearest neighbours, up among the olives.', 'village-olives.jpg'],
    ['Platanouda', 37.392, 21.764, 'Seven springs rise under its plane trees.', 'village-springs.jpg'],
    ['Melissari', 37.341, 21.772, 'Beekeepers sell thyme honey at their doors.', 'village-honey.jpg'],
    ['Petrovouni', 37.421, 21.742, 'Stone towers and lanes too narrow for cars.', 'village-towers.jpg'],
    ['Ampelika', 37.302, 21.751, 'The grape harvest ends with a feast for all.', 'vineyard-feast.jpg'],
    ['Argalio', 37.446, 21.803, 'Three weavers still work their hand looms.', 'village-looms.jpg'],
    ['Psilorachi', 37.318, 21.842, 'The highest village, cool on the hottest day.', 'hill-high.jpg'],
    ['Limanaki', 37.203, 21.606, 'Twenty houses, ten boats and one taverna.', 'harbour-small.jpg'],
  ]),
  places('Sightseeing', [
    ['Kyparenna Castle', 37.246, 21.681, 'Walk the walls an hour before sunset.', 'sunset-castle.jpg'],
    ['Temple of the Winds', 37.43, 21.9, 'Thirty columns stand alone on a mountain.', 'hill-temple.jpg'],
    ['Nymphs’ Waterfalls', 37.393, 21.812, 'A shaded walk to pools that you can swim in.', 'path-falls.jpg'],
    ['The Beehive Tombs', 37.277, 21.737, 'Domed royal tombs, 3,500 years old.', 'field-tombs.jpg'],
    ['Five Windmills', 37.352, 21.748, 'One still grinds flour on Saturdays.', 'windmills-five.jpg'],
    ['The Elder Olive', 37.335, 21.722, 'It takes eight people to reach round its trunk.', 'olive-elder.jpg'],
    ['Arched Bridge', 37.381, 21.785, 'Mule trains crossed the gorge here.', 'path-bridge.jpg'],
    ['Sulphur Springs', 37.515, 21.612, 'Warm baths in a cave beside the lake.', 'steam-springs.jpg'],
    ['Cape Lighthouse', 37.16, 21.576, 'Climb 92 steps for a view of the whole gulf.', 'cliff-lighthouse.jpg'],
    ['Ancient Stadium', 37.178, 21.92, 'The starting stones are still in place.', 'field-stadium.jpg'],
    ['Heron Lagoon', 36.967, 21.679, 'Flamingos rest here from October to April.', 'bay-herons.jpg'],
    ['King’s Palace', 37.028, 21.695, 'A Bronze Age hall with its painted hearth.', 'hill-palace.jpg'],
    ['Eagle Pass', 37.329, 21.871, 'Twelve bends up to a view of two seas.', 'road-pass.jpg'],
  ]),
  places('Museums', [
    ['Archaeological Museum', 37.052, 21.719, 'Gold cups and clay tablets. Closed on Tuesdays.', 'museum-gold.jpg'],
    ['Olive Oil Museum', 37.37, 21.735, 'A working press, with a tasting at the end.', 'olive-press.jpg'],
    ['House of the Sea', 37.257, 21.669, 'Ship models, charts and sponge divers’ suits.', 'harbour-models.jpg'],
    ['Folk Art Collection', 37.447, 21.804, 'Wedding dresses and looms in a merchant’s house.', 'museum-folk.jpg'],
  ]),
  places('Transportation', [
    ['Kyparenna Port', 37.259, 21.667, 'Island ferries leave at 08:00 and 16:00.', 'harbour-ferry.jpg', { point: 'point_ferry.png' }],
    ['Kalamera Airport', 37.068, 22.026, 'Allow an hour by car.', 'sky-airport.jpg', { point: 'point_airport.png' }],
  ]),
  places('Churches', [
    ['Chapel of the Dunes', 37.374, 21.689, 'A white chapel where sailors light a candle.', 'church-dunes.jpg'],
    ['Our Lady of the Oaks', 37.344, 21.93, 'Seventeen trees grow out of its roof.', 'church-oaks.jpg'],
  ]),
  places('Monasteries', [['Cliff Monastery', 37.408, 21.846, 'Open until noon. Please cover your shoulders.', 'monastery-gorge.jpg']]),
];

export const halvesk = pageTree(
  {
    hotelId: 3,
    hotelName: 'Halvesk',
    ...position(37.3621, 21.6938),
    booking: 'https://halvesk.example/book',
    bookingpropertycode: 'HALVESK',
    loyalty: '1',
  },
  {
    id: 177,
    tiles: [to(224, 'resort-above.jpg'), 252, 287, to(288, 'beach-palms.jpg'), to(289, 'room-sea-view.jpg'), to(249, 'village-lane.jpg')],
    menu: [to(175, 'information-circle'), to(253, 'call'), to(254, 'share-social')],
  },
  {
    224: map('RESORT MAP', 'resort', [places('Rooms', roomFinder), category('Facilities', 'resort', facilities)]),
    252: service('calendar', 'This week'),
    287: detail('Dining', ['dish-supper.jpg']),
    288: list('Beaches', [to(240, 'beach-umbrellas.jpg'), to(241, 'cove-horseshoe.jpg')]),
    240: list('Close by', [], { points: nearBeaches }),
    241: list('Worth the drive', [], { points: famousBeaches }),
    289: list('Your room', [210, 211]),
    210: service('maintenance'),
    211: service('cleaning'),
    249: list('Explore', [to(238, 'coast-road.jpg'), 236]),
    238: map('THE REGION', 'area', guide),
    236: detail(
      'Useful tips',
      ['olive-grove.jpg'],
      `<ul><li>The bus to Kyparenna stops at our gate at ten past the hour.</li>
      <li>Village tavernas prefer cash; there is a cash machine in the lobby.</li>
      <li>Turtles nest on the beach in summer, so it stays unlit after dark.</li></ul>`,
    ),
    175: service('feedback'),
    253: list('Who to call', [to(204, 'reception-desk.jpg')]),
    204: advert('Service directory', 'https://files.example/halvesk/service-directory.pdf'),
    254: detail(
      'Stay in touch',
      ['sunset-dunes.jpg'],
      `Write to <a href="mailto:hello@halvesk.example">hello@halvesk.example</a>, or share your holiday with us on
      <a href="https://photos.example/halvesk">our photo page</a>.`,
    ),
  },
);
