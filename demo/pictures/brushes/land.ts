import { type Art, WIDTH } from '../art.ts';
import { mix } from '../colour.ts';
import { curve, path, times, type Point } from './line.ts';

/** A colour as it looks from afar: 0 is near, 1 is lost in the haze. */
export const distant = (art: Art, colour: string, distance: number): string => mix(colour, art.c.haze, distance);

/** A line of hills from x to x, standing on the base line. */
export const hills = (art: Art, base: number, height: number, distance: number, from = -40, to = WIDTH + 40): string => {
  const [phase, waves] = [art.between(0, 6), art.between(1.6, 3)];
  const count = 16;
  const open = from > -40 || to < WIDTH + 40;
  const points = times(count + 1, (i): Point => {
    const at = i / count;
    const rise = 0.55 + 0.3 * Math.sin(phase + at * waves * 3) + 0.15 * Math.sin(phase * 2 + at * waves * 8);
    const ends = open ? Math.min(1, (from > -40 ? at : 1) * 3, (to < WIDTH + 40 ? 1 - at : 1) * 3) : 1;
    return [from + (to - from) * at, base - height * rise * Math.sqrt(ends)];
  });
  const near = distant(art, art.c.hill, distance);
  return path(`${curve(points)}V${base}H${from}z`, art.down(near, distant(art, art.c.hill, Math.min(1, distance + 0.3))));
};
