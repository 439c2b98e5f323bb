/*
 * Builds the page tree for hotel 3: a home page with four tiles and the four pages they open. Most
 * of the data is a map of the grounds, grouped by kind of place and handed to page 37.
 */
import { detail, map, pageTree, places, position, rooms } from '../shared/page-tree';

/**
 * Rows here are just a name, latitude and longitude. The rooms helper gives several names one
 * position, as for ORION, LYRA and VEGA. FAMILY CABINS stands twice because it has two positions,
 * so names aren't unique. The minus sign means west: without it a pin would land about 870 km to
 * the east.
 */
const grounds = [
  places('Rooms', [
    ...rooms(['ORION', 'LYRA', 'VEGA'], 40.3512, -5.1326),
    ['ALTAIR', 40.3515, -5.1331],
    ['SIRIUS', 40.3518, -5.1335],
    ['CAPELLA', 40.3521, -5.1338],
    ['POLARIS', 40.3525, -5.1339],
    ['CASSIOPEIA', 40.3528, -5.1336],
    ['ANDROMEDA', 40.353, -5.1331],
    ['PERSEUS', 40.3531, -5.1325],
    ['PEGASUS', 40.353, -5.1319],
    ['CYGNUS', 40.3528, -5.1314],
    ['AQUILA', 40.3525, -5.131],
    ['ANTARES', 40.3521, -5.1307],
    ['ARCTURUS', 40.3517, -5.1305],
    ['RIGEL', 40.3513, -5.1304],
    ['CASTOR', 40.3509, -5.1305],
    ['POLLUX', 40.3507, -5.1307],
    ['DENEB', 40.3504, -5.1311],
    ['MIRA', 40.3502, -5.1316],
    ['ELECTRA', 40.3501, -5.1322],
    ['FAMILY CABINS', 40.3502, -5.1329],
    ['FAMILY CABINS', 40.3505, -5.1335],
  ]),
  places('Dining', [
    ...rooms(['THE HEARTH', 'LIBRARY BAR'], 40.3516, -5.132),
    ['BREAKFAST BARN', 40.3519, -5.1323],
    ['SHEPHERD’S GRILL', 40.3522, -5.1317],
    ['WINE CELLAR', 40.3515, -5.1316],
    ['CAMPFIRE', 40.3524, -5.1328],
    ['POOL KIOSK', 40.351, -5.1315],
  ]),
  places('Pools', [
    ['MEADOW POOL', 40.3509, -5.1317],
    ['HOT TUBS', 40.3508, -5.1312],
    ['RIVER POOL', 40.3497, -5.1308],
  ]),
  places('Spa', [['FOREST SPA', 40.3511, -5.131]]),
  places('Tennis', [['TENNIS COURT', 40.3507, -5.1341]]),
  places('Shop', [['FARM SHOP', 40.3513, -5.1321]]),
  places('Parking', [['CAR PARK', 40.3512, -5.1345]]),
  places('Information', [['RECEPTION', 40.3514, -5.1323]]),
];

/**
 * RECEPTION has the same position as the hotel, so move both together. The four tiles match hotel
 * 3's four button sizes.
 */
export const toldevinLodge = pageTree(
  { hotelId: 3, hotelName: 'Toldevin Lodge', ...position(40.3514, -5.1323), bookingLinkEnabled: '1', calendarVisible: '1' },
  { id: 9, tiles: [37, 38, 39, 40], hasPlainTiles: true },
  {
    37: map('Find your way', 'poi', grounds),
    38: detail('Eat & drink', ['dish-hearth.jpg']),
    39: detail('Forest spa', ['spa-forest.jpg']),
    40: detail(
      'Stargazing',
      ['meadow-stars.jpg'],
      'Our lights go down at eleven. On clear nights a guide waits at the campfire with a telescope, blankets and hot chocolate.',
    ),
  },
);
