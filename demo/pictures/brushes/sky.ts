import { type Art, WIDTH } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { faint, line, oval, rect, times } from './line.ts';

/** Where the sun stands: within every crop. */
export interface Sun {
  readonly x: number;
  readonly y: number;
}

export const sunOver = (art: Art, horizon: number): Sun => ({ x: art.between(430, 790), y: horizon - art.between(50, 130) });

const stars = (art: Art, horizon: number): string =>
  line(times(60, () => `M${art.between(0, WIDTH)} ${art.between(0, 1) ** 1.6 * horizon * 0.8}h0`).join(''), '#fff', 2, faint(0.55));

/** The sky down to the horizon, with the sun, its light and clouds over the given share of it. */
export const sky = (art: Art, horizon: number, sun: Sun, clouds = art.between(0.2, 0.5)): string => {
  const { c } = art;
  const late = c.night;
  const lit = art.down([lighter(c.sky, 0.5), 0.5], [lighter(c.horizon, late ? 0 : 0.55), 0.95], [lighter(c.horizon, 0.3), 0.5]);
  const under = art.down([c.zenith, 0], [mix(c.zenith, c.haze, 0.6), 0.55], [c.haze, 0]);
  return [
    rect(0, 0, WIDTH, horizon + 2, art.down(c.zenith, mix(c.zenith, c.sky, 0.6), c.sky, mix(c.sky, c.horizon, 0.6), c.horizon)),
    late ? stars(art, horizon) : '',
    oval(sun.x, sun.y, 640, 430, art.glow([c.sun, 0.8], [c.sun, 0.3], [c.sun, 0.08], [c.sun, 0])),
    rect(0, 0, WIDTH, horizon, under, art.patches(1.8, 7, clouds * 0.8, 3)),
    rect(0, 0, WIDTH, horizon, lit, art.patches(2, 7, clouds, 3.2, 5)),
    oval(sun.x, sun.y, 90, 90, art.glow(c.sun, c.sun, [c.sun, 0.3], [c.sun, 0.08], [c.sun, 0])),
  ].join('');
};
