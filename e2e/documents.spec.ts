import { iconOf } from '../demo/pictures/icons.ts';
import { speaksOf } from '../demo/pictures/scenes/index.ts';
import { drawnPictures, embeddedIn, linksOf, nodeLinksOf } from '../demo/resort/embedded.ts';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import type { MapRecord } from '../src/app/configurations/model';
import { captionOf, type PageTreeDocument, pictureName, rootOf, type SuperMapNode } from '../src/app/models/page-tree';
import { expect, test } from './app.ts';

type Nodes = [lists: number, details: number, services: number, adverts: number, galleries: number];

/** A set with the keys of its document, the document's `hotelId`, its nodes per class, and each map's points per category. */
const DOCUMENTS: [path: string, hotelId: number, nodes: Nodes, maps: Record<number, number[]>][] = [
  ['Harrowdel', 1, [3, 8, 12, 2, 0], { 30: [] }],
  ['Pirrel/en', 1, [6, 1, 1, 0, 1], { 4: [3, 4, 3, 5] }],
  ['Pirrel/gr', 1, [6, 1, 1, 0, 1], { 4: [3, 4, 3, 5] }],
  ['Zandrel/1', 1, [0, 7, 4, 3, 0], { 187: [], 192: [25], 193: [7], 194: [3], 195: [3], 196: [17] }],
  ['Zandrel/2', 2, [0, 7, 5, 3, 0], { 256: [12], 269: [7], 270: [2], 271: [3], 272: [18] }],
  ['Zandrel/4', 4, [0, 6, 3, 2, 0], { 281: [22], 303: [10], 304: [4], 305: [3], 306: [16] }],
  ['Zandrel/5', 5, [0, 6, 3, 2, 0], { 290: [20], 308: [14], 309: [3], 310: [2], 311: [18] }],
  ['Zandrel/6', 6, [0, 5, 4, 3, 0], { 225: [19] }],
  ['Zandrel/7', 7, [0, 7, 5, 3, 0], { 256: [12], 269: [7], 270: [2], 271: [3], 272: [18] }],
];

/** Node ids that a set's records name although none of its documents has them. */
const ABSENT: [PropertyName, ...number[]][] = [
  //
];

const embedded = (Object.keys(sets) as PropertyName[]).flatMap((name) =>
  embeddedIn(sets[name]).map(({ keys, document }) => ({ name, path: [name, ...keys].join('/'), document })),
);

const mapsOf = ({ globals, screens_data }: PageTreeDocument): SuperMapNode[] => [
  ...(globals.supermap ? [globals.supermap] : []),
  ...Object.values(screens_data).filter((node) => node.class === 'SuperMap'),
];

const pointsOf = ({ categories }: SuperMapNode) => categories.flatMap(({ pois }) => pois);

/** Ids of the nodes without a caption, and of the pages with neither a text nor a product. */
const bareNodes = (document: PageTreeDocument): string[] => {
  const linked = nodeLinksOf(document).map(({ node }) => String(node));
  return Object.entries(document.screens_data)
    .filter(([id, node]) => {
      if (node.class === 'Service') return !node.titleHTML5;
      return (node.class !== 'Root' && !captionOf(node)) || (node.class === 'FinalView' && !node.text.length && !linked.includes(id));
    })
    .map(([id]) => id);
};

/** The pictures and icons whose names say nothing that the local back end can draw. */
const undrawable = (document: PageTreeDocument): string[] => {
  const links = linksOf(document);
  const points = mapsOf(document).flatMap(pointsOf);
  const photos = [
    ...rootOf(document)!.imagebg,
    ...links.flatMap(({ area, file }) => (area === 'icon' ? [] : file)),
    ...Object.values(document.screens_data).flatMap((node) => ('images' in node ? node.images : [])),
    ...points.flatMap(({ image }) => image),
  ];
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
    const centre = [Number(lat || points[0]?.latitude), Number(lon || points[0]?.longitude)] as const;
    const resortBox = record.resortMapData?.[hotelId]?.coordinates ?? record.resortMapCoordinates;
    const box = map.ResortMap ? resortBox : map.PoiMap ? record.poiMapOverlayCoordinates : undefined;
    const isInside = (value: string, axis: 0 | 1) => {
      const [a, b] = box ? [box[0][axis], box[1][axis]] : [centre[axis] - 0.5, centre[axis] + 0.5];
      return (Number(value) - a) * (Number(value) - b) < 0;
    };
    return points.filter(({ latitude, longitude }) => !isInside(latitude, 0) || !isInside(longitude, 1)).map(({ title }) => title);
  });

test('every embedded document is in the table', () => {
  expect(embedded.map(({ path }) => path).sort()).toEqual(DOCUMENTS.map(([path]) => path).sort());
});

for (const [path, hotelId, nodes, maps] of DOCUMENTS) {
  test(`${path} has its id, nodes and points, and sound content`, () => {
    const { name, document } = embedded.find((entry) => entry.path === path)!;
    const count = (kind: string) => Object.values(document.screens_data).filter((node) => node.class === kind).length;
    const hosts = JSON.stringify(document).match(/(?<=https?:\/\/|\w@)[\w.-]*\w/g) ?? [];

    expect({
      hotelId: document.globals.hotelId,
      nodes: ['Root', 'ScrollView', 'FinalView', 'Service', 'Advert', 'ImgView'].map(count),
      maps: Object.fromEntries(mapsOf(document).map(({ id, categories }) => [id, categories.map(({ pois }) => pois.length)])),
      bareNodes: bareNodes(document),
      undrawable: undrawable(document),
      strayPoints: strayPoints(document, sets[name].map),
      realHosts: hosts.filter((host) => !host.endsWith('.example')),
    }).toEqual({ hotelId, nodes: [1, ...nodes], maps, bareNodes: [], undrawable: [], strayPoints: [], realHosts: [] });
  });
}

for (const name of new Set(embedded.map(({ name }) => name))) {
  test(`${name} has the nodes that its records name, and no lettered picture with two names`, () => {
    const { global, map } = sets[name];
    const named = [global.defaultFeedback, global.serviceIdsForCustomNavigation, Object.keys(global.dictionary ?? {}), map?.superMapId];
    const held = embeddedIn(sets[name]).flatMap(({ document }) => [
      ...Object.keys(document.screens_data).map(Number),
      ...mapsOf(document).map(({ id }) => id),
    ]);
    const absent = named.flat().flatMap((id) => (id && !held.includes(Number(id)) ? Number(id) : []));
    expect(absent).toEqual(ABSENT.find(([set]) => set === name)?.slice(1) ?? []);

    const pictures = drawnPictures(properties[name].hotelName);
    const drawn = new Map(pictures);
    expect(pictures.filter(([path, picture]) => drawn.get(path) !== picture)).toEqual([]);
  });
}
