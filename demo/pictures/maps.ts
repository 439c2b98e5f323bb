import { embeddedIn } from '../resort/embedded.ts';
import { treeOf } from '../resort/page-tree.ts';
import { setOf } from '../resort/sets.ts';
import { brand } from './brand.ts';
import { diceOf } from './dice.ts';
import { icon } from './icons.ts';
import { plan } from './plan.ts';

/** Strong enough for streets and for satellite imagery. */
const PIN_COLOURS = ['#c8402f', '#1f6fb5', '#8a3fa8', '#b85c00', '#0b7d78', '#b82e6b'] as const;

const svg = (width: number, height: number, drawing: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMax">${drawing}</svg>`;

const inset = (file: string, colour: string, x: number, y: number, size: number): string =>
  icon(file, colour).replace('width="96" height="96"', `x="${x}" y="${y}" width="${size}" height="${size}"`);

/** A drop with a white rim, whose tip stays at the bottom in either size of pin. */
const pin = (colour: string, sign: string): string =>
  svg(
    25,
    30,
    `<path d="M12.5 29C8 24 1 19 1 12.5a11.5 11.5 0 0 1 23 0C24 19 17 24 12.5 29z" fill="${colour}" stroke="#fff" stroke-width="1.5"/>${sign}`,
  );

/** The plan that a set lays over its map under this file name, drawn around the places of its trees. */
const planOf = (property: string, file: string): string | undefined => {
  const set = setOf(property);
  const own = Object.values(set.map?.resortMapData ?? {}).find(({ imageName }) => imageName === file);
  const box = file === 'map.png' ? set.map?.resortMapCoordinates : own?.coordinates;
  if (!box) return undefined;
  const places = [treeOf(1, property), ...embeddedIn(set).map(({ document }) => document)]
    .flatMap(({ screens_data }) => Object.values(screens_data))
    .flatMap((node) => (node.class === 'SuperMap' ? node.categories.flatMap(({ pois }) => pois) : []));
  return plan(box, places);
};

/** Draws a picture of the map folder: a plan, a control, a category or else a pin. */
export const mapPicture = (property: string, file: string): string => {
  const { primary } = brand(property);
  if (file.includes('icon')) return icon(file, primary);
  if (/^(cat_|radar|navigation)/.test(file)) {
    return svg(50, 50, `<circle cx="25" cy="25" r="25" fill="#fff"/>${inset(file, primary, 10, 10, 30)}`);
  }
  if (file === 'placeholder.png') return pin(PIN_COLOURS[0], '<circle cx="12.5" cy="12.5" r="4.5" fill="#fff"/>');
  if (file === 'pointArrow.png') return pin(PIN_COLOURS[1], inset('profile', '#fff', 5.5, 5, 14));
  const subject = file.replace('point_', '');
  return planOf(property, file) ?? pin(diceOf(subject).pick(PIN_COLOURS), inset(subject, '#fff', 5.5, 5.5, 14));
};
