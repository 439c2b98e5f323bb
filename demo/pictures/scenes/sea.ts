/*
 * Draws the open sea as SVG text, alone or framed by palms. Both scenes go through seascape, which
 * fixes horizon, sun and the side of the headlands from art; the palm scene leaves out the boat
 * and paints its trees on top.
 */
import type { Art, Scene } from '../art.ts';
import { boat } from '../brushes/boats.ts';
import { hills } from '../brushes/land.ts';
import { sky, sunOver } from '../brushes/sky.ts';
import { palm } from '../brushes/trees.ts';
import { sea as water } from '../brushes/water.ts';
import { mix } from '../colour.ts';

const seascape = (art: Art, hasBoat = true): string => {
  const horizon = art.between(410, 470);
  const sun = sunOver(art, horizon);
  // Decides the side of the headlands, and the boat takes the open water: with hills from 560
  // rightwards it lies at 390 to 520, otherwise at 680 to 810.
  const right = art.chance(0.5);
  return [
    sky(art, horizon, sun),
    hills(art, horizon + 1, 90, 0.72, right ? 560 : -40, right ? 1240 : 640),
    hills(art, horizon + 3, 120, 0.45, right ? 860 : -40, right ? 1240 : 330),
    water(art, horizon, sun),
    hasBoat ? boat(art, right ? art.between(390, 520) : art.between(680, 810), horizon + 62, 130) : '',
  ].join('');
};

/** Open sea with headlands and a sail. */
export const sea: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: seascape,
};

/** The sea, seen between palms. */
export const palms: Scene = {
  times: ['noon', 'golden'],
  draw: (art) => {
    const dark = mix(art.c.dark, art.c.leaf, 0.8);
    return [
      seascape(art, false),
      palm(art, 1040, 930, 560, -0.12, dark),
      palm(art, 1160, 930, 420, 0.02, dark),
      palm(art, 60, 930, 470, 0.14, dark),
    ].join('');
  },
};
