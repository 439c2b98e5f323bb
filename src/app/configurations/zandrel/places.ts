import type { Point } from '../shared/page-tree';

/** What every Zandrel resort has; the group draws all its grounds on one plan. */
export const grounds: readonly Point[] = [
  ['Reception', 36.88062, 27.28451],
  ['Main restaurant', 36.88091, 27.28402],
  ['Lobby bar', 36.88049, 27.28418],
  ['Main pool', 36.88128, 27.28476],
  ['Pool bar', 36.88142, 27.28521],
  ['Spa', 36.88011, 27.28347],
  ['Gym', 36.87992, 27.28372],
  ['Kids’ club', 36.88103, 27.28594],
  ['Tennis court', 36.87921, 27.28296],
  ['Open-air theatre', 36.87974, 27.28568],
  ['Mini market', 36.88021, 27.28497],
  ['Car park', 36.87897, 27.28463],
];

export const sights: readonly Point[] = [
  ['Castle gate', 36.89402, 27.29051],
  ['Castle of the Tides', 36.89418, 27.29063],
  ['Temple of the Winds', 36.87763, 27.28212],
  ['Flamingo lagoon', 36.88294, 27.17148],
  ['Velassi hot springs', 36.88412, 27.28704],
  ['Peacock wood', 36.79071, 27.06633],
  ['Orvani, the sunset village', 36.84548, 27.20489],
  ['Deserted town of Palvira', 36.83397, 27.18214],
  ['Mill of Antivara', 36.80946, 27.09783],
  ['Basilica by the sea', 36.74791, 26.98932],
  ['Summit of Mount Kerava', 36.83372, 27.21716],
  ['Honey farm of Melira', 36.76244, 27.00571],
  ['Triandel vineyards', 36.87127, 27.20093],
  ['Cave of the White Rock', 36.71158, 26.97864],
];

export const museums: readonly Point[] = [
  [
    'Museum of the Island',
    36.89331,
    27.28812,
    'Statues, coins and a floor of dolphins. Open 08:30 to 15:30, closed on Tuesdays.',
    'town-museum.jpg',
  ],
  ['The Roman House', 36.88976, 27.28864, 'Thirty rooms around three courtyards. Open daily from 09:00 to 19:00.', 'garden-courtyard.jpg'],
  [
    'Farmhouse museum',
    36.81023,
    27.09894,
    'A home as it was in 1900. Open 10:00 to 16:00; groups call +30 22420 00140.',
    'village-farmhouse.jpg',
  ],
];

/** The three at the gate. */
export const tavernas: readonly Point[] = [
  ['Taverna Almira', 36.88231, 27.28232],
  ['The Blue Shutter', 36.87884, 27.28691],
  ['Nikandra’s kitchen', 36.88218, 27.28704],
];

export const fartherTables: readonly Point[] = [
  ['Fishermen’s Table', 36.85041, 27.07526],
  ['Under the Walnut', 36.84512, 27.20537],
  ['The Old Press', 36.84473, 27.15861],
];
