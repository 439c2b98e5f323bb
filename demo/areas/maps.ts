import type { Area } from './area.ts';

const SIZE = 256;
/** The one sea runs from west to east, north of Calverin Resort: its shore's row and its width in tiles at zoom 15. All else is land. */
const COAST = { at: 12954.8, sea: 24 };

type Point = readonly [x: number, y: number];

/** A deterministic pseudo-random number from 0 to 1 for a grid point. */
const noise = (level: number, x: number, y: number): number => {
  const wave = Math.sin(level * 53.7 + x * 127.1 + y * 311.7) * 43758.5453;
  return wave - Math.floor(wave);
};

/** Draws a tile of an invented country: streets of three sizes that meet those of the next tile, and the sea. */
const tile = (zoom: number, column: number, row: number): string => {
  /** An intersection of the street grid that has 2 ** depth fields along each side of a tile. */
  const crossing = (depth: number, x: number, y: number): Point => {
    const fields = 2 ** depth;
    const toPixel = (at: number, tile: number, seed: number) =>
      (((at + 0.6 * noise(zoom + depth, x + seed, y)) / fields - tile) * SIZE).toFixed(1);
    return [Number(toPixel(x, column, 0)), Number(toPixel(y, row, 0.5))];
  };
  const streets = (depth: number, width: number): string => {
    const lines: string[] = [];
    const fields = 2 ** depth;
    for (let x = column * fields - 1; x <= (column + 1) * fields; x++) {
      for (let y = row * fields - 1; y <= (row + 1) * fields; y++) {
        const from = crossing(depth, x, y).join(' ');
        lines.push(`M${from}L${crossing(depth, x + 1, y).join(' ')}M${from}L${crossing(depth, x, y + 1).join(' ')}`);
      }
    }
    return `<path d="${lines.join('')}" stroke="#fff" stroke-width="${width}" stroke-linecap="round"/>`;
  };

  const scale = 2 ** (15 - zoom);
  const coast = (x: number, shift: number): Point => {
    const at = (column + x / SIZE) * scale;
    const bays = 0.5 * Math.sin(at * 2.1) + 0.9 * Math.sin(at * 0.43) + 4 * Math.sin(at * 0.07 + 1);
    return [x, Math.round(((COAST.at + bays + shift) / scale - row) * SIZE)];
  };
  const steps = Array.from({ length: 17 }, (_, i) => i * (SIZE / 16));
  const shore = [...steps.map((x) => coast(x, 0)), ...steps.reverse().map((x) => coast(x, -COAST.sea))].join(' ');

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" fill="none"><path d="M0 0h256v256H0z" fill="#eceee4"/>${streets(2, 2)}${streets(1, 4)}${streets(0, 7)}<polygon points="${shore}" fill="#b9d6e0" stroke="#f6efd9" stroke-width="5"/></svg>`;
};

/** Tiles for maps. */
export const maps: Area = (server) => {
  server.get('/backend/outside/tiles/:zoom/:column/:row', (c) => {
    const [zoom, column, row] = ['zoom', 'column', 'row'].map((name) => parseInt(c.req.param(name) ?? '', 10)) as [number, number, number];
    return c.body(tile(zoom, column, row), 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
  });
};
