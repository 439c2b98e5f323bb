/*
 * Builds the page tree for hotel 1: its data, its home page and the pages reached from there by
 * id. The home page links through tiles, tabs, a menu and one flow button, and lists such as 10
 * and 22 lead one level further.
 */
import { advert, detail, list, map, pageTree, positionWithWeather, service, to } from '../shared/page-tree';

/**
 * Pages 28 and 35 share this one object, the first opened from a tab and the second from the menu.
 * An edit here reaches both, and so would any change made to the object at run time.
 */
const contact = detail(
  'Contact',
  ['reception-arches.jpg'],
  'The concierge answers day and night: dial 1, or write to <a href="mailto:grand@toldevin.example">grand@toldevin.example</a>.',
);

/**
 * Tab 27 has no key among the pages: its target is the supermap in the hotel data, which carries
 * that id. The other linked ids have a page below. The six tiles match the six button sizes that
 * the home page settings give hotel 1, so add or remove a tile in both places.
 */
export const toldevinGrand = pageTree(
  {
    hotelId: 1,
    hotelName: 'Toldevin Grand',
    ...positionWithWeather(39.4562, -3.6143),
    supermap: { id: 27, ...map('Hotel map', 'area', []) },
    bookingpropertycode: 'TOLDGRAND',
    calendarVisible: '1',
  },
  {
    id: 3,
    tiles: [to(10, 'lobby-arches.jpg'), 19, 20, 21, to(22, 'vineyard-plain.jpg'), 26],
    tabs: [to(27, 'map.png', 2), to(28, 'contact.png')],
    menu: [29, 30, to(31, 'health.png'), to(32, 'info.png'), to(33, 'photo.png'), to(34, 'people.png'), to(35, 'contact.png')],
    flowButtons: [36],
  },
  {
    10: list('Guest services', [11, 12, 13, 14, 15, 16, 17, 18]),
    11: service('checkin'),
    12: service('roomservice'),
    13: service('amenity'),
    14: service('cleaning'),
    15: service('maintenance'),
    16: service('transportation'),
    17: service('wakeup'),
    18: service('laundry'),
    19: detail('Baths & spa', ['hammam-vaults.jpg']),
    20: detail('Dining', ['dish-saffron.jpg']),
    21: service('calendarotherview'),
    22: list('The area', [to(23, 'fields-saffron.jpg'), 24, 25]),
    23: map('Area map', 'area', []),
    24: detail(
      'Our tips',
      ['windmills-dawn.jpg'],
      'Walk up to the windmills before ten, when the coaches arrive. In late October the saffron fields flower for just two weeks.',
    ),
    25: service('weather'),
    26: detail(
      'Rooms & suites',
      ['suite-courtyard.jpg'],
      'Sixty rooms round three courtyards, behind walls a metre thick. The tower suites look out on the windmills.',
    ),
    28: contact,
    29: service('feedback'),
    30: service('tipperday'),
    31: detail(
      'Health & safety',
      ['garden-courtyard.jpg'],
      'Summer afternoons are very hot: take water from the lobby when you go out. Reception can call a doctor at any hour.',
    ),
    32: advert('Our website', 'https://toldevin.example/grand'),
    33: advert('Our photos', 'https://photos.example/toldevin-grand'),
    34: advert('Our community', 'https://friends.example/toldevin-grand'),
    35: contact,
    36: service('booking', 'Book'),
  },
);
