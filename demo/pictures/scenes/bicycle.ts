/*
 * Draws a bicycle side-on as one string of SVG shapes. Sky, water and ground come first, then the
 * shadow, wheels and frame, because later shapes cover earlier ones. The wheels, frame and cranks
 * share one hub height.
 */
import { type Scene, WIDTH } from '../art.ts';
import { faint, line, oval, rect, times } from '../brushes/line.ts';
import { sky, sunOver } from '../brushes/sky.ts';
import { sea as water } from '../brushes/water.ts';

/**
 * Moves wheels, cranks and shadow together, but the saddle and handlebar ends of the frame are
 * fixed numbers and stay put.
 */
const HUB = 610;
const RADIUS = 135;

/** A bicycle on the promenade. */
export const bicycle: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const horizon = 330;
    const sun = sunOver(art, horizon);
    const paint = art.pick([c.accent, '#d9534a', '#f2b441', '#f6f3ec', '#2f7f6f']);
    const wheel = (x: number): string =>
      times(8, (i) => {
        // Eight diameters, 22.5 degrees apart, make sixteen spokes; a ninth would repeat the
        // first.
        const [dx, dy] = [Math.cos((i * Math.PI) / 8) * RADIUS, Math.sin((i * Math.PI) / 8) * RADIUS];
        return line(`M${x - dx} ${HUB - dy}L${x + dx} ${HUB + dy}`, c.dark, 2, faint(0.5));
      }).join('') + oval(x, HUB, RADIUS, RADIUS, 'none', ` stroke="${c.dark}" stroke-width="16"`);
    return [
      sky(art, horizon, sun),
      water(art, horizon, sun, 520),
      rect(0, 500, WIDTH, 400, art.down(c.sand, c.stone)),
      oval(600, HUB + RADIUS + 8, 380, 18, c.dark, faint(0.18)),
      wheel(390),
      wheel(810),
      line(`M390 ${HUB}H570L745 430H510zM570 ${HUB}L495 385M810 ${HUB}L722 365`, paint, 17, ' stroke-linejoin="round"'),
      line('M455 378h85M722 365l-10-25h-55', c.dark, 20),
      oval(570, HUB, 30, 30, c.dark),
      line(`M570 ${HUB}l28 58h30`, c.dark, 10),
    ].join('');
  },
};
