/*
 * Composes landscapes as strings of SVG markup: a hill village, vineyards, a golf green, a garden
 * path and windmills. Each draw fixes a horizon, derives the sun from it and paints from far to
 * near, so nearer shapes cover the feet of farther ones. Depth is also worked into the numbers, as
 * sizes and gaps grow towards the viewer. House, vine and mill helpers return finished markup for
 * a scene to place; houses serve both the village and the vineyards.
 */
import { type Art, type Scene, WIDTH } from '../art.ts';
import { boat } from '../brushes/boats.ts';
import { distant, hills } from '../brushes/land.ts';
import { faint, group, line, oval, path, rect, times } from '../brushes/line.ts';
import { sky, sunOver } from '../brushes/sky.ts';
import { stone } from '../brushes/surface.ts';
import { noiseOf, texture } from '../brushes/texture.ts';
import { blades, bloom, crown, cypress, pine } from '../brushes/trees.ts';
import { sea as water } from '../brushes/water.ts';
import { lighter, mix } from '../colour.ts';

/**
 * Here x is the left edge and y the ground, so everything is measured upwards from y. The shaded
 * side takes at most 0.38 of the width on the right, while the openings end at 0.55, so they never
 * run onto it.
 */
const house = (art: Art, x: number, y: number, width: number, height: number): string => {
  const { c } = art;
  const side = width * art.between(0.22, 0.38);
  // The plain wall colour stands twice among the four choices; picking it leaves the walls
  // unmixed.
  const walls = mix(c.wall, art.pick([c.wall, c.sand, c.wall, mix(c.second, c.wall, 0.75)]), 0.7);
  // The top is a distance above the ground, so a door has equal top and height and reaches down to
  // it, while windows stop short. The chance of a lit lamp is asked for only at night.
  const opening = (left: number, top: number, w: number, h: number): string =>
    rect(x + left, y - top, w, h, c.night && art.chance(0.75) ? c.lamp : mix(c.dark, c.deep, 0.5), faint(0.85));
  return [
    rect(x, y - height, width, height, art.down(walls, mix(walls, c.horizon, 0.35))),
    rect(x + width - side, y - height, side, height, mix(walls, c.shade, 0.75)),
    rect(x - 2, y - height - 3, width + 4, 5, lighter(walls, 0.4)),
    opening(width * 0.14, height * 0.7, width * 0.13, height * 0.26),
    opening(width * 0.42, height * 0.7, width * 0.13, height * 0.26),
    art.chance(0.5) ? opening(width * 0.26, height * 0.34, width * 0.16, height * 0.34) : '',
    art.chance(0.12)
      ? path(
          `M${x + width * 0.2} ${y - height}a${width * 0.24} ${width * 0.26} 0 0 1 ${width * 0.48} 0z`,
          mix('#2f74b5', c.shade, c.night ? 0.5 : 0.1),
        )
      : '',
  ].join('');
};

/** Houses that climb a hill above a harbour. */
export const village: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const [horizon, shore] = [400, 640];
    const sun = sunOver(art, horizon);
    const peak = art.between(420, 780);
    // A bell-shaped hill: 340 high at the peak, sinking towards 40 far away. At 430 to either side
    // it is about 150.
    const rise = (x: number): number => 300 * Math.exp(-(((x - peak) / 430) ** 2)) + 40;
    // Row 0 follows the hill's full height and is drawn first; each later row sits lower and has
    // larger houses, from 50 up to 88.5, so it covers the feet of the row behind.
    const rows = times(8, (row) => {
      const share = 1 - row / 8;
      const size = 50 + row * 5.5;
      const houses: string[] = [];
      // Starts left of the picture so that no gap opens at the edge. Steps and house widths vary
      // separately, so neighbours may overlap or stand slightly apart.
      for (let x = art.between(-60, 0); x < WIDTH; x += size * art.between(0.85, 1.15)) {
        const top = rise(x);
        // Drops houses where the hill is too low to keep the rows apart. In row 6 the share is
        // 0.25, so the hill must be over 48 high there; the last row ignores the test and keeps
        // the shore built up from end to end.
        if (top * share > 12 || row > 6)
          houses.push(house(art, x, shore - top * share + 10, size * art.between(0.9, 1.2), size * art.between(0.7, 1.1)));
        if (art.chance(0.12)) houses.push(cypress(art, x, shore - top * share + 8, size * 1.5));
      }
      return houses.join('');
    });
    // Points every 50 from -25 to 1225, past both edges. The line runs 14 above the hill's height
    // while the top row's houses stand 10 below it, so their feet sink into the ground.
    const ground = times(26, (i) => `L${i * 50 - 25} ${shore - rise(i * 50 - 25) - 14}`).join('');
    return [
      sky(art, horizon, sun),
      hills(art, horizon + 2, 130, 0.6),
      water(art, horizon, sun),
      path(`M-25 ${shore + 8}${ground}V${shore + 8}z`, art.down(distant(art, c.hill, 0.2), mix(c.stone, c.hill, 0.4))),
      ...rows,
      rect(0, shore + 4, WIDTH, 20, art.down(lighter(c.stone, 0.15), mix(c.stone, c.dark, 0.4))),
      rect(0, shore + 24, WIDTH, 110, art.down([c.wall, 0.4], [c.wall, 0])),
      ...times(5, (i) => boat(art, 140 + i * 230 + art.between(-40, 40), 742 + art.between(0, 60), art.between(80, 130))),
    ].join('');
  },
};

/**
 * Lays vine rows from top down to the lower edge at 900, drawing together towards vanish.
 */
const rows = (art: Art, top: number, vanish: number): string => {
  const { c } = art;
  return times(17, (i) => {
    // Rows lie 44 apart in the distance and 280 apart at the front. Row 8 is the middle one and
    // runs from vanish to 600; the outer ones fan out past both sides of the picture.
    const [far, near] = [vanish + (i - 8) * 44, 600 + (i - 8) * 280];
    const green = mix(c.leaf, c.sun, art.between(0.05, 0.2));
    // Each row is a lit face and a dark one that share an edge, at far + 5 and near + 40. At the
    // front they fill 170 of the 280 units, and the soil painted earlier shows between them.
    return (
      path(
        `M${far - 7} ${top}L${near - 74} 900H${near + 40}L${far + 5} ${top}z`,
        art.down(distant(art, green, 0.35), green, mix(green, c.dark, 0.2)),
      ) +
      path(
        `M${far + 5} ${top}L${near + 40} 900H${near + 96}L${far + 11} ${top}z`,
        art.down(distant(art, c.leaf, 0.4), mix(c.leaf, c.dark, 0.45)),
      )
    );
  }).join('');
};

/** Vineyards below blue hills. */
export const fields: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const horizon = 430;
    const sun = sunOver(art, horizon - 60);
    // Used for the soil's grain, where both coordinates are divided by a term that grows with
    // depth down the field. Across the width they span 240 units at the top but 48 at the bottom,
    // so the grain is fine far off and coarse close by.
    const noise = noiseOf(art);
    // The two houses fill x to x + 120. Five cypresses stand to the left, up to x - 46, and the
    // extra 130 moves the other four to x + 110 and beyond, so the fronts stay largely in view.
    const x = art.between(330, 760);
    return [
      sky(art, horizon, sun),
      hills(art, horizon, 210, 0.75),
      hills(art, horizon + 20, 150, 0.55),
      hills(art, horizon + 50, 110, 0.3),
      house(art, x, horizon + 2, 84, 46),
      house(art, x + 70, horizon + 4, 50, 34),
      ...times(9, (i) => cypress(art, x - 150 + i * 26 + (i > 4 ? 130 : 0), horizon + 12, art.between(74, 120))),
      rect(0, horizon + 8, WIDTH, 480, art.down(distant(art, c.sand, 0.3), mix(c.sand, c.wood, 0.45))),
      rows(art, horizon + 10, art.between(480, 720)),
      texture(
        [0, horizon + 20, WIDTH, 460],
        [220, 120],
        [
          [c.dark, 0.42],
          [c.dark, 0],
          [c.sun, 0],
          [c.sun, 0.42],
        ],
        (across, down) => noise(((across - 0.5) * 60) / (0.25 + down) + 99, 26 / (0.2 + down), 3),
      ),
      rect(0, horizon - 60, WIDTH, 150, art.down([c.haze, 0], [c.haze, 0.6], [c.haze, 0])),
    ].join('');
  },
};

/** The last green of a course above the sea. */
export const golf: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const horizon = 360;
    const sun = sunOver(art, horizon);
    const [rough, lawn] = [mix(c.leaf, c.hill, 0.35), mix(c.leaf, c.sun, 0.28)];
    // The hole. Green, bunkers, flag and ball are all placed from it, so they shift together,
    // while the lawn around them stays fixed.
    const x = art.between(560, 740);
    // The sand is smaller than the dark oval and set slightly lower, so the dark shows as a lip
    // along the upper edge only: about 11 units at a size of 120.
    const bunker = (left: number, top: number, size: number): string =>
      oval(left, top, size, size * 0.3, mix(rough, c.dark, 0.3)) +
      oval(left, top + size * 0.05, size * 0.95, size * 0.26, art.down(mix(c.sand, c.wood, 0.3), lighter(c.sand, 0.25)));
    return [
      sky(art, horizon, sun),
      hills(art, horizon + 2, 90, 0.6),
      water(art, horizon, sun, 500),
      path('M0 470Q300 420 620 466Q920 500 1200 436V900H0z', art.down(distant(art, rough, 0.25), rough, mix(rough, c.dark, 0.2))),
      ...times(6, (i) => pine(art, [60, 150, 250, 1010, 1090, 1170][i] ?? 0, 500 + art.between(0, 24), art.between(130, 190))),
      path('M190 900Q330 690 450 620Q640 520 840 590Q1020 660 940 900z', art.down(lighter(lawn, 0.12), lawn)),
      oval(x, 640, 240, 66, lighter(lawn, 0.3)),
      bunker(x - 330, 690, 120),
      bunker(x + 310, 620, 90),
      oval(x, 640, 13, 5, c.dark),
      line(`M${x} 640V400`, c.wall, 6),
      path(`M${x + 3} 402L${x + 92} 430L${x + 3} 460z`, art.across(lighter(c.accent, 0.15), c.accent)),
      oval(x - 96, 656, 8, 8, '#ffffff'),
      blades(art, 910, 110, mix(rough, c.sun, 0.2)),
    ].join('');
  },
};

/** A path between flowers and olive trees, down to the sea. */
export const garden: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const horizon = 360;
    const sun = sunOver(art, horizon);
    const olive = mix(c.leaf, c.wall, 0.22);
    const blossoms = [mix(c.accent, '#ffffff', 0.25), '#a58bc9', '#f3f0ea'] as const;
    // Seven pairs of trees, from the farthest to the nearest, so the closer crowns cover those
    // behind.
    const beside = times(7, (i) => {
      // Runs from 0.16 to 1, and the power of 1.5 crowds the far pairs together: the middle one
      // gets about 0.46, not 0.58. Height on the page, distance from the path and tree size all
      // follow from it.
      const near = 0.16 + (i / 6) ** 1.5 * 0.84;
      const y = horizon + 50 + near * 470;
      return [-1, 1]
        .map((side) => {
          // A side of -1 or 1 mirrors the pair about the path's middle at 600. Subtracting side
          // further down therefore moves shrubs and flowers inwards, to the edge of the path.
          const x = 600 + side * (70 + near * 560);
          const size = 190 * near;
          const flowers = bloom(art, x - side * size * 0.9, y + size * 0.1, size * 0.8, size * 0.22, 34, art.pick(blossoms));
          return (
            line(`M${x} ${y}q${-8 * near} ${-90 * near} ${10 * near} ${-230 * near}`, mix(c.wood, c.dark, 0.3), 26 * near) +
            crown(art, x + 8 * near, y - 290 * near, size, size * 0.68, olive) +
            crown(art, x - side * size * 0.8, y + 10 * near, size * 0.95, size * 0.32, c.leaf) +
            flowers
          );
        })
        .join('');
    });
    // The path's cross lines use squared steps, so they lie close together far off and spread
    // towards the viewer. They widen with the path but stay just within its edges.
    return [
      sky(art, horizon, sun),
      water(art, horizon, sun, 440),
      rect(0, 430, WIDTH, 470, art.down(distant(art, c.hill, 0.25), mix(c.leaf, c.hill, 0.5))),
      path('M584 430H616L900 900H300z', art.down(lighter(c.stone, 0.25), c.stone)),
      line(
        times(12, (i) => `M${590 - (i / 12) ** 2 * 280} ${436 + (i / 12) ** 2 * 464}H${610 + (i / 12) ** 2 * 280}`).join(''),
        c.shade,
        4,
        faint(0.5),
      ),
      ...beside,
    ].join('');
  },
};

const mill = (art: Art, x: number, y: number, height: number): string => {
  const { c } = art;
  // Eight sails, 45 degrees apart. The turn of 12 degrees nearly equals the 0.2 radians given to
  // the spars below, so each sail lies along a spar; change one and the other must follow.
  const sails = times(8, (i) => `<path transform="rotate(${i * 45 + 12})" d="M0 0L4 -64L30 -58z" fill="${c.wall}" opacity=".92"/>`).join(
    '',
  );
  // Drawn about 150 units high on a base at 0, then scaled. The sails turn about a point 104 up
  // and the spars reach 70, so they clear the ground by 34. Four lines through the centre make the
  // eight spars.
  return group(
    `translate(${x} ${y})scale(${height / 150})`,
    path('M-36 0L-30 -104H30L36 0z', art.across(c.wall, c.wall, mix(c.wall, c.shade, 0.9))),
    path('M-36 -102L0 -146L36 -102z', mix(c.wood, c.dark, 0.25)),
    rect(-8, -40, 15, 40, mix(c.dark, c.deep, 0.5)),
    rect(-5, -82, 10, 13, c.night ? c.lamp : c.dark),
    `<g transform="translate(-8 -104)">${line(times(4, (i) => `M${Math.cos(i * 0.785 + 0.2) * 70} ${Math.sin(i * 0.785 + 0.2) * 70}L${-Math.cos(i * 0.785 + 0.2) * 70} ${-Math.sin(i * 0.785 + 0.2) * 70}`).join(''), c.wood, 3)}${sails}</g>`,
  );
};

/**
 * The land goes over the water, and the mills and pine over the land. The glow comes last and is
 * centred below the sun, so it warms everything already painted there.
 */
export const windmills: Scene = {
  times: ['golden', 'noon', 'morning'],
  draw: (art) => {
    const { c } = art;
    const horizon = 450;
    const sun = sunOver(art, horizon);
    return [
      sky(art, horizon, sun),
      hills(art, horizon + 2, 110, 0.65),
      water(art, horizon, sun, 640),
      path(
        'M0 640Q260 500 620 560Q900 600 1200 520V900H0z',
        art.down(distant(art, c.hill, 0.1), mix(c.hill, c.sand, 0.4), mix(c.leaf, c.dark, 0.2)),
      ),
      mill(art, 330, 575, 210),
      mill(art, 610, 585, 250),
      mill(art, 880, 590, 200),
      pine(art, 1060, 600, 210),
      stone(art, [0, 700, WIDTH, 200], mix(c.hill, c.sand, 0.45), 0.3, 30),
      blades(art, 910, 150, mix(c.leaf, c.sun, 0.25)),
      oval(sun.x, 560, 600, 120, art.glow([c.sun, 0.25], [c.sun, 0])),
    ].join('');
  },
};
