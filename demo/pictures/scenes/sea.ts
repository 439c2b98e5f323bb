import type { Scene } from '../art.ts';
import { hills } from '../brushes/land.ts';
import { boat } from '../brushes/boats.ts';
import { sky, sunOver } from '../brushes/sky.ts';
import { sea as water } from '../brushes/water.ts';

/** Open sea with headlands and a sail. */
export const sea: Scene = {
  times: ['morning', 'noon', 'golden', 'sunset', 'dusk'],
  draw: (art) => {
    const horizon = art.between(410, 470);
    const sun = sunOver(art, horizon);
    const right = art.chance(0.5);
    return [
      sky(art, horizon, sun),
      hills(art, horizon + 1, 90, 0.72, right ? 560 : -40, right ? 1240 : 640),
      hills(art, horizon + 3, 120, 0.45, right ? 860 : -40, right ? 1240 : 330),
      water(art, horizon, sun),
      boat(art, right ? art.between(390, 520) : art.between(680, 810), horizon + 62, 130),
    ].join('');
  },
};
