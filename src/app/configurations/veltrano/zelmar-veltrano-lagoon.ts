/*
 * Describes the Lagoon once and builds two page trees from it, one for the hotel and one for its
 * suites. The shared description is plain data, and the veltrano function turns its ids into
 * linked pages. An edit to the description therefore changes both trees, except for the booking
 * code and map title, which the suites replace.
 */
import { detail, service } from '../shared/page-tree';
import { type Hotel, veltrano } from './zelmar-veltrano';

/**
 * The annotation matters because, without it, TypeScript would infer position and the other pairs
 * as ordinary arrays, which the veltrano function wouldn't accept as tuples. Having programmes,
 * the events tile 269 opens a list of 267 and 268, whose calendars use the service keys '7' and
 * '9'. The flow button adds no page of its own: it leads to 254, the first entry in services, so
 * removing that entry would leave the button without its page. Places form a list, so a name such
 * as BUGGY STOP can appear several times with different coordinates.
 */
const hotel: Hotel = {
  hotelId: 3,
  name: 'Veltrano Lagoon',
  position: [40.7782, 9.6625],
  bookingCode: 'VELTLAGOON',
  mapTitle: 'Lagoon map',
  about: [
    'pool-lagoon.jpg',
    'Low white houses and their suites lie between the lagoon and a mile of pale sand. Flamingos stay from May to October; the best view of them is from the boardwalk, before breakfast.',
  ],
  root: 42,
  tiles: {
    events: [269, 'music-evening.jpg'],
    dining: [146, 'dish-lobster.jpg'],
    spa: [147, 'spa-myrtle.jpg'],
    services: [150, 'lobby-white.jpg'],
    map: [149, 'resort-above.jpg'],
    activities: [249, 'diving-reef.jpg'],
  },
  menu: { booking: 158, about: 161, feedback: 160, contact: 162, safety: 163, weather: 164 },
  tabs: { booking: 157, offers: 159, bookingOrder: 3 },
  flowButton: [254, 'info.png'],
  unlisted: { roomService: 152, transport: 154 },
  programmes: { day: [267, '7'], evening: [268, '9'] },
  services: [
    [
      254,
      detail(
        'Good to know',
        ['breakfast-veranda.jpg'],
        'Breakfast is served until 10:30. Two sunbeds on the beach are yours for the whole stay, and the buggy takes you there every ten minutes. Check-out is at 11:00.',
      ),
    ],
    [153, service('amenity')],
    [255, detail('Kids’ club', ['kids-beach.jpg'])],
  ],
  places: {
    general: [
      ['RECEPTION', 40.77837, 9.66265],
      ['SUITES RECEPTION', 40.7779, 9.66183],
      ['MAIN GATE', 40.77683, 9.66356],
      ['CAR PARK', 40.77742, 9.66102],
      ['CAR PARK', 40.77939, 9.66325],
      ['BUGGY STOP', 40.7775, 9.66137],
      ['BUGGY STOP', 40.77754, 9.66232],
      ['BUGGY STOP', 40.7771, 9.66226],
      ['GUEST RELATIONS', 40.77971, 9.66271],
    ],
    dining: [
      ['IL FENICOTTERO', 40.77759, 9.66187],
      ['LA SALINA', 40.77812, 9.66251],
      ['TRATTORIA DEL MIRTO', 40.77724, 9.66252],
      ['THE GRILL', 40.77689, 9.66206],
      ['PIZZERIA DEL FORNO', 40.779, 9.66319],
      ['SUITES DINING ROOM', 40.77889, 9.66417],
      ['BREAKFAST TERRACE', 40.77895, 9.66387],
      ['FISH HUT', 40.77821, 9.66397],
      ['CHILDREN’S TABLE', 40.77917, 9.66394],
      ['GELATERIA', 40.77847, 9.66423],
      ['PASTRY SHOP', 40.77879, 9.66335],
      ['LOBBY BAR', 40.77839, 9.66306],
      ['POOL BAR', 40.77817, 9.66031],
      ['BEACH BAR', 40.77915, 9.66359],
      ['BOARDWALK BAR', 40.77871, 9.66059],
      ['WINE CELLAR', 40.77896, 9.66141],
      ['JUICE KIOSK', 40.77684, 9.66147],
    ],
    sports: [
      ['LAGOON POOL', 40.77818, 9.66198],
      ['QUIET POOL', 40.77813, 9.66331],
      ['CHILDREN’S POOL', 40.77707, 9.66142],
      ['CHILDREN’S POOL', 40.77842, 9.66035],
      ['TENNIS COURTS', 40.77876, 9.66158],
      ['TENNIS COURTS', 40.77809, 9.66082],
      ['PADEL COURT', 40.77946, 9.66118],
      ['GYM', 40.77666, 9.66232],
      ['YOGA DECK', 40.77804, 9.66148],
      ['DIVING CENTRE', 40.77727, 9.66286],
      ['SAILING SCHOOL', 40.77922, 9.66254],
      ['BEACH VOLLEYBALL', 40.77734, 9.66425],
      ['BICYCLE HIRE', 40.77705, 9.66181],
    ],
    various: [
      ['SPA', 40.77761, 9.664],
      ['KIDS’ CLUB', 40.77956, 9.66344],
      ['OPEN-AIR THEATRE', 40.77949, 9.66158],
      ['BOUTIQUE', 40.77775, 9.66218],
      ['BIRD HIDE', 40.77751, 9.66442],
      ['FIRST AID', 40.77824, 9.66114],
      ['CASH MACHINE', 40.77779, 9.66451],
    ],
  },
};

/**
 * Both calls read the same object without copying its nested lists. Since name and hotelId aren't
 * replaced, the two trees also share the hotel name, the contact mailbox and the booking link,
 * which ends in 3.
 */
export const lagoon = veltrano(hotel);

/** The suites are part of the Lagoon, and share its property id. */
export const suites = veltrano({ ...hotel, bookingCode: 'VELTSUITE', mapTitle: 'Suites map' });
