/*
 * Builds feldra's page tree: the hotel with its position and map, a home page of tiles and a menu,
 * and the pages they open, keyed by id. The estate map is made first because the tree uses it
 * twice, as the hotel's supermap and as page 13.
 */
import { category, detail, map, pageTree, position, rooms, service, to } from '../shared/page-tree';

/**
 * Each rooms call gives one coordinate pair to a run of room numbers, so 101 to 114 go with
 * 43.46762, 11.30571. The next numbers, 115 to 126, have another pair. Keep the runs from
 * overlapping, or a room would be listed at two places.
 */
const estate = map('Estate map', 'resort', [
  category('FIND YOUR ROOM', '', [
    ...rooms({ first: 101, last: 114 }, 43.46762, 11.30571),
    ...rooms({ first: 201, last: 214 }, 43.46771, 11.30598),
    ...rooms({ first: 115, last: 126 }, 43.46815, 11.30512),
    ...rooms({ first: 215, last: 226 }, 43.46829, 11.30547),
    ...rooms({ first: 301, last: 312 }, 43.46858, 11.30681),
    ...rooms({ first: 313, last: 324 }, 43.46831, 11.30744),
    ...rooms({ first: 401, last: 410 }, 43.46702, 11.30778),
    ...rooms({ first: 411, last: 420 }, 43.46655, 11.30729),
    ...rooms({ first: 501, last: 512 }, 43.46618, 11.30584),
    ...rooms({ first: 513, last: 522 }, 43.46631, 11.30492),
    ...rooms({ first: 601, last: 609 }, 43.46724, 11.30395),
    ...rooms({ first: 610, last: 617 }, 43.46793, 11.30412),
  ]),
  category('ON THE ESTATE', '', [
    ['Reception', 43.46726, 11.30552],
    ['Car park', 43.46788, 11.30402],
    ['The Granary restaurant', 43.46751, 11.30531],
    ['Loggia bar', 43.46599, 11.30593],
    ['Wine cellar', 43.46592, 11.30561],
    ['Spa', 43.46716, 11.30734],
    ['Meadow pool', 43.4662, 11.30468],
    ['Tennis court', 43.46781, 11.30787],
    ['Stables', 43.46855, 11.30497],
    ['Farm shop', 43.46679, 11.30729],
  ]),
]);

/**
 * Each id in the tiles and menu has its page under the same key below: 2, 3, 4 and 5 are bare,
 * while 13, 20 and 6 go through to() with a picture or icon name.
 */
export const feldra = pageTree(
  { hotelId: 1, hotelName: 'Feldra Country Estate & Spa', ...position(43.4674, 11.3059), supermap: { id: 13, ...estate } },
  { id: 1, tiles: [2, 3, to(13, 'resort-above.jpg'), to(20, 'wine-harvest.jpg'), 4, 5], menu: [to(6, 'call-outline')] },
  {
    2: detail('At the table', ['dish-truffle.jpg']),
    3: detail('The spa', ['spa-lavender.jpg']),
    13: estate,
    20: service('calendarotherview', 'This week'),
    4: detail('Days out', ['vineyard-cypresses.jpg']),
    5: detail(
      'Our story',
      ['olive-grove.jpg', 'facade-farmhouse.jpg'],
      'Feldra has been a farm for four centuries and a hotel for thirty years. The rooms are in its barns and cottages; the oil, the honey and the red wine on your table still come from the fields around them.',
    ),
    6: detail(
      'Contact',
      ['reception.jpg'],
      'Reception is in the main house, and never closes: dial 0, or write to <a href="mailto:welcome@feldra.example">welcome@feldra.example</a>.',
    ),
  },
);
