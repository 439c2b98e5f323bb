import { type Art, WIDTH } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { faint, line, oval, rect, times } from './line.ts';
import { noiseOf, texture } from './texture.ts';

/** Where the sun stands: within every crop. */
export interface Sun {
  readonly x: number;
  readonly y: number;
}

export const sunOver = (art: Art, horizon: number): Sun => ({ x: art.between(430, 790), y: horizon - art.between(50, 130) });

const stars = (art: Art, horizon: number): string =>
  line(times(60, () => `M${art.between(0, WIDTH)} ${art.between(0, 1) ** 1.6 * horizon * 0.8}h0`).join(''), '#fff', 2, faint(0.55));

/** Clouds in the perspective of the sky: small and flat at the horizon, wide above. */
const clouds = (art: Art, horizon: number, share: number): string => {
  const noise = noiseOf(art);
  const density = (across: number, down: number): number => {
    const far = 1 / (1.12 - down);
    const [x, y] = [(across - 0.5) * 3 * far + 50, 2.6 * far];
    const bend = noise(x * 0.7, y * 0.7 + 9, 3);
    const cover = noise(x + bend * 2.2, y * 1.5 + bend * 1.6, 5);
    return Math.min(1, Math.max(0, (cover - 0.72 + share * 0.5) * 4.5)) * Math.min(1, (1 - down) * 4);
  };
  const { c } = art;
  const light = lighter(c.horizon, c.night ? 0 : 0.5);
  return texture([0, 0, WIDTH, horizon], [150, 70], [[light, 0], [light, 0.85], mix(light, c.zenith, 0.35)], density);
};

/** The sky down to the horizon, with the sun, its light and clouds over the given share of it. */
export const sky = (art: Art, horizon: number, sun: Sun): string => {
  const cloudy = art.between(0.2, 0.6);
  const { c } = art;
  return [
    rect(0, 0, WIDTH, horizon + 2, art.down(c.zenith, mix(c.zenith, c.sky, 0.6), c.sky, mix(c.sky, c.horizon, 0.6), c.horizon)),
    c.night ? stars(art, horizon) : '',
    oval(sun.x, sun.y, 640, 430, art.glow([c.sun, 0.8], [c.sun, 0.3], [c.sun, 0.08], [c.sun, 0])),
    clouds(art, horizon, cloudy),
    oval(sun.x, sun.y, 90, 90, art.glow(c.sun, c.sun, [c.sun, 0.3], [c.sun, 0.08], [c.sun, 0])),
  ].join('');
};
