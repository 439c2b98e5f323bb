/*
 * Builds the page tree of Querrow Beach from hotel settings, a home page and a record of pages
 * keyed by id. Tiles, tabs, menu and flow buttons refer to those ids, and list pages lead on to
 * further ones. Pages common to the island come from its module and get their ids here.
 */
import { category, detail, list, map, pageTree, position, rooms, service, to } from '../shared/page-tree';
import { contact, doctor, sustainability, wifi } from './island';

/**
 * One source for the hotel position, the Main House marker and its rooms. The const assertion
 * keeps it a tuple of two, so it can be spread into fixed parameters.
 */
const mainHouse = [36.8806, 27.1572] as const;

/**
 * Used twice below, as the supermap and as page 203. The rooms from 101 to 120 and from 201 to 219
 * share the Main House coordinates.
 */
const resortMap = map('Map', 'resort', [
  category('Buildings & rooms', 'room', [
    ['Main House', ...mainHouse],
    ['Dune Bungalows', 36.8815, 27.1558],
    ['Tamarisk Wing', 36.8798, 27.1556],
    ['Beach Taverna', 36.8819, 27.1579],
    ['Surf Station', 36.8821, 27.1594],
    ['Children’s House', 36.8797, 27.1588],
    ...rooms({ first: 101, last: 120 }, ...mainHouse),
    ...rooms({ first: 201, last: 219 }, ...mainHouse),
  ]),
]);

/**
 * The supermap id must stay equal to the page key 203. A new page needs its key here and a link to
 * it, for instance 226, which the list at 213 names.
 */
export const querrowBeach = pageTree(
  {
    hotelId: 2,
    hotelName: 'Querrow Beach',
    ...position(...mainHouse),
    supermap: { id: 203, ...resortMap },
    bookingpropertycode: 'QUERROWSEA',
    calendarVisible: '1',
  },
  {
    id: 200,
    tiles: [to(201, 'room-sea.jpg'), 202, 204, to(205, 'spa-shells.jpg'), to(206, 'sailing-wind.jpg'), 207],
    tabs: [to(203, 'map.png', 3), to(208, 'info.png', 4)],
    menu: [to(209, 'restaurant-sharp'), to(210, 'calendar'), to(242, 'call'), to(240, 'information-circle')],
    flowButtons: [to(211, 'wifi.png'), to(212, 'doctor.png'), to(213, 'bus.png')],
  },
  {
    201: list('Your stay', [214, 215, 216, 217, 218, 219, 238]),
    214: detail('Rooms', ['suite-dunes.jpg'], 'No room is more than two minutes from the sand. The bungalows have outdoor showers.'),
    215: service('roomservice'),
    216: service('amenity'),
    217: service('cleaning'),
    218: service('transportation'),
    219: service('wakeup'),
    238: service('laundry'),
    202: service('calendarotherview'),
    204: detail('Eat & drink', ['dish-sardines.jpg']),
    205: list('Wellness', [220, 221]),
    220: detail('Spa', ['spa-shells.jpg']),
    221: detail('Beach gym', ['beach-morning.jpg'], 'Weights and rowing machines under a reed roof, from sunrise to sunset.'),
    206: list('Things to do', [222, 223]),
    222: detail('Sports', ['sailing-wind.jpg']),
    223: detail('Excursions', ['boat-islets.jpg']),
    207: detail('For children', ['kids-sand.jpg']),
    203: resortMap,
    208: list('Info', [224, 225]),
    224: detail('Beach flags', ['beach-flags.jpg'], 'Green: swim. Yellow: stay within the buoys. Red: enjoy the pool today.'),
    225: sustainability,
    209: service('reservationrestaurant', 'My tables'),
    210: service('booking'),
    242: contact('beach'),
    240: service('feedback'),
    211: wifi,
    212: doctor,
    213: list('Getting around', [226, 227]),
    226: detail('Bus to town', ['road-coast.jpg'], 'Our bus leaves at ten, two and seven, and takes twenty minutes.'),
    227: detail('Bicycles', ['bicycles-dunes.jpg'], 'Borrow one at the surf station. The path to the salt lake is flat all the way.'),
  },
);
