/** `day` counts from today. An invisible facility has no button for the general reservation form. */
const excursion = (
  id: number,
  foreignId: string,
  name: string,
  day: number,
  price: number,
  image: string,
  subtitle: string,
  text: string,
) => ({ id, foreignId, name, day, price, image, subtitle, description: `<p>${text}</p>`, invisible: true });

/** The shore excursions, by port. Pictures are file names. */
export const excursionGroups = [
  {
    name: 'Thermia',
    subtitle: 'The crater bay',
    image: 'cove-crater.jpg',
    facilities: [
      excursion(
        1101,
        'THE01',
        'Hot springs by kayak',
        1,
        55,
        'cove-springs.jpg',
        'Three hours',
        'Paddle across the crater and swim where the sea is warm.',
      ),
      excursion(
        1102,
        'THE02',
        'Sunset under sail',
        1,
        85,
        'sailing-sunset.jpg',
        'Two hours',
        'Twelve guests, one wooden ketch and a glass of the island’s wine.',
      ),
      excursion(
        1103,
        'THE03',
        'Windmills on foot',
        1,
        29,
        'windmills-walk.jpg',
        'Half a day',
        'An easy walk along the rim, with a stop at the last working mill.',
      ),
    ],
  },
  {
    name: 'The Blue Islets',
    subtitle: 'Bays without a road',
    image: 'boat-island.jpg',
    facilities: [
      excursion(1104, 'BLU01', 'Island by boat', 2, 70, 'boat-island.jpg', 'Half a day', 'A wooden boat, two bays, and lunch on board.'),
    ],
  },
  {
    name: 'Kastrelli',
    subtitle: 'The old town and its hills',
    image: 'village-kastrelli.jpg',
    facilities: [
      excursion(
        1105,
        'KAS01',
        'Old town and market',
        3,
        35,
        'village-market.jpg',
        'Three hours',
        'Lanes, chapels and a tasting at the covered market.',
      ),
      excursion(
        1106,
        'KAS02',
        'Vineyards in the hills',
        3,
        90,
        'vineyard-hills.jpg',
        'Afternoon',
        'Two family wineries, six glasses, and a view of the ship.',
      ),
    ],
  },
];

/**
 * The groups flattened into one list, in port order, for lookups that don't care about the port.
 * The entries are the same objects as in the groups, so a change to one shows in both. The cruise
 * statement finds a tour code here by comparing the name with a booking's title; names must
 * therefore stay unique and equal to the titles that bookings carry, or the code comes out
 * undefined.
 */
export const excursions = excursionGroups.flatMap(({ facilities }) => facilities);

/**
 * Holds a foreignId, not the numeric id: it is the one of excursion 1102, "Sunset under sail".
 * That excursion stays in both lists above, so code that offers places has to compare against this
 * value itself.
 */
export const SOLD_OUT = 'THE02';
