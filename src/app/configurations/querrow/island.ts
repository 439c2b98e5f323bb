/*
 * Keeps the content that is the same for hotels on one island: places as points, and ready pages
 * such as Wi-Fi and doctor. A page tree puts these pages under ids of its own. islandMap assembles
 * the points into map categories and leaves room for what a single hotel adds, while contact
 * builds a page from a mailbox name.
 */
import type { PoiCategory } from '../../models/page-tree';
import { detail, map, places, type Point } from '../shared/page-tree';

// What the group's hotels, all on one island, say alike.

export const sandyBeaches: Point[] = [
  ['Lambrini', 36.9092, 27.2768, 'Three kilometres of sand, with a cycle path from town.', 'beach-long.jpg'],
  ['Tigaria', 36.8921, 27.1842, 'Shallow and warm: the island’s beach for small children.', 'beach-kids.jpg'],
  ['Marmarenia', 36.8768, 27.1449, 'Dunes and cedars, and kites on windy afternoons.', 'beach-dunes.jpg'],
  ['Mastiha Bay', 36.8471, 27.0752, 'White sand beside a small ferry harbour.', 'beach-umbrellas.jpg'],
  ['Chryssoula', 36.7638, 27.0261, 'Bubbles rise from the sea bed, a few steps out.', 'beach-gold.jpg'],
];

/**
 * Kept apart from the sandy beaches so that either can be used alone; islandMap joins both under
 * Beaches, the five sandy ones first and then these four.
 */
export const coves: Point[] = [
  ['Agios Fokion', 36.8562, 27.3451, 'Black pebbles and deep, clear water.', 'cove-black.jpg'],
  ['Zesta Nera', 36.8461, 27.3169, 'A hot spring fills a rock pool by the sea. Go at dusk.', 'cliff-spring.jpg'],
  ['Kamila', 36.7531, 27.0049, 'A tiny bay under a rock shaped like a camel.', 'cove-camel.jpg'],
  ['Limnaki', 36.7772, 26.9568, 'Two sheltered bays, with a fish taverna between them.', 'cove-twin.jpg'],
];

/**
 * islandMap copies these before adding moreSights, so the additions of one hotel do not leak into
 * this array.
 */
export const sights: Point[] = [
  ['Castle of the Tides', 36.8951, 27.2908, 'Walk the walls above the harbour. Closed on Tuesdays.', 'harbour-castle.jpg'],
  ['The Healers’ Terraces', 36.8756, 27.2571, 'An ancient sanctuary on three levels, among cypresses.', 'hill-temple.jpg'],
  ['Alykia Salt Lake', 36.8849, 27.1688, 'Flamingos winter here and stay until May.', 'field-lake.jpg'],
  ['Old Pylaros', 36.8372, 27.1891, 'A deserted town with a fortress, half an hour uphill.', 'village-ruins.jpg'],
  ['Miller Stamatis’ Mill', 36.8092, 27.0979, 'The last working windmill. Try the bread.', 'windmill-sails.jpg'],
  ['Peacock Wood', 36.7931, 27.0648, 'Shady paths, and a hundred tame peacocks.', 'garden-wood.jpg'],
];

/**
 * Not exported, so other modules get the villages through islandMap alone.
 */
const villages: Point[] = [
  ['Ziara', 36.8452, 27.2049, 'The highest village, where everyone comes for the sunset.', 'sunset-roofs.jpg'],
  ['Asfendra', 36.8513, 27.2108, 'Stone lanes, a blue church and one coffee house.', 'church-blue.jpg'],
  ['Kefalari', 36.7451, 26.9591, 'Honey and thyme, at the island’s far end.', 'village-cape.jpg'],
];

/** The map of the island, with a hotel's further categories and sights. */
export const islandMap = (more: readonly PoiCategory[] = [], moreSights: readonly Point[] = []) =>
  map('Island map', 'area', [
    places('Beaches', [...sandyBeaches, ...coves]),
    places('Sights', [...sights, ...moreSights]),
    places('Villages', villages),
    ...more,
  ]);

/**
 * The mailbox is the part before the at sign, and goes into both the link and the visible text, so
 * pass the bare name, such as beach.
 */
export const contact = (mailbox: string) =>
  detail(
    'Contact',
    ['reception.jpg'],
    `Reception never closes: dial 0, or write to <a href="mailto:${mailbox}@querrow.example">${mailbox}@querrow.example</a>.`,
  );

/**
 * Built once on import, so the trees that use it hold the same object; a change made in place
 * would show in them all.
 */
export const wifi = detail('Wi-Fi', ['lobby-lounge.jpg'], 'Choose the network “Querrow Guest” and enter your room number. It is free.');

export const doctor = detail(
  'Doctor',
  ['garden-herbs.jpg'],
  'Dial 0 at any hour, and a doctor comes to your room. In an emergency call 112.',
);

export const sustainability = detail(
  'Our green promise',
  ['olive-grove.jpg'],
  'The sun heats our water, our gardens drink what we recycle, and most of what we cook is grown on the island.',
);
