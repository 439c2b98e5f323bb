import type { Art } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { faint, line, oval, rect, times } from './line.ts';
import { type Box, noiseOf, texture } from './texture.ts';

/** The web of light in shallow water. */
export const caustics = (art: Art, box: Box, scale: number, strength: number, fromAfar = false): string => {
  const noise = noiseOf(art);
  return texture(
    box,
    [240, 180],
    [
      ['#ffffff', 0],
      ['#ffffff', strength],
    ],
    (x, y) => {
      const far = fromAfar ? 1 / (0.14 + y) : 1;
      const [across, down] = [(x - 0.5) * scale * far + 30, (fromAfar ? 2.2 * far : y * 0.8) * scale];
      const bend = noise(across * 0.5, down * 0.5, 2) * 1.6;
      return (1 - Math.abs(2 * noise(across + bend, down + bend, 1) - 1)) ** 9 * (fromAfar ? Math.min(1, y * 3) : 1);
    },
  );
};

/** Boards that run from left to right. */
export const boards = (art: Art, [x, y, width, height]: Box, count: number, wood = art.c.wood): string => {
  const noise = noiseOf(art);
  const { c } = art;
  const seams = times(count - 1, (i) => `M${x} ${y + ((i + 1) * height) / count}h${width}`).join('');
  return (
    texture([x, y, width, height], [70, 260], [mix(wood, c.dark, 0.45), wood, lighter(wood, 0.22)], (across, down) => {
      const board = Math.floor(down * count);
      return 0.15 + 0.7 * noise(across * 3 + board * 9, down * count * 9, 4) + 0.35 * (noise(board * 3.7, 5, 1) - 0.5);
    }) + line(seams, c.dark, 3, faint(0.5))
  );
};

/** Stone or plaster: a colour with a little life in it. */
export const stone = (art: Art, box: Box, colour: string, strength = 0.25, scale = 14): string => {
  const noise = noiseOf(art);
  return texture(
    box,
    [150, 110],
    [mix(colour, art.c.dark, strength), colour, lighter(colour, strength)],
    (x, y) => noise(x * scale, y * scale * 0.75, 5) * 1.6 - 0.3,
  );
};

/** Lamps and leaves out of focus. */
export const bokeh = (art: Art, count: number, top: number, bottom: number, ...colours: readonly [string, ...string[]]): string =>
  times(count, () => {
    const [radius, colour] = [art.between(16, 58), art.pick(colours)];
    return oval(
      art.between(0, 1200),
      art.between(top, bottom),
      radius,
      radius,
      art.glow([colour, 0.26], [colour, 0.28], [colour, 0.32], [colour, 0.3], [colour, 0]),
    );
  }).join('');

export const flame = (art: Art, x: number, y: number, size: number): string => {
  const { lamp } = art.c;
  return (
    oval(x, y, size * 7, size * 7, art.glow([lamp, 0.55], [lamp, 0.16], [lamp, 0])) +
    `<path d="M${x} ${y - size * 1.6}Q${x + size * 0.9} ${y} ${x} ${y + size * 0.6}Q${x - size * 0.9} ${y} ${x} ${y - size * 1.6}z" fill="${art.down('#fff6dc', lamp, '#f0a04a')}"/>`
  );
};

export const floor = (art: Art, horizon: number, colour: string): string => {
  const lines = times(15, (i) => `M${600 + (i - 7) * 30} ${horizon}L${600 + (i - 7) * 260} 900`).join('');
  const across = times(6, (i) => `M0 ${horizon + (900 - horizon) * (0.05 + (i / 6) ** 1.8)}h1200`).join('');
  return (
    rect(0, horizon, 1200, 900 - horizon, art.down(mix(colour, art.c.shade, 0.3), colour, lighter(colour, 0.1))) +
    line(lines + across, art.c.shade, 2, faint(0.45))
  );
};
