/*
 * Builds the resort's page tree from one position, one map and a record of nodes keyed by page id.
 * The demo services are spread in first, so a node written after them replaces a demo node with
 * the same id.
 */
import { demoServices } from '../shared/demo-services';
import { advert, category, detail, list, map, pageTree, positionWithWeather, rooms, service, to } from '../shared/page-tree';

/**
 * Serves the weather, the building's own pin and the room pins. The const assertion keeps it a
 * two-item tuple, which can be spread into separate latitude and longitude arguments.
 */
const mainBuilding = [36.169214, 28.113862] as const;

/**
 * Both room ranges get the main building's coordinates, so a room's pin marks the building.
 */
const resortMap = map('Resort map', 'resort', [
  category('Buildings & rooms', 'room', [
    ['Main Building', ...mainBuilding],
    ['Hibiscus House', 36.170318, 28.112541],
    ['Oleander House', 36.168127, 28.112273],
    ['Lagoon Suites', 36.168542, 28.115136],
    ['Thermal Pavilion', 36.170476, 28.114719],
    ['Boathouse', 36.169433, 28.116082],
    ...rooms({ first: 201, last: 230 }, ...mainBuilding),
    ...rooms({ first: 301, last: 320 }, ...mainBuilding),
  ]),
]);

/**
 * Pages 63 and 73 hold the same map object, so a change to resortMap shows under both ids.
 */
export const vazerEduz = pageTree(
  {
    hotelId: 1,
    hotelName: 'Vazer Eduz Resort',
    ...positionWithWeather(...mainBuilding),
    booking: 'https://book.example/vazer-eduz',
    bookingpropertycode: 'VAZEREDZ',
    calendarVisible: '1',
  },
  {
    id: 16,
    tiles: [to(17, 'lobby-palms.jpg'), 49, 55, 21, to(20, 'cove-lagoon.jpg')],
    menu: [28, 75, 140, 141].map((id) => to(id, 'star-outline')),
    flowButtons: [78, to(79, 'camera.png'), to(80, 'info.png')],
  },
  {
    ...demoServices(),
    17: list('Guest services', [23, 24, 25, 30, 57, 58, 59, 60, 61, 62, 56, 28]),
    49: detail('Dining', ['dish-prawns.jpg']),
    55: detail('Spa', ['spa-hibiscus.jpg']),
    20: list('Explore', [to(63, 'resort-above.jpg'), to(48, 'village-white.jpg'), 67]),
    63: resortMap,
    // The map that opens when a screen names none
    73: resortMap,
    48: advert('Island guide', 'https://vazer-eduz.example/island-guide.pdf'),
    140: service('offerperday'),
    141: service('tipperday'),
    79: advert('Our photos', 'https://photos.example/vazer-eduz'),
    80: advert('Our web site', 'https://vazer-eduz.example'),
  },
);
