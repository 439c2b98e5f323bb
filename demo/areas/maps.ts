import type { Area } from './area.ts';

const SIZE = 256;
/** The one sea runs from west to east, north of Calverin Resort: its shore's row and its width in tiles at zoom 15. All else is land. */
const COAST = { at: 12954.8, sea: 24 };

const LAYERS = {
  tiles: { land: '#eceee4', street: '#fff', sea: '#b9d6e0', shore: '#f6efd9', fields: [] },
  satellite: { land: '#4c5c3a', street: '#8d8a74', sea: '#17455c', shore: '#c9bd98', fields: ['#3d5232', '#5a683f', '#6f6f47', '#465a38'] },
} as const;

type Point = readonly [x: number, y: number];

/** A deterministic pseudo-random number from 0 to 1 for a grid point. */
const noise = (level: number, x: number, y: number): number => {
  const wave = Math.sin(level * 53.7 + x * 127.1 + y * 311.7) * 43758.5453;
  return wave - Math.floor(wave);
};

/** Draws a tile of an invented country: streets of three sizes that meet those of the next tile, and the sea. */
const tile = (layer: keyof typeof LAYERS, zoom: number, column: number, row: number): string => {
  const colours = LAYERS[layer];
  /** An intersection of the street grid that has 2 ** depth fields along each side of a tile. */
  const crossing = (depth: number, x: number, y: number): Point => {
    const fields = 2 ** depth;
    const toPixel = (at: number, tile: number, seed: number) =>
      (((at + 0.6 * noise(zoom + depth, x + seed, y)) / fields - tile) * SIZE).toFixed(1);
    return [Number(toPixel(x, column, 0)), Number(toPixel(y, row, 0.5))];
  };
  const streets = (depth: number, width: number): string => {
    const lines: string[] = [];
    const crops: string[] = [];
    const fields = 2 ** depth;
    for (let x = column * fields - 1; x <= (column + 1) * fields; x++) {
      for (let y = row * fields - 1; y <= (row + 1) * fields; y++) {
        const [from, east, south] = [crossing(depth, x, y), crossing(depth, x + 1, y), crossing(depth, x, y + 1)].map((at) => at.join(' '));
        lines.push(`M${from}L${east}M${from}L${south}`);
        // Fields lie between the smallest streets.
        const fill = depth === 2 && colours.fields[Math.floor(noise(zoom, x, y) * colours.fields.length)];
        if (fill) crops.push(`<path d="M${from}L${east} ${crossing(depth, x + 1, y + 1).join(' ')} ${south}z" fill="${fill}"/>`);
      }
    }
    return `${crops.join('')}<path d="${lines.join('')}" stroke="${colours.street}" stroke-width="${width}" stroke-linecap="round"/>`;
  };

  const scale = 2 ** (15 - zoom);
  const coast = (x: number, shift: number): Point => {
    const at = (column + x / SIZE) * scale;
    const bays = 0.5 * Math.sin(at * 2.1) + 0.9 * Math.sin(at * 0.43) + 4 * Math.sin(at * 0.07 + 1);
    return [x, Math.round(((COAST.at + bays + shift) / scale - row) * SIZE)];
  };
  // One step beyond each side, so that the shore's line doesn't run along the tile's edge.
  const steps = Array.from({ length: 19 }, (_, i) => (i - 1) * (SIZE / 16));
  const shore = [...steps.map((x) => coast(x, 0)), ...steps.reverse().map((x) => coast(x, -COAST.sea))].join(' ');

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" fill="none"><path d="M0 0h256v256H0z" fill="${colours.land}"/>${streets(2, 2)}${streets(1, 4)}${streets(0, 7)}<polygon points="${shore}" fill="${colours.sea}" stroke="${colours.shore}" stroke-width="5"/></svg>`;
};

/** Street and satellite tiles for maps. */
export const maps: Area = (server) => {
  for (const layer of ['tiles', 'satellite'] as const) {
    server.get(`/backend/outside/${layer}/:zoom/:column/:row`, (c) => {
      const part = (name: string) => parseInt(c.req.param(name) ?? '', 10);
      const svg = tile(layer, part('zoom'), part('column'), part('row'));
      return c.body(svg, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
    });
  }
};
