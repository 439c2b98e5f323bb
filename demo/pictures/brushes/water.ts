import { type Art, HEIGHT, WIDTH } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { path, rect, times } from './line.ts';
import type { Sun } from './sky.ts';
import { noiseOf, texture } from './texture.ts';

/** Glints on the sun's way over the water: they grow and spread as they come nearer. */
export const glitter = (art: Art, x: number, top: number, bottom: number): string => {
  const glints = times(190, () => {
    const near = art.between(0.02, 1) ** 1.5;
    const spread = (art.between(-1, 1) + art.between(-1, 1) + art.between(-1, 1)) / 3;
    const width = (6 + 46 * near) * art.between(0.4, 1.2);
    const height = (1 + 5 * near) * art.between(0.6, 1.2);
    const [left, y] = [x + spread * (60 + 330 * near) - width / 2, top + (bottom - top) * near];
    return `M${left} ${y}q${width / 2} ${-height} ${width} 0q${-width / 2} ${height} ${-width} 0`;
  });
  return path(glints.join(''), art.down([art.c.sun, 1], [art.c.sun, 0.8], [art.c.sun, 0.35]));
};

/** Open water from the horizon down, in perspective. */
export const sea = (art: Art, horizon: number, sun: Sun, bottom = HEIGHT): string => {
  const { c } = art;
  const light = lighter(mix(c.far, c.horizon, 0.4), 0.2);
  const depth = bottom - horizon;
  // A strip of water in the distance lies calm.
  const calm = Math.min(1, depth / 400) ** 1.5;
  const noise = noiseOf(art);
  const waves = (across: number, down: number): number => {
    const far = 1 / (0.05 + down);
    return 0.5 + (noise((across - 0.5) * 5 * far + 40, far * 14, 3) - 0.5) * Math.min(2, 0.6 + down * 6) * calm;
  };
  return [
    rect(0, horizon, WIDTH, depth, art.down(mix(c.far, c.horizon, 0.25), mix(c.far, c.deep, 0.4), mix(c.far, c.deep, 0.75), c.deep)),
    texture(
      [0, horizon, WIDTH, depth],
      [130, 120],
      [
        [c.dark, 0.5],
        [c.dark, 0],
        [light, 0],
        [light, 0.75],
      ],
      waves,
    ),
    glitter(art, sun.x, horizon + 2, bottom),
  ].join('');
};
