/*
 * Describes the Old Town once and builds its page tree and the Shore's from the same data. Page
 * ids, texts, places and programmes are common to both, so an edit reaches both hotels. What the
 * Shore replaces is the booking code and the map title.
 */
import { detail } from '../shared/page-tree';
import { type Hotel, veltrano } from './zelmar-veltrano';

/**
 * The page ids belong to one tree and have to stay unique within it. The events tile 264 opens a
 * list of 265 and 266, whose calendars use the service keys '6' and '8'. The flow button names
 * only an id, so it passes no icon, and 195 is the feedback page that the menu opens too. Here
 * bookingOrder is 2, the same number the veltrano function gives the offers tab, whereas the
 * Lagoon and the Harbour use 3. The services tile 175 lists 260, 261 and 270 in that order.
 */
const hotel: Hotel = {
  hotelId: 4,
  name: 'Veltrano Old Town',
  position: [40.9468, 17.3012],
  bookingCode: 'VELTRANT',
  mapTitle: 'Old Town map',
  about: [
    'town-lane.jpg',
    'A convent, an oil mill and eleven fishermen’s houses, joined by courtyards that run from the old town down to the shore. Guests of either house are at home in both.',
  ],
  root: 56,
  tiles: {
    events: [264, 'wine-piazza.jpg'],
    dining: [172, 'restaurant-cloister.jpg'],
    spa: [174, 'hammam-vault.jpg'],
    services: [175, 'room-arches.jpg'],
    map: [182, 'map-quarter.jpg'],
    activities: [250, 'sailing-regatta.jpg'],
  },
  menu: { booking: 193, about: 190, feedback: 195, contact: 191, safety: 192, weather: 189 },
  tabs: { booking: 194, offers: 196, bookingOrder: 2 },
  flowButton: [195],
  unlisted: { roomService: 177, transport: 179 },
  programmes: { day: [265, '6'], evening: [266, '8'] },
  services: [
    [
      260,
      detail(
        'Good to know',
        ['breakfast-cloister.jpg'],
        'Breakfast is served in the cloister until 11:00. The lanes are closed to cars: leave yours at the town gate, and our porter will fetch your luggage.',
      ),
    ],
    [261, detail('Excursions', ['boat-caves.jpg'])],
    [270, detail('Kids’ club', ['kids-shore.jpg'])],
  ],
  places: {
    general: [
      ['RECEPTION', 40.94711, 17.30154],
      ['SHORE RECEPTION', 40.94722, 17.30302],
      ['TOWN GATE', 40.94821, 17.30142],
      ['CAR PARK', 40.94754, 17.30098],
      ['CAR PARK', 40.94761, 17.30184],
      ['CONCIERGE', 40.94612, 17.29922],
      ['LUGGAGE ROOM', 40.94671, 17.30051],
    ],
    dining: [
      ['IL CHIOSTRO', 40.94615, 17.30225],
      ['OSTERIA DEL FRANTOIO', 40.9473, 17.30032],
      ['LA LAMPARA', 40.94698, 17.30074],
      ['SHORE GRILL', 40.94574, 17.29971],
      ['FOCACCIA OVEN', 40.94679, 17.29997],
      ['CAFFÈ DELLA PIAZZETTA', 40.94664, 17.29961],
      ['GELATERIA', 40.94629, 17.2994],
      ['ROOF BAR', 40.94597, 17.30014],
      ['POOL BAR', 40.94702, 17.3029],
      ['BEACH BAR', 40.94652, 17.30131],
      ['WINE VAULT', 40.94641, 17.30049],
    ],
    sports: [
      ['COURTYARD POOL', 40.9454, 17.30022],
      ['SALTWATER POOL', 40.94681, 17.30177],
      ['CHILDREN’S POOL', 40.94796, 17.29995],
      ['GYM', 40.94648, 17.30096],
      ['YOGA ROOF', 40.94807, 17.30108],
      ['TENNIS COURT', 40.94645, 17.30308],
      ['BOCCE LANE', 40.94784, 17.30276],
      ['KAYAK HIRE', 40.94821, 17.30218],
      ['BICYCLE HIRE', 40.94727, 17.30237],
    ],
    various: [
      ['SPA', 40.94594, 17.30305],
      ['KIDS’ CLUB', 40.94561, 17.30011],
      ['CHAPEL', 40.94724, 17.30207],
      ['LIBRARY', 40.94644, 17.29998],
      ['LEMON GARDEN', 40.94712, 17.29905],
      ['COOKERY SCHOOL', 40.94616, 17.30103],
      ['CERAMICS SHOP', 40.94827, 17.30184],
      ['HAIRDRESSER', 40.94738, 17.29987],
      ['MEETING ROOMS', 40.94775, 17.30225],
      ['FIRST AID', 40.94591, 17.30235],
      ['CASH MACHINE', 40.94614, 17.30319],
      ['TOWEL DESK', 40.94591, 17.30083],
      ['TOWEL DESK', 40.94567, 17.30073],
      ['RESTROOMS', 40.94539, 17.30073],
      ['RESTROOMS', 40.94818, 17.30045],
    ],
  },
};

/**
 * The name stays 'Veltrano Old Town' in both trees, so both give the mailbox name oldtown. Their
 * booking links also agree, ending in hotelId 4, and the booking code is what tells the two
 * properties apart there.
 */
export const oldTown = veltrano(hotel);

/** The Shore is run by the Old Town, and shares its property id. */
export const shore = veltrano({ ...hotel, bookingCode: 'VELTRANS', mapTitle: 'Shore map' });
