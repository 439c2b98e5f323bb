/*
 * Holds the sights that the Brannock hotel trees show on their area maps and in their place lists.
 * A place is a tuple read by position: name, latitude, longitude, and then, where given, a
 * sentence, a picture and options such as the map pin. The guides group such tuples into titled
 * categories with places, while the plain Point arrays go into lists of their own. Places needed
 * in both forms are declared once as constants and put into each, so an edit shows up in both. The
 * tuples are built when the module loads, and hotels with the same guide receive the same array.
 */
import { places, type Point } from '../shared/page-tree';

/**
 * One options object shared by the first three city monuments, so changing it changes the pin
 * picture of all three. Places without a sixth element name no pin of their own.
 */
const landmark = { point: 'point_sightseeing.png' };

/** Port Aurel, the city of the Bay, the Palms and the Spa. */
export const cityGuide = [
  places('Monuments', [
    ['Sea Gate', 37.0147, -7.9349, 'Storks nest on the arch into the old town.', 'town-gate.jpg', landmark],
    ['Cathedral Tower', 37.0133, -7.9346, 'Climb 68 steps for a view of the lagoon.', 'church-tower.jpg', landmark],
    ['City Walls', 37.0121, -7.9338, 'The full circuit takes half an hour.', 'monument-walls.jpg', landmark],
    ['Bishop’s Palace', 37.0138, -7.9353, 'Its staircase is lined with blue tiles.', 'facade-tiles.jpg'],
    ['Navigators’ Column', 37.0162, -7.9356, 'Where the city meets in the evening.', 'monument-column.jpg'],
    ['Roman Villa', 37.0951, -7.9042, 'Fish mosaics swim round the old baths.', 'field-villa.jpg'],
    ['Tide Mill', 37.0098, -7.9231, 'Driven by the sea for three centuries.', 'mill-tide.jpg'],
  ]),
  places('Museums', [
    ['City Museum', 37.0128, -7.9335, 'From the Romans on, in a convent cloister.', 'museum-cloister.jpg'],
    ['Maritime Museum', 37.0171, -7.9372, 'Tuna boats, nets and ships in bottles.', 'harbour-tuna.jpg'],
    ['Tile Museum', 37.0189, -7.9318, 'Paint a tile of your own on Saturdays.', 'museum-tiles.jpg'],
    ['Science Centre', 37.0142, -7.9361, 'Touch pools and an earthquake table.', 'reef-science.jpg'],
    ['Cork Factory', 37.0262, -7.9254, 'From bark to bottle in forty minutes.', 'museum-cork.jpg'],
    ['Gallery of Modern Art', 37.0157, -7.9296, 'Free on the first Sunday of the month.', 'museum-modern.jpg'],
  ]),
  places('Attractions', [
    ['Market Hall', 37.0213, -7.9289, 'Fish, figs and almonds until two.', 'fruit-market.jpg'],
    ['Marina', 37.0158, -7.9366, 'Lagoon boats leave every hour.', 'harbour-marina.jpg'],
    ['Peacock Garden', 37.0143, -7.9265, 'Shade, a playground and twenty peacocks.', 'garden-peacocks.jpg'],
    ['Little Opera', 37.0186, -7.9311, 'Three hundred seats in red and gold.', 'music-opera.jpg'],
    ['Salt Pan Trail', 37.0181, -7.9762, 'A level walk among flamingos.', 'path-flamingos.jpg'],
    ['Hilltop Lookout', 37.0176, -7.9198, 'The place to be at sunset.', 'sunset-lookout.jpg'],
    ['Lantern Street', 37.0178, -7.9351, 'Wine bars and guitar music after ten.', 'evening-street.jpg'],
  ]),
  places('Islands', [
    ['Empty Island', 36.9664, -7.8742, 'One restaurant, one boardwalk, no houses.', 'island-empty.jpg'],
    ['Lighthouse Island', 36.9762, -7.8641, 'Forty minutes by ferry.', 'island-lighthouse.jpg'],
    ['Fishers’ Island', 36.9941, -7.8402, 'Sandy lanes and grilled sardines.', 'boat-sardines.jpg'],
    ['Seahorse Island', 37.0231, -7.8032, 'Snorkel over the sea grass with a guide.', 'snorkel-seahorses.jpg'],
  ]),
  places('Beaches', [
    ['City Beach', 37.0071, -7.9932, 'Bus 16 takes you there in twenty minutes.', 'beach-city.jpg'],
    ['Boardwalk Beach', 37.0252, -8.0221, 'Reached by a long wooden bridge.', 'pier-boardwalk.jpg'],
    ['Ochre Cliffs', 37.0521, -8.0712, 'They turn red in the evening sun.', 'cliff-ochre.jpg'],
    ['Anchor Beach', 37.0861, -7.6621, 'A hundred old anchors rest in the dunes.', 'beach-anchors.jpg'],
    ['Lagoon Sands', 37.0502, -7.7441, 'Warm, shallow and safe for children.', 'beach-kids.jpg'],
  ]),
];

/** Round Silvar, the inland town of the Pool Villas. */
export const hillGuide = [
  places('Monuments', [
    ['Red Castle', 37.191, -8.4379, 'Eleven sandstone towers above the town.', 'monument-castle.jpg'],
    ['Old Bridge', 37.1866, -8.4385, 'Five white arches, for walkers only.', 'town-bridge.jpg'],
    ['Travellers’ Cross', 37.1934, -8.4312, 'Carved like lace from a single stone.', 'monument-cross.jpg'],
    ['Town Gate', 37.1891, -8.4391, 'The library is in the room above it.', 'town-library.jpg'],
    ['Great Cistern', 37.1913, -8.4374, 'It held water for a whole year’s siege.', 'hammam-cistern.jpg'],
    ['Ridge Windmill', 37.2012, -8.4451, 'Its sails are set on feast days.', 'windmill-ridge.jpg'],
    ['Stone Circle', 37.2203, -8.3902, 'Older than the pyramids, among the almonds.', 'meadow-circle.jpg'],
  ]),
  places('Attractions', [
    ['Orange Market', 37.1876, -8.4398, 'Juice is pressed while you shop.', 'fruit-oranges.jpg'],
    ['Water Gardens', 37.1881, -8.4341, 'Fountains and palms beside the river.', 'garden-fountains.jpg'],
    ['Potters’ Yard', 37.1722, -8.4203, 'Try the wheel on weekday mornings.', 'village-potters.jpg'],
    ['Canal Walk', 37.1801, -8.4602, 'Six level kilometres through orange groves.', 'path-canal.jpg'],
  ]),
  places('Churches', [
    ['Old Cathedral', 37.1901, -8.4387, 'Crusaders lie under its red stone floor.', 'church-cathedral.jpg'],
    ['Chapel of Mercy', 37.1899, -8.4392, 'Known for its door carved with ropes.', 'church-mercy.jpg'],
    ['Martyrs’ Chapel', 37.1888, -8.4436, 'A cool, plain room on a shaded square.', 'church-square.jpg'],
  ]),
  places('Museums', [
    ['Well Museum', 37.1892, -8.4384, 'Built round a well with a spiral stair.', 'museum-well.jpg'],
    ['Cork Works', 37.1893, -8.4338, 'The machines still run once a day.', 'museum-machines.jpg'],
    ['Poets’ House', 37.1897, -8.4421, 'Readings and mint tea in the courtyard.', 'garden-poets.jpg'],
    ['Costume Museum', 37.2561, -8.2872, 'Country dress of two centuries.', 'museum-costume.jpg'],
  ]),
  places('Excursions', [
    ['River Cruise', 37.1862, -8.4412, 'Down to the sea with the tide, and back.', 'boat-river.jpg'],
    ['Mountain Springs', 37.2861, -8.5542, 'A spa village in a wooded ravine.', 'steam-springs.jpg'],
    ['Wine Estate', 37.2104, -8.4803, 'A cellar tour and lunch among the vines.', 'vineyard-lunch.jpg'],
    ['Sea Caves', 37.0881, -8.4262, 'Go early, before the wind gets up.', 'cove-caves.jpg'],
  ]),
  places('Beaches', [
    ['Arch Beach', 37.0903, -8.4121, 'Golden rocks, twenty minutes by car.', 'rock-arch.jpg'],
    ['Fishermen’s Beach', 37.1021, -8.3602, 'Painted boats and a long promenade.', 'beach-boats.jpg'],
  ]),
];

/**
 * Stands in the Monuments of coastGuide and again in coastHighlights. Typed as Point because a
 * bare array literal would be inferred as an array of mixed strings and numbers, and the positions
 * would be lost.
 */
const fort: Point = ['Moorish Fort', 37.3162, -8.8051, 'Ruined walls with a view of the whole valley.', 'hill-fort.jpg'];
/**
 * Appears under Attractions in coastGuide and in coastHighlights. Both hold this same tuple, so
 * its text and coordinates need changing only here.
 */
const cliffPath: Point = ['Fishermen’s Trail', 37.3301, -8.8602, 'A sandy path along the top of the cliffs.', 'cliff-trail.jpg'];
/**
 * Shared in the same way as the trail above: first the map category, then the highlights. It must
 * be declared before the two arrays, since they read it while the module loads.
 */
const windmill: Point = ['Working Windmill', 37.3621, -8.7992, 'The miller sells his flour on Fridays.', 'windmill-flour.jpg'];

/**
 * Passed whole as the Monasteries category and spread into coastHighlights. A third monastery
 * added here would therefore appear on the map and also at the end of the highlights.
 */
const monasteries: Point[] = [
  ['Monastery of the Cape', 37.3241, -8.8741, 'Monks kept a fire burning here for ships.', 'monastery-cape.jpg'],
  ['Magnolia Convent', 37.3151, -8.7602, 'A giant tree shades the ruined cloister.', 'garden-magnolia.jpg'],
];

/** The west coast round the Village. */
export const coastGuide = [
  places('Monuments', [fort, ['Harbour Battery', 37.2961, -8.8722, 'Built against pirates in 1635.', 'monument-battery.jpg']]),
  places('Museums', [
    ['Farm Museum', 37.3171, -8.8037, 'Ploughs, looms and a one-room cottage.', 'museum-farm.jpg'],
    ['Painter’s House', 37.3178, -8.8046, 'Left just as he lived in it.', 'museum-painter.jpg'],
  ]),
  places('Beaches', [
    ['Mulberry Beach', 37.3521, -8.8432, 'Choose between the river and the waves.', 'beach-river.jpg'],
    ['Bright Hill Beach', 37.3411, -8.8521, 'Rock pools to explore at low tide.', 'rock-pools.jpg'],
    ['Needle Bay', 37.2931, -8.8652, 'The surfers’ favourite, under black cliffs.', 'bay-needle.jpg'],
    ['Fig Valley', 37.2471, -8.8671, 'Bring a picnic: there is nothing but sand.', 'beach-figs.jpg'],
    ['Border Beach', 37.4411, -8.7972, 'A river curls right round it.', 'cove-border.jpg'],
    ['Great Dune', 37.1981, -8.9012, 'Three kilometres of open shore.', 'beach-dune.jpg'],
  ]),
  places('Attractions', [
    cliffPath,
    windmill,
    ['Farmers’ Market', 37.3161, -8.8021, 'Sweet potatoes and goat’s cheese on Saturdays.', 'fruit-farmers.jpg'],
    ['Donkey Sanctuary', 37.3402, -8.7871, 'Take one for a walk in the hills.', 'meadow-donkeys.jpg'],
    ['Stork Rocks', 37.3102, -8.8731, 'Storks nest on stacks above the surf.', 'rock-storks.jpg'],
  ]),
  places('Monasteries', monasteries),
];

/**
 * Feeds the list "Not to be missed" of Brannock Village. Order matters at the top: hotelTree takes
 * the picture of the first point, here village-white.jpg, for the link to the list. The hamlet
 * stands only here and not in coastGuide, so the area map of the Village does not get it, and it
 * brings its own pin picture. The other five entries come from the shared constants.
 */
export const coastHighlights: Point[] = [
  ['Pedra Alva', 37.1402, -8.8611, 'A white hamlet, rebuilt house by house.', 'village-white.jpg', { point: 'point_villages.png' }],
  fort,
  cliffPath,
  windmill,
  ...monasteries,
];

/**
 * Used twice by Brannock Harbour: as a map category in harbourGuide and as the place list
 * "Beaches". The first entry lends its picture, beach-half-moon.jpg, to the link to that list, so
 * putting another beach first changes the link as well.
 */
export const harbourBeaches: Point[] = [
  ['Half Moon Beach', 37.1071, -8.6602, 'Four kilometres of sand, across the footbridge.', 'beach-half-moon.jpg'],
  ['Two Hundred Steps', 37.0872, -8.6691, 'A tiny cove that is worth the climb back.', 'cove-steps.jpg'],
];

/**
 * Goes by two titles: "Attractions" on the area map and "Sights" in the concierge's list. The link
 * to the list shows harbour-fort.jpg, the picture of the first entry.
 */
export const harbourSights: Point[] = [
  ['Harbour Fort', 37.0988, -8.6696, 'Cross the drawbridge for the view from the roof.', 'harbour-fort.jpg'],
  ['Gilded Church', 37.0996, -8.6716, 'Carved and gilded from floor to ceiling.', 'church-gilded.jpg'],
  ['Lighthouse Point', 37.0811, -8.6694, 'Arches and grottoes, best seen by boat.', 'cliff-grottoes.jpg'],
];

/**
 * Wraps the two arrays above as map categories without copying their entries by hand, which keeps
 * the map and the place lists of Brannock Harbour in step. It has to follow them, because places
 * is called at load time and a const cannot be read before its declaration.
 */
export const harbourGuide = [places('Beaches', harbourBeaches), places('Attractions', harbourSights)];
