/*
 * Draws a plan of the grounds for a box of two corners given as latitude and longitude. Places are
 * turned into spots in the plan's own units, thinned out where they crowd, and joined by paths;
 * trees fill what is left. All chance comes from one dice seeded by the box, so the order of the
 * draws is part of the result.
 */
import type { OverlayBox } from '../../src/app/configurations/model';
import type { PageTreePoi } from '../../src/app/models/page-tree.ts';
import { type Dice, diceOf } from './dice.ts';
import { meanings } from './words.ts';

/**
 * The plan's width in its own units; the height follows from the box.
 */
const WIDTH = 1000;

interface Spot {
  readonly x: number;
  readonly y: number;
  readonly kind: keyof typeof FEATURES;
}

const distance = (a: Omit<Spot, 'kind'>, b: Spot): number => Math.hypot(a.x - b.x, a.y - b.y);

const parasols = (y: number): string =>
  [-27, -9, 9, 27].map((x) => `<circle cx="${x}" cy="${y}" r="6" fill="#fff" stroke="#e08d6d" stroke-width="3"/>`).join('');

/** What stands at a place, drawn around the origin. */
const FEATURES = {
  house: (dice: Dice): string => {
    const [w, h] = [dice.between(22, 32), dice.between(13, 17)];
    // A roof of two halves that meet at y = 0, the lower one darker. The sizes w and h are halves:
    // a w of 30 gives a house 60 wide.
    const half = (y: number, fill: string) => `<rect x="${-w}" y="${y}" width="${2 * w}" height="${h}" fill="${fill}"/>`;
    return `<rect x="${-w - 6}" y="${-h - 6}" width="${2 * w + 12}" height="${2 * h + 12}" rx="6" fill="#f7f1e1"/>${half(-h, '#e5a583')}${half(0, '#cf8663')}`;
  },
  pool: (): string =>
    `<rect x="-44" y="-26" width="88" height="62" rx="12" fill="#f7f1e1"/><rect x="-36" y="-18" width="72" height="32" rx="10" fill="#6cc3dc"/>${parasols(25)}`,
  beach: (): string =>
    `<ellipse rx="78" ry="52" fill="#f3e2b3"/><ellipse cy="22" rx="56" ry="24" fill="#8fd3e0" stroke="#fff" stroke-width="3"/>${parasols(-22)}`,
  court: (): string =>
    '<rect x="-38" y="-22" width="76" height="44" rx="4" fill="#d98b62"/><path d="M-32-16h64v32h-64zM0-16v32M-17 0h34" fill="none" stroke="#fff" stroke-width="2"/>',
};

const featureOf = meanings<Exclude<Spot['kind'], 'house'>>({
  pool: 'pool piscine',
  beach: 'beach sands cove plage',
  court: 'tennis court sport',
});

/** Joins each spot to the nearest one before it, from the middle outwards. */
const paths = (spots: readonly Spot[]): string =>
  spots
    .slice(1)
    .map((spot, i) => {
      // The spots before this one include at least the middle, so the search never starts empty.
      // Every spot is thus connected with the middle.
      const from = spots.slice(0, i + 1).reduce((a, b) => (distance(spot, b) < distance(spot, a) ? b : a));
      // Bends the path by moving its control point sideways from the midpoint by a sixth of the
      // distance: from 0,0 to 60,0 it lies at 30,-10.
      const bend = [(from.x + spot.x) / 2 + (spot.y - from.y) / 6, (from.y + spot.y) / 2 - (spot.x - from.x) / 6];
      return `M${from.x} ${from.y}Q${bend.join(' ')} ${spot.x} ${spot.y}`;
    })
    .join('');

/** Draws the plan of the grounds in a box: a house, a pool, a beach or a court at each place, with paths and trees between. */
export const plan = (box: OverlayBox, places: readonly PageTreePoi[]): string => {
  // The corners may come in either order.
  const [north, south] = [Math.max(box[0][0], box[1][0]), Math.min(box[0][0], box[1][0])];
  const [east, west] = [Math.max(box[0][1], box[1][1]), Math.min(box[0][1], box[1][1])];
  // A degree of longitude is shorter than one of latitude away from the equator, hence the cosine.
  // A box of 0.01 by 0.01 degrees at 60 north becomes 1000 wide and 2000 high.
  const height = Math.round((WIDTH * (north - south)) / (east - west) / Math.cos((north * Math.PI) / 180));
  const dice = diceOf(box.join());

  const middle: Spot = { x: WIDTH / 2, y: height / 2, kind: 'house' };
  // Latitude grows upwards but y downwards, so y is measured from the north. Places outside the
  // box, or whose coordinates are no numbers, fail the comparisons and drop out. Sorting comes
  // before the thinning, so of two spots within 62 units the one nearer the middle stays; the
  // house in the middle always does.
  const spots = places
    .map(({ title, latitude, longitude }): Spot => ({
      x: (WIDTH * (Number(longitude) - west)) / (east - west),
      y: (height * (north - Number(latitude))) / (north - south),
      kind: featureOf(title) ?? 'house',
    }))
    .filter(({ x, y }) => x > 0 && x < WIDTH && y > 0 && y < height)
    .sort((a, b) => distance(a, middle) - distance(b, middle))
    // Rooms share a house.
    .reduce((kept, spot) => (kept.every((other) => distance(spot, other) > 62) ? [...kept, spot] : kept), [middle]);

  // All 320 positions are drawn before any tree is dropped, so another place on the map removes
  // trees but moves none.
  const trees = Array.from({ length: 320 }, () => ({ x: dice.between(40, WIDTH - 40), y: dice.between(40, height - 40) }))
    .filter((tree) => spots.every((spot) => distance(tree, spot) > 70))
    .map(({ x, y }) => `<circle cx="${x}" cy="${y}" r="${dice.between(8, 17)}" fill="${dice.pick(['#a3c78f', '#8fba82', '#b5d29b'])}"/>`);
  const features = spots.map(
    ({ x, y, kind }) => `<g transform="translate(${x} ${y}) rotate(${dice.between(-18, 18)})">${FEATURES[kind](dice)}</g>`,
  );

  // Paths cover trees, and houses cover the ends of the paths.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${height}" preserveAspectRatio="none"><rect x="6" y="6" width="${WIDTH - 12}" height="${height - 12}" rx="70" fill="#d3e5bd" stroke="#8fba82" stroke-width="10"/>${trees.join('')}<path d="${paths(spots)}" fill="none" stroke="#f7f1e1" stroke-width="11" stroke-linecap="round"/>${features.join('')}</svg>`;
};
