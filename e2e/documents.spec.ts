/*
 * Compares the page trees embedded in the configuration sets with a hand-kept table and with the
 * sets' own records. The embedded documents are gathered once while the file loads, and the tests
 * are generated from that list and from DOCUMENTS. One test holds the two lists against each
 * other, one per row looks into a document, and one per set checks the node ids in its records and
 * its drawn pictures. The functions in between return lists of offenders, so an empty list means
 * sound and a failure names what is wrong.
 */
import { iconOf } from '../demo/pictures/icons.ts';
import { speaksOf } from '../demo/pictures/scenes/index.ts';
import { drawnPictures, embeddedIn, linksOf, nodeLinksOf } from '../demo/resort/embedded.ts';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import type { MapRecord } from '../src/app/configurations/model';
import { captionOf, type PageTreeDocument, pictureName, rootOf, type SuperMapNode } from '../src/app/models/page-tree';
import { expect, test } from './app.ts';

/**
 * The order has to match the list of classes counted in the test per row. Root is left out,
 * because the test puts a 1 in front: [4, 6, 8, 7, 0] is compared as [1, 4, 6, 8, 7, 0].
 */
type Nodes = [lists: number, details: number, services: number, adverts: number, galleries: number];

/**
 * A set with the keys of its document, the document's `hotelId`, its nodes per class, and each map's points per category.
 * `'real'` ends the row of a hotel's own content: it leads to real hosts, and the names of its pictures tell the local back end nothing.
 */
const DOCUMENTS: [
  path: PropertyName | `${PropertyName}/${string}`,
  hotelId: number,
  nodes: Nodes,
  maps: Record<number, number[]>,
  content?: 'real',
][] = [
  ['Brannock/2', 2, [4, 6, 8, 7, 0], { 131: [7, 4, 3, 4, 4, 2] }],
  ['Brannock/3', 3, [6, 5, 8, 9, 0], { 104: [7, 6, 7, 4, 5] }],
  ['Brannock/4', 4, [5, 5, 8, 9, 0], { 163: [7, 6, 7, 4, 5] }],
  ['Brannock/5', 5, [5, 6, 8, 5, 0], { 192: [2, 2, 6, 5, 2] }],
  ['Brannock/6', 6, [5, 5, 8, 9, 0], { 209: [7, 6, 7, 4, 5] }],
  ['Brannock/7', 7, [6, 6, 8, 11, 0], { 443: [2, 3] }],
  ['Brisquel/en', 1, [2, 13, 3, 10, 0], { 31: [35, 13] }],
  ['Brisquel/fr', 1, [3, 7, 10, 9, 0], { 31: [35, 13] }],
  ['Corvessa', 1, [2, 5, 7, 3, 1], {}],
  ['CostaLusandroNew/4', 4, [1, 13, 1, 0, 0], {}],
  ['CostaLusandroNew/5', 5, [1, 13, 1, 0, 0], {}],
  ['Dessarine/de', 1, [3, 11, 12, 3, 0], { 43: [] }],
  ['Dessarine/en', 1, [3, 10, 10, 5, 0], { 50: [54] }],
  ['Dessarine/fr', 1, [3, 11, 12, 3, 0], { 43: [] }],
  ['Feldra', 1, [0, 5, 1, 0, 0], { 13: [135, 10] }],
  ['Gorvath', 1, [14, 13, 7, 9, 0], { 95: [26, 6, 4, 5, 8, 13, 5, 2, 2, 2], 104: [4, 3] }],
  ['Halvesk', 3, [6, 3, 4, 1, 0], { 224: [56, 6], 238: [25, 6, 4, 5, 8, 13, 4, 2, 2, 1] }],
  ['Harrowdel', 1, [3, 8, 12, 2, 0], { 30: [] }],
  ['LusandroResidences/7', 7, [4, 16, 0, 0, 0], {}],
  ['mirandelCollection', 2, [5, 7, 11, 4, 0], { 138: [14, 5, 13] }],
  ['Nurbain/1/bg', 1, [4, 14, 12, 4, 0], { 25: [5, 4, 3, 1] }],
  ['Nurbain/1/en', 1, [4, 14, 12, 4, 0], { 25: [5, 4, 3, 1] }],
  ['Nurbain/2/bg', 2, [6, 11, 13, 2, 0], { 42: [6, 9, 5, 3] }],
  ['Nurbain/2/en', 2, [6, 11, 13, 2, 0], { 42: [6, 9, 5, 3] }],
  ['Ombrith', 1, [5, 4, 10, 7, 1], { 38: [20, 3] }],
  ['Pemmory', 1, [4, 12, 4, 3, 0], {}],
  ['Pirrel/en', 1, [6, 1, 1, 0, 1], { 4: [3, 4, 3, 5] }],
  ['Pirrel/gr', 1, [6, 1, 1, 0, 1], { 4: [3, 4, 3, 5] }],
  ['Quellis', 2, [7, 7, 3, 8, 0], { 70: [21, 15, 10, 6, 6] }],
  ['Querrow/2', 2, [5, 14, 10, 0, 0], { 203: [45] }],
  ['Querrow/3', 3, [11, 20, 10, 0, 1], { 273: [19, 3], 274: [9, 6, 3] }],
  ['Querrow/4', 4, [8, 22, 10, 0, 1], { 313: [9, 8, 3, 5], 341: [6] }],
  ['Selvarin/en', 1, [4, 15, 10, 4, 0], { 47: [5, 28] }],
  ['Selvarin/kk', 1, [4, 15, 10, 4, 0], { 47: [5, 28] }],
  ['Selvarin/ru', 1, [4, 15, 10, 4, 0], { 47: [5, 28] }],
  ['Silvanu', 1, [0, 2, 3, 0, 0], { 35: [6, 14, 18, 11, 16, 3, 13, 5, 4] }],
  ['Tamsora', 2, [14, 8, 2, 10, 0], { 126: [10, 10, 10, 10, 10, 10, 10, 3, 3, 3] }],
  ['Toldevin/1', 1, [2, 7, 13, 3, 0], { 23: [], 27: [] }],
  ['Toldevin/3', 3, [0, 3, 0, 0, 0], { 37: [23, 7, 3, 1, 1, 1, 1, 1] }],
  ['TravenDemo', 1, [2, 2, 16, 1, 0], { 63: [56] }],
  ['Trevallo/en', 1, [0, 5, 1, 0, 0], {}],
  ['Trevallo/gr', 1, [0, 5, 1, 0, 0], {}],
  ['Valquin', 1, [0, 0, 1, 1, 0], {}],
  ['VazerEduz', 1, [2, 2, 18, 3, 0], { 63: [56], 73: [56] }],
  ['Veltrano/1', 1, [1, 8, 9, 0, 0], { 97: [7, 9, 10, 12] }],
  ['Veltrano/2', 4, [2, 9, 9, 0, 0], { 182: [7, 11, 9, 15] }],
  ['Veltrano/3', 3, [2, 8, 10, 0, 0], { 149: [9, 17, 13, 7] }],
  ['Veltrano/4', 4, [2, 9, 9, 0, 0], { 182: [7, 11, 9, 15] }],
  ['Veltrano/5', 5, [1, 7, 9, 0, 0], { 208: [7, 7, 7, 7] }],
  ['Veltrano/6', 3, [2, 8, 10, 0, 0], { 149: [9, 17, 13, 7] }],
  ['VeltranoStaff/1', 1, [0, 1, 0, 0, 0], {}],
  ['VeltranoStaff/2', 2, [0, 1, 0, 0, 0], {}],
  ['VeltranoStaff/3', 3, [0, 1, 0, 0, 0], {}],
  ['Wendrel/en', 1, [2, 7, 3, 5, 0], {}],
  ['Wendrel/gr', 1, [2, 7, 3, 5, 0], {}],
  ['Wystra', 1, [4, 8, 3, 9, 0], { 57: [22, 15, 3] }],
  ['Yavrel', 7, [1, 11, 0, 1, 0], { 319: [5, 5, 5, 10] }],
  ['Zandrel/1', 1, [0, 7, 4, 3, 0], { 187: [], 192: [25], 193: [7], 194: [3], 195: [3], 196: [17] }],
  ['Zandrel/2', 2, [0, 7, 5, 3, 0], { 256: [12], 269: [7], 270: [2], 271: [3], 272: [18] }],
  ['Zandrel/4', 4, [0, 6, 3, 2, 0], { 281: [22], 303: [10], 304: [4], 305: [3], 306: [16] }],
  ['Zandrel/5', 5, [0, 6, 3, 2, 0], { 290: [20], 308: [14], 309: [3], 310: [2], 311: [18] }],
  ['Zandrel/6', 6, [0, 5, 4, 3, 0], { 225: [19] }],
  ['Zandrel/7', 7, [0, 7, 5, 3, 0], { 256: [12], 269: [7], 270: [2], 271: [3], 272: [18] }],
];

/** Node ids that a set's records name although none of its documents has them. */
const ABSENT: [PropertyName, ...number[]][] = [
  ['Brannock', 25, 295, 41, 57, 9],
  ['CostaLusandroNew', 120],
  ['Pemmory', 14, 23],
  ['TravenDemo', 5],
  ['Veltrano', 134, 244],
];

/**
 * The path is the set's name followed by the keys that lead to the document, so the keys 1 and bg
 * in Nurbain give "Nurbain/1/bg". A set that is itself one document has no keys and keeps its bare
 * name, like Corvessa.
 */
const embedded = (Object.keys(sets) as PropertyName[]).flatMap((name) =>
  embeddedIn(sets[name]).map(({ keys, document }) => ({ name, path: [name, ...keys].join('/'), document })),
);

/**
 * A map may sit in the globals or among the nodes, and a document can have several, so both places
 * are read.
 */
const mapsOf = ({ globals, screens_data }: PageTreeDocument): SuperMapNode[] => [
  ...(globals.supermap ? [globals.supermap] : []),
  ...Object.values(screens_data).filter((node) => node.class === 'SuperMap'),
];

const pointsOf = ({ categories }: SuperMapNode) => categories.flatMap(({ pois }) => pois);

/** Ids of the nodes without a caption, and of invented pages with neither a text nor a product. */
const bareNodes = (document: PageTreeDocument, isReal: boolean): string[] => {
  // The keys of screens_data are strings, so the ids are turned into strings before they are
  // compared.
  const linked = nodeLinksOf(document).map(({ node }) => String(node));
  return Object.entries(document.screens_data)
    .filter(([id, node]) => {
      // A service is judged by its titleHTML5 alone and never reaches the checks below.
      if (node.class === 'Service') return !node.titleHTML5;
      // A page without text still has something to show if nodeLinksOf names it.
      const isEmpty = node.class === 'FinalView' && !node.text.length && !linked.includes(id);
      // The root needs no caption. Real content is excused from the check for empty pages, but not
      // from the one for captions.
      return (node.class !== 'Root' && !captionOf(node)) || (isEmpty && !isReal);
    })
    .map(([id]) => id);
};

/** The pictures and icons whose names say nothing that the local back end can draw. */
const undrawable = (document: PageTreeDocument): string[] => {
  const links = linksOf(document);
  const points = mapsOf(document).flatMap(pointsOf);
  // Collects the photographs from four places: the root's backgrounds, the links other than icons,
  // the nodes' images and the map points. The root has to exist, or this throws.
  const photos = [
    ...rootOf(document)!.imagebg,
    ...links.flatMap(({ area, file }) => (area === 'icon' ? [] : file)),
    ...Object.values(document.screens_data).flatMap((node) => ('images' in node ? node.images : [])),
    ...points.flatMap(({ image }) => image),
  ];
  // A photograph without a picture name is passed over, since there is nothing to draw. Icons are
  // looked up separately and reported with the title of their link, which makes them easier to
  // find.
  return [
    ...photos.filter((file) => pictureName(file) && !speaksOf(file)),
    ...links.filter(({ area, file }) => area === 'icon' && !iconOf(file)).map(({ link, file }) => `icon "${file}" of ${link.title}`),
  ];
};

/** The points outside their map's overlay or, without one, more than half a degree from the property. */
const strayPoints = (document: PageTreeDocument, record: MapRecord = {}): string[] =>
  mapsOf(document).flatMap((map) => {
    const { hotelId, lat, lon } = document.globals;
    const points = pointsOf(map);
    // Without a position of its own, the property is taken to be where the map's first point is. A
    // map with no points leaves the centre undefined in effect, but then there is nothing to test
    // either.
    const centre = [Number(lat || points[0]?.latitude), Number(lon || points[0]?.longitude)] as const;
    // The box of the particular hotel goes before the one that the set shares.
    const resortBox = record.resortMapData?.[hotelId]?.coordinates ?? record.resortMapCoordinates;
    // A map that is of neither kind, or whose record has no coordinates, has no box and is
    // measured from the centre instead.
    const box = map.ResortMap ? resortBox : map.PoiMap ? record.poiMapOverlayCoordinates : undefined;
    const isInside = (value: string, axis: 0 | 1) => {
      const [a, b] = box ? [box[0][axis], box[1][axis]] : [centre[axis] - 0.5, centre[axis] + 0.5];
      // The product is negative only strictly between the two bounds, whichever is the larger, so
      // the corners may come in either order. Between 10 and 11, the value 10.4 gives 0.4 × -0.6,
      // inside, and 11.2 gives 1.2 × 0.2, outside. A point on the edge, or a value that is no
      // number, counts as stray.
      return (Number(value) - a) * (Number(value) - b) < 0;
    };
    return points.filter(({ latitude, longitude }) => !isInside(latitude, 0) || !isInside(longitude, 1)).map(({ title }) => title);
  });

test('every embedded document is in the table', () => {
  // Both lists are sorted, so the order of the rows is free, while a missing, additional or
  // doubled path fails.
  expect(embedded.map(({ path }) => path).sort()).toEqual(DOCUMENTS.map(([path]): string => path).sort());
});

for (const [path, hotelId, nodes, maps, content] of DOCUMENTS) {
  test(`${path} has its id, nodes and points, and sound content`, () => {
    // A row without a document makes this line throw; the test above then shows which path is at
    // odds.
    const { name, document } = embedded.find((entry) => entry.path === path)!;
    const isReal = content === 'real';
    const count = (kind: string) => Object.values(document.screens_data).filter((node) => node.class === kind).length;
    // Finds the host after a web address's slashes or a mail address's @. It ends in a word
    // character, so a full stop that closes a sentence isn't taken along. The ending .example is
    // reserved and can't belong to a real host.
    const hosts = JSON.stringify(document).match(/(?<=https?:\/\/|\w@)[\w.-]*\w/g) ?? [];

    // Puts the findings into one object, so a failure shows them side by side. The maps are keyed
    // by id and may come in any order, but the counts of their categories must follow the
    // document's order.
    expect(
      {
        hotelId: document.globals.hotelId,
        nodes: ['Root', 'ScrollView', 'FinalView', 'Service', 'Advert', 'ImgView'].map(count),
        maps: Object.fromEntries(mapsOf(document).map(({ id, categories }) => [id, categories.map(({ pois }) => pois.length)])),
        bareNodes: bareNodes(document, isReal),
        undrawable: isReal ? [] : undrawable(document),
        strayPoints: strayPoints(document, sets[name].map),
        realHosts: isReal ? [] : hosts.filter((host) => !host.endsWith('.example')),
      },
      `If the page tree of ${path} is right, its row in DOCUMENTS isn’t`,
    ).toEqual({ hotelId, nodes: [1, ...nodes], maps, bareNodes: [], undrawable: [], strayPoints: [], realHosts: [] });
  });
}

// A set with several documents occurs several times in the list, and two tests of the same title
// would clash.
for (const name of new Set(embedded.map(({ name }) => name))) {
  test(`${name} has the nodes that its records name, and no lettered picture with two names`, () => {
    const { global, map } = sets[name];
    const named = [global.defaultFeedback, global.serviceIdsForCustomNavigation, Object.keys(global.dictionary ?? {}), map?.superMapId];
    // Ids are gathered across the set's documents, so a record is satisfied if one of them has the
    // node. The maps are added because one kept in the globals is not among the nodes.
    const held = embeddedIn(sets[name]).flatMap(({ document }) => [
      ...Object.keys(document.screens_data).map(Number),
      ...mapsOf(document).map(({ id }) => id),
    ]);
    // The records hold single ids, lists or nothing, and some ids are strings. flat() evens out
    // the lists, Number() the types, and empty entries are skipped.
    const absent = named.flat().flatMap((id) => (id && !held.includes(Number(id)) ? Number(id) : []));
    // The comparison minds the order, so a row of ABSENT lists its ids as the records yield them.
    // A set without a row must have none missing.
    expect(absent).toEqual(ABSENT.find(([set]) => set === name)?.slice(1) ?? []);

    const pictures = drawnPictures(properties[name].hotelName);
    // For a path that occurs twice the Map keeps the later picture. The pairs A and B for one path
    // leave B, so A is reported, while the same picture twice passes.
    const drawn = new Map(pictures);
    expect(pictures.filter(([path, picture]) => drawn.get(path) !== picture)).toEqual([]);
  });
}
