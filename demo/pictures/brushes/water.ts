import { type Art, HEIGHT, WIDTH } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { faint, path, rect } from './line.ts';
import type { Sun } from './sky.ts';

/** The sun's way over the water, which widens as it comes nearer. */
export const glitter = (art: Art, x: number, top: number, bottom: number, colour = art.c.sun): string => {
  const depth = bottom - top;
  const way = (half: number, spread: number): string => `M${x - half} ${top}h${2 * half}L${x + spread} ${bottom}H${x - spread}z`;
  return [
    path(way(60, 330), art.down([colour, 0.5], [colour, 0.16], [colour, 0]), faint(0.6)),
    path(way(46, 190), art.down([colour, 1], [colour, 0.9], [colour, 0.45]), art.patches(9, 3000 / Math.sqrt(depth), 0.42, 7, 2)),
  ].join('');
};

/** Open water from the horizon down, its ripples growing as they come nearer. */
export const sea = (art: Art, horizon: number, sun: Sun, bottom = HEIGHT): string => {
  const { c } = art;
  const light = lighter(mix(c.far, c.horizon, 0.4), 0.2);
  const depth = bottom - horizon;
  return [
    rect(0, horizon, WIDTH, depth, art.down(mix(c.far, c.horizon, 0.25), mix(c.far, c.deep, 0.4), mix(c.far, c.deep, 0.75), c.deep)),
    rect(0, horizon, WIDTH, depth * 0.5, art.down([light, 0.7], [light, 0.5], [light, 0]), art.patches(8, 130, 0.4, 4)),
    rect(0, horizon + depth * 0.15, WIDTH, depth * 0.85, art.down([light, 0], [light, 0.4], [light, 0.3]), art.patches(3.5, 40, 0.42, 4)),
    rect(
      0,
      horizon + depth * 0.15,
      WIDTH,
      depth * 0.85,
      art.down([c.dark, 0], [c.dark, 0.3], [c.dark, 0.45]),
      art.patches(3, 32, 0.4, 4, 2),
    ),
    glitter(art, sun.x, horizon, bottom),
  ].join('');
};
