import { crc32, deflateSync } from 'node:zlib';
import type { Art, Stop } from '../art.ts';
import { mix } from '../colour.ts';

const chunk = (type: string, data: Buffer): Buffer => {
  const body = Buffer.concat([Buffer.from(type), data]);
  const [size, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, sum]);
};

export type Box = readonly [x: number, y: number, width: number, height: number];

/** How fine the steps of a texture are. */
const LEVELS = 160;

const parts = (stop: Stop): readonly [colour: string, opacity: number] => (typeof stop === 'string' ? [stop, 1] : stop);

const between = (shades: readonly Stop[], share: number): { rgb: number[]; opacity: number } => {
  const at = share * (shades.length - 1);
  const [from = '#000000', to = from] = shades.slice(Math.floor(at), Math.floor(at) + 2);
  const [[colour, opacity], [nextColour, nextOpacity]] = [parts(from), parts(to)];
  const mixed = mix(colour, nextColour, at % 1);
  return { rgb: [1, 3, 5].map((i) => parseInt(mixed.slice(i, i + 2), 16)), opacity: opacity + (nextOpacity - opacity) * (at % 1) };
};

/** Smooth noise between 0 and 1, without a grid to be seen: octaves of waves that a hash of their place sets off. */
export const noiseOf = (art: Art): ((x: number, y: number, octaves?: number) => number) => {
  const seed = Math.floor(art.between(1, 1e6));
  const corner = (x: number, y: number): number => {
    let mixed = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ seed;
    mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 4294967296;
  };
  const ease = (t: number): number => t * t * t * (t * (6 * t - 15) + 10);
  const single = (x: number, y: number): number => {
    const [left, top] = [Math.floor(x), Math.floor(y)];
    const [across, down] = [ease(x - left), ease(y - top)];
    const above = corner(left, top) * (1 - across) + corner(left + 1, top) * across;
    const below = corner(left, top + 1) * (1 - across) + corner(left + 1, top + 1) * across;
    return above * (1 - down) + below * down;
  };
  return (x, y, octaves = 4) => {
    let [sum, weight, total] = [0, 1, 0];
    for (let octave = 0; octave < octaves; octave++) {
      sum += weight * single(x * 2 ** octave + 17 * octave, y * 2 ** octave + 31 * octave);
      total += weight;
      weight /= 2;
    }
    return sum / total;
  };
};

/**
 * Lays shades over a box, chosen at each place by the level that the function gives (0 the first, 1 the last; across and down run from 0 to 1).
 * It travels as a small picture that the browser smooths, which paints far faster than a filter.
 */
export const texture = (
  [x, y, width, height]: Box,
  [columns, rows]: readonly [number, number],
  shades: readonly Stop[],
  level: (across: number, down: number) => number,
): string => {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(columns);
  header.writeUInt32BE(rows, 4);
  header.set([8, 3], 8);
  const pixels = Buffer.alloc((columns + 1) * rows);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const share = Math.min(1, Math.max(0, level(column / (columns - 1), row / (rows - 1))));
      pixels[row * (columns + 1) + column + 1] = Math.round(share * (LEVELS - 1));
    }
  }
  const palette = Array.from({ length: LEVELS }, (_, i) => between(shades, i / (LEVELS - 1)));
  const png = Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(({ rgb }) => rgb))),
    chunk('tRNS', Buffer.from(palette.map(({ opacity }) => Math.round(opacity * 255)))),
    chunk('IDAT', deflateSync(pixels, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="none" href="data:image/png;base64,${png.toString('base64')}"/>`;
};
