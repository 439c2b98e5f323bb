import type { PageTreeDocument } from '../../models/page-tree';
import { advert, category, detail, map, pageTree, type Point, position, service, to } from '../shared/page-tree';
import { fartherTables, grounds, museums, sights, tavernas } from './places';

type Nodes = Parameters<typeof pageTree>[2];

/** What differs between the group's documents, which share one layout. */
interface Resort {
  readonly globals: Parameters<typeof pageTree>[0];
  /** Names its menu pages. */
  readonly slug: string;
  readonly root: number;
  readonly tiles: readonly [
    roomMenu: number,
    menus: number,
    care: number,
    events: number,
    tables: number,
    local: number,
    spa: number,
    kids: number,
    map: number,
  ];
  readonly flow: readonly [booking: number, stay: number, page: number];
  readonly menu?: Parameters<typeof pageTree>[1]['menu'];
  readonly points: readonly Point[];
  readonly nodes: Nodes;
}

const places = (title: string, points: readonly Point[], kind: 'resort' | 'area' = 'area') =>
  map(title, kind, [category(title, title.toLowerCase().replaceAll(' ', '_'), points, 'marker.png')]);

const resort = ({ globals, slug, root, tiles, flow, menu, points, nodes }: Resort): PageTreeDocument => {
  const [roomMenu, menus, care, events, tables, local, spa, kids, plan] = tiles;
  const [booking, stay, page] = flow;
  const photo = (subject: string) => `${subject}-${globals.hotelId}.jpg`;
  return pageTree(
    { bookingLinkEnabled: '1', ...globals },
    {
      id: root,
      tiles: [
        to(roomMenu, photo('breakfast')),
        to(menus, photo('dish')),
        care,
        to(events, photo('drinks')),
        tables,
        local,
        spa,
        kids,
        to(plan, photo('resort')),
      ],
      flowButtons: [booking, stay, to(page, 'star.png')],
      menu,
    },
    {
      [page]: detail(
        'The Zandrel way',
        [photo('pool')],
        'One host for your whole stay, bread from our own oven, and no bill to sign before you leave. We have kept to it since 1974.',
      ),
      [roomMenu]: advert('In-room dining', `https://menus.example/zandrel-${slug}/room.html`),
      [menus]: advert('Our menus', `https://menus.example/zandrel-${slug}/restaurants.html`),
      [care]: detail(
        'We care',
        [photo('lobby')],
        'A nurse is in the house from 09:00 to 17:00 and a doctor on call at all hours. Pools and drinking water are tested every morning.',
      ),
      [events]: service('calendar'),
      [tables]: detail('Book a table', [photo('restaurant')]),
      [local]: detail('Local discovery', [photo('excursion-village')]),
      [spa]: detail('Spa', [photo('massage')]),
      [kids]: detail('Children', [photo('kids-beach')]),
      [plan]: places('Resort map', points, 'resort'),
      [booking]: service('booking'),
      [stay]: service('myprofile', 'My stay'),
      ...nodes,
    },
  );
};

/** The side menu opens its contact prompt for exactly this caption. */
const askUs = advert('Ask a question', 'askaquestion');
const directions = service('directions', 'Directions');
const myTables = service('reservationrestaurant', 'My tables');
const legal = detail(
  'Legal notices',
  ['hotel-legal.jpg'],
  'This app is published by Zandrel Resorts S.A. Questions about your data go to <a href="mailto:privacy@zandrel.example">privacy@zandrel.example</a>.',
);
const helpMenu = (ask: number, notices: number, way: number) => [
  to(ask, 'help-circle-outline', 1),
  to(notices, 'alert-circle-outline', 2),
  to(way, 'car-outline', 3),
];

const nearSights = sights.slice(1, 8);

const palace = resort({
  globals: {
    hotelId: 1,
    hotelName: 'ZANDREL PALACE',
    ...position(36.880612, 27.284523),
    iPhoneappId: '+302242000100',
    androidId: 'guests@zandrel.example',
  },
  slug: 'palace',
  root: 7,
  tiles: [175, 176, 177, 178, 247, 191, 231, 232, 192],
  flow: [188, 189, 190],
  menu: helpMenu(236, 238, 237),
  points: [
    ...grounds,
    ...tavernas,
    ['Palm court', 36.88074, 27.28372],
    ['Ballroom', 36.88038, 27.28309],
    ['Library', 36.88083, 27.28321],
    ['Roof terrace', 36.88068, 27.28489],
    ['Indoor pool', 36.87998, 27.28311],
    ['Orange garden', 36.88164, 27.28352],
    ['Garden wing', 36.88187, 27.28419],
    ['Tower suites', 36.88057, 27.28612],
    ['Chapel', 36.88194, 27.28291],
    ['Jeweller', 36.88032, 27.28533],
  ],
  nodes: {
    236: askUs,
    237: directions,
    238: legal,
    187: map('Resort map', 'area', []),
    193: places('Places of interest', nearSights),
    194: places('Restaurants nearby', tavernas),
    195: places('Museums', museums),
    196: places('Places of interest', [['Old Town market', 36.89297, 27.28779], ...nearSights, ...museums, ...tavernas, ...fartherTables]),
  },
});

const sands = resort({
  globals: {
    hotelId: 2,
    hotelName: 'Zandrel Sands',
    ...position(36.880931, 27.284874),
    iPhoneappId: '+302242000120',
    androidId: 'sands@zandrel.example',
    loyalty: '1',
  },
  slug: 'sands',
  root: 14,
  tiles: [251, 252, 253, 326, 255, 257, 258, 259, 256],
  flow: [261, 262, 263],
  menu: [...helpMenu(264, 266, 265), to(330, 'restaurant-outline', 3)],
  points: grounds,
  nodes: {
    264: askUs,
    265: directions,
    266: legal,
    330: myTables,
    269: places('Places of interest', nearSights),
    270: places('Restaurants nearby', tavernas.slice(0, 2)),
    271: places('Museums', museums),
    272: places('Local discovery', [
      ...tavernas.slice(0, 1),
      ...nearSights,
      ...museums,
      ...fartherTables,
      ['Village of Pyrella', 36.84431, 27.15794],
      ['Zandrel Cove', 36.88034, 27.28398],
      ['Zandrel Marina', 36.88118, 27.28532],
      ...tavernas.slice(1, 2),
    ]),
  },
});

const coveItself: Point = ['Zandrel Cove', 36.880342, 27.283981];
const coveSights = sights.slice(1, 10);

const cove = resort({
  globals: { hotelId: 4, hotelName: 'Zandrel Cove', ...position(36.880342, 27.283981), loyalty: '1' },
  slug: 'cove',
  root: 80,
  tiles: [273, 274, 275, 327, 277, 278, 279, 280, 281],
  flow: [291, 292, 293],
  points: [
    ...grounds,
    ['Cove beach', 36.88241, 27.28548],
    ['Beach grill', 36.88214, 27.28583],
    ['Diving school', 36.88232, 27.28641],
    ['Swimming platform', 36.88251, 27.28472],
    ['Cliff bungalows', 36.88172, 27.28263],
    ['Quiet pool', 36.88136, 27.28298],
    ['Yoga deck', 36.88203, 27.28344],
    ['Towel hut', 36.88197, 27.28512],
    ['Ice-cream kiosk', 36.88168, 27.28557],
    coveItself,
  ],
  nodes: {
    303: places('Places of interest', [...coveSights, coveItself]),
    304: places('Restaurants nearby', [...tavernas, coveItself]),
    305: places('Museums', museums),
    306: places('Local discovery', [...coveSights, ...tavernas, ...museums, coveItself]),
  },
});

const townMuseums = museums.slice(0, 2);

const marina = resort({
  globals: { hotelId: 5, hotelName: 'Zandrel Marina', ...position(36.881183, 27.285321), loyalty: '1' },
  slug: 'marina',
  root: 127,
  tiles: [282, 283, 284, 328, 297, 298, 300, 301, 290],
  flow: [294, 295, 296],
  points: [
    ...grounds,
    ['Guest jetty', 36.88248, 27.28612],
    ['Sailing school', 36.88224, 27.28663],
    ['Yacht club', 36.88186, 27.28628],
    ['Oyster bar', 36.88203, 27.28559],
    ['Harbour suites', 36.88151, 27.28672],
    ['Lighthouse deck', 36.88253, 27.28718],
    ['Bicycle hire', 36.87948, 27.28512],
    ['Shuttle stop', 36.87882, 27.28534],
  ],
  nodes: {
    308: places('Places of interest', sights),
    309: places('Restaurants nearby', tavernas),
    310: places('Museums', townMuseums),
    311: places('Local discovery', [...tavernas, ...sights.slice(1, 9), ...townMuseums, ...sights.slice(9)]),
  },
});

const oliveGrove = resort({
  globals: {
    hotelId: 6,
    hotelName: 'ZANDREL GROVE',
    ...position(36.879874, 27.283652),
    iPhoneappId: '+30224200160',
    androidId: 'grove@zandrel.example',
  },
  slug: 'grove',
  root: 165,
  tiles: [209, 210, 227, 329, 249, 235, 233, 234, 225],
  flow: [228, 229, 227],
  menu: [to(312, 'share-social-outline', 1), to(331, 'restaurant-outline', 2)],
  points: [
    ...grounds,
    ['Olive press', 36.87958, 27.28231],
    ['Kitchen garden', 36.88027, 27.28224],
    ['Bread oven', 36.88072, 27.28267],
    ['Stone cottages', 36.88146, 27.28241],
    ['Cookery school', 36.88098, 27.28334],
    ['Beehives', 36.87889, 27.28207],
    ['The oldest olive tree', 36.87932, 27.28381],
  ],
  nodes: { 312: advert('Follow us', 'https://friends.example/zandrel'), 331: myTables },
});

/** The Terraces show the content of the Sands, name and position included, but have a reception of their own. */
const terraces = {
  ...sands,
  globals: { ...sands.globals, hotelId: 7, iPhoneappId: '+302242000170', androidId: 'terraces@zandrel.example' },
};

/** By property id. */
export const zandrel = {
  1: palace,
  2: sands,
  4: cove,
  5: marina,
  6: oliveGrove,
  7: terraces,
};
