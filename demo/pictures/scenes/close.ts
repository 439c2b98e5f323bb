/*
 * Composes close-up scenes, from drinks and still lifes to a steam bath and a reef, as strings of
 * SVG markup. Small helpers each return the markup of one object, and a scene's draw joins them in
 * painting order, so whatever comes later in a list covers what came before. The table scenes
 * share one backdrop, which takes its colours and objects as functions, since both depend on the
 * art handed over when drawing. Objects that stand are placed by their base line, while pebbles,
 * towels and blossoms are placed by a centre.
 */
import type { Art, Scene } from '../art.ts';
import { faint, group, line, oval, path, rect, times } from '../brushes/line.ts';
import { boards, bokeh, flame } from '../brushes/surface.ts';
import { citrus } from '../brushes/table.ts';
import { noiseOf, texture } from '../brushes/texture.ts';
import { lighter, mix } from '../colour.ts';

/** A long drink, standing on the base line. */
const tumbler = (art: Art, x: number, y: number, height: number, from: string, to: string): string => {
  // Before tilting, the cubes span -54 to 64 across and -250 to -68 down, which keeps them under
  // the drink's surface at -270.
  const ice = times(7, () => {
    const [left, top] = [art.between(-54, 22), art.between(-250, -110)];
    // Turns each cube about a point 20 in from its corner, close to the middle of its 42 units, so
    // that tilting hardly shifts it.
    return `<rect x="${left}" y="${top}" width="42" height="42" rx="8" fill="#fff" opacity=".34" transform="rotate(${art.between(-30, 30)} ${left + 20} ${top + 20})"/>`;
  }).join('');
  // All shapes are drawn round a base at 0 and then scaled, so a height of 430 enlarges them by
  // about 1.43. The rim lies at -310 and the straw ends at -400, so the whole stands taller than
  // the height asked for. Ice goes over the drink but under the pale glass and its highlights.
  return group(
    `translate(${x} ${y})scale(${height / 300})`,
    oval(0, 2, 110, 14, art.c.dark, faint(0.4)),
    path('M-70 -270L-56 -8Q0 6 56 -8L70 -270Q0 -256 -70 -270z', art.down(from, mix(from, to, 0.4), to), faint(0.92)),
    ice,
    path('M-78 -310L-58 -6Q0 10 58 -6L78 -310', '#ffffff', faint(0.12)),
    oval(0, -270, 70, 9, lighter(from, 0.4), faint(0.7)),
    oval(0, -310, 78, 10, '#ffffff', ' fill-opacity=".12" stroke="#fff" stroke-opacity=".7" stroke-width="2"'),
    line('M-62 -296L-46 -24', '#ffffff', 7, faint(0.6)),
    line('M60 -290L46 -30', '#ffffff', 3, faint(0.5)),
    line('M20 -40L58 -400', art.c.accent, 7),
    `<g transform="translate(-74 -306)rotate(-18)">${citrus(art, 0, 0, 40, '#f0a03a')}</g>`,
  );
};

export const drink: Scene = {
  times: ['sunset', 'golden', 'noon'],
  // The boards begin at 690 and the glasses stand at 800 and 830, so both bases fall well inside
  // the wood.
  draw: (art) => {
    const { c } = art;
    return [
      rect(0, 0, 1200, 700, art.down(c.zenith, c.sky, c.horizon, mix(c.far, c.deep, 0.3), c.deep)),
      oval(760, 330, 330, 330, art.glow([c.sun, 0.95], [c.sun, 0.4], [c.sun, 0])),
      bokeh(art, 34, 380, 680, c.sun, c.lamp, c.horizon),
      boards(art, [0, 690, 1200, 210], 2, mix(c.wood, c.dark, 0.2)),
      rect(0, 690, 1200, 60, art.down([c.sun, 0.4], [c.sun, 0])),
      tumbler(art, 480, 800, 430, '#f6c455', '#d8452f'),
      tumbler(art, 730, 830, 400, '#dfe9b0', '#7fae6a'),
    ].join('');
  },
};

/**
 * Lays a shadow, the stone and a highlight, in that order. The pile below calls this from the
 * bottom up, with half-widths of 122, 100, 78, 56 and 34; a seventh stone would get -10, so a
 * count must not pass six. Steps upward shrink as well, 65, 55, 45 and 35, each a little less than
 * the two half-heights that meet there, so neighbours overlap and no gap shows.
 */
const pebble = (art: Art, x: number, y: number, rx: number, ry: number): string =>
  oval(x + 6, y + ry * 0.8, rx * 0.95, ry * 0.5, art.c.dark, faint(0.45)) +
  oval(x, y, rx, ry, art.down('#8c9190', '#5b6163', '#2f3537')) +
  oval(x - rx * 0.25, y - ry * 0.5, rx * 0.5, ry * 0.2, '#ffffff', faint(0.22));

/** A pile of pebbles, each smaller than the one below. */
const cairn = (art: Art, x: number, y: number, count: number): string =>
  times(count, (i) => pebble(art, x + art.between(-6, 6), y - i * (70 - i * 5), 122 - i * 22, 40 - i * 6)).join('');

/**
 * Here y is the foot of the candle. The pale oval straddles the top edge 118 above it and hides
 * the straight rim, and the flame is anchored 24 above that oval's centre.
 */
const candle = (art: Art, x: number, y: number): string =>
  rect(x - 48, y - 118, 96, 118, art.across('#fff8e6', '#f2e3c4', '#cdb68f'), ' rx="8"') +
  oval(x, y - 116, 48, 10, '#fff2cf') +
  flame(art, x, y - 140, 17);

/**
 * The stopper reaches -300, so height covers the whole flask, stopper included. Its lower end at
 * -190 runs behind the body, which starts at -220 and must therefore be drawn after it.
 */
const flask = (art: Art, x: number, y: number, height: number, oil: string): string =>
  group(
    `translate(${x} ${y})scale(${height / 300})`,
    oval(8, 0, 90, 14, art.c.dark, faint(0.3)),
    rect(-22, -300, 44, 110, art.c.wood, ' rx="8"'),
    rect(-70, -220, 140, 220, art.across(lighter(oil, 0.4), oil, mix(oil, art.c.dark, 0.25)), ' rx="40"'),
    rect(-44, -140, 88, 80, art.c.wall, ' rx="6"'),
  );

/** A rolled towel, seen from its end. */
const roll = (art: Art, x: number, y: number, r: number): string => {
  const cloth = mix('#ffffff', art.c.wall, 0.6);
  // Thirty points wind outwards into a spiral of nearly three turns. The reach grows from 0.08 to
  // about 0.89 of the radius, so the fold stays inside the round end. Only the first point moves
  // the pen; the others draw to it.
  const fold = times(30, (i) => {
    const [angle, reach] = [i * 0.62, r * (0.08 + (i / 30) * 0.84)];
    return `${i ? 'L' : 'M'}${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
  }).join('');
  // The point x, y is the centre of the round end, not of the towel: the body runs three radii to
  // the right of it. The end is painted over the body, and the fold over the end.
  return (
    rect(x, y - r, r * 3, r * 2, art.down(cloth, cloth, mix(cloth, art.c.shade, 0.8)), ` rx="${r * 0.5}"`) +
    oval(x, y, r, r, art.glow(mix(cloth, art.c.shade, 0.5), cloth, cloth)) +
    line(fold, mix(cloth, art.c.dark, 0.25), r * 0.07, ' stroke-linejoin="round"')
  );
};

/**
 * Five petals stand 72 degrees apart. They are turned inside a group squeezed to 0.72 of its
 * height, so petals pointing up or down look shorter than those to the sides and the flower seems
 * to lie flat.
 */
const blossom = (art: Art, x: number, y: number, size: number): string =>
  group(
    `translate(${x} ${y})scale(${size / 80} ${(size / 80) * 0.72})`,
    oval(6, 18, 78, 66, art.c.dark, faint(0.25)),
    ...times(
      5,
      (i) =>
        `<path transform="rotate(${i * 72 + 10})" d="M0 0C-44 -26 -36 -84 4 -88C44 -80 34 -26 0 0z" fill="${art.down('#ffffff', '#fffdf4', '#f7cf5d')}" stroke="#e9dfc8" stroke-width="2"/>`,
    ),
  );

/** Things on a wooden table, before a blurred ground. */
const stillLife = (grounds: (art: Art) => readonly [string, ...string[]], things: (art: Art) => string[]): Scene => ({
  times: ['morning', 'golden', 'noon'],
  draw: (art) => {
    const { c } = art;
    // The return type of grounds demands at least one colour, so there is always something to pick
    // from.
    const ground = art.pick(grounds(art));
    return [
      rect(0, 0, 1200, 640, art.down(lighter(ground, 0.6), lighter(ground, 0.3), ground)),
      oval(820, 120, 560, 420, art.glow([c.sun, 0.7], [c.sun, 0])),
      bokeh(art, 30, 0, 560, lighter(ground, 0.45), c.sun),
      boards(art, [0, 610, 1200, 290], 3, mix(c.wood, c.sand, 0.5)),
      rect(0, 610, 1200, 60, art.down([c.dark, 0.25], [c.dark, 0])),
      ...things(art),
    ].join('');
  },
});

/**
 * Towels are 76 in radius. The second covers part of the first one's body, and the third, 132
 * higher, overlaps the lower pair by 20 and so rests on them; it has to follow both.
 */
export const spa = stillLife(
  ({ c }) => [c.leaf, c.hill, c.pool],
  (art) => [
    oval(390, 746, 330, 26, art.c.dark, faint(0.35)),
    roll(art, 240, 672, 76),
    roll(art, 400, 672, 76),
    roll(art, 320, 540, 76),
    cairn(art, 770, 722, 4),
    blossom(art, 640, 770, 84),
    candle(art, 974, 738),
  ],
);

export const stones = stillLife(
  ({ c }) => [c.deep, c.zenith],
  (art) => [candle(art, 250, 700), cairn(art, 560, 690, 5), cairn(art, 850, 720, 2), blossom(art, 390, 740, 84)],
);

export const oils = stillLife(
  ({ c }) => [c.sand, '#e3a08c'],
  (art) => [
    flask(art, 430, 700, 300, '#9db04a'),
    flask(art, 620, 720, 400, '#e0a030'),
    blossom(art, 820, 700, 110),
    blossom(art, 270, 730, 70),
  ],
);

/** Vaults of warm stone with steam and beams of light. */
export const hammam: Scene = {
  times: ['golden'],
  draw: (art) => {
    const { c } = art;
    // Shapes the steam below. The noise is multiplied by a sine that is 0 where y is 0 or 1, so
    // the haze fades out at those edges instead of ending in a hard line.
    const noise = noiseOf(art);
    // The round part is a half circle whose radius equals the half-width, so its sides stop at top
    // + width and top is the crown itself. A width of 430 and a top of 116 put the springing at
    // 546.
    const arch = (width: number, top: number, bottom: number): string =>
      `M${600 - width} ${bottom}V${top + width}A${width} ${width} 0 0 1 ${600 + width} ${top + width}V${bottom}z`;
    const wall = mix('#c79a6b', c.sand, 0.3);
    return [
      rect(0, 0, 1200, 900, art.down(mix(wall, c.dark, 0.45), mix(wall, c.dark, 0.2), mix(wall, c.dark, 0.5))),
      ...[430, 330, 240, 160].map((width, i) => {
        // Shares of dark run 0.32, 0.20, 0.08 and -0.04, so each smaller vault is lighter, as if
        // nearer the light; the last is held at 0. The rim adds 0.12, which gives it the shade of
        // the vault in front.
        const light = 0.32 - i * 0.12;
        return (
          path(arch(width + 26, 90 + i * 46, 900 - i * 56), mix(wall, c.dark, Math.max(0, light + 0.12))) +
          path(arch(width, 116 + i * 46, 900 - i * 56), art.down(mix(wall, c.dark, Math.max(0, light)), lighter(wall, 0.1 + i * 0.12)))
        );
      }),
      oval(600, 560, 170, 190, art.glow([c.lamp, 0.9], [c.lamp, 0.35], [c.lamp, 0])),
      ...times(5, (i) => path(`M${470 + i * 60} 0h26L${300 + i * 170} 900h-130z`, art.down(['#fff4d6', 0.34], ['#fff4d6', 0]))),
      path('M0 900L250 690H950L1200 900z', art.down(mix('#efe6da', wall, 0.4), '#f3ece2')),
      path('M330 730h540l60 66H270z', art.down('#ffffff', '#e9dfd2')),
      path('M270 796h660v50H270z', art.down('#d6c7b4', '#b39d84')),
      texture(
        [0, 250, 1200, 650],
        [120, 70],
        [
          ['#ffffff', 0],
          ['#ffffff', 0.75],
        ],
        (x, y) => (noise(x * 3, y * 2, 5) - 0.42) * 1.5 * Math.sin(Math.PI * y),
      ),
      flame(art, 340, 706, 12),
      flame(art, 860, 706, 12),
    ].join('');
  },
};

/**
 * Depth comes from the painting order: light beams, the far bottom, a pale swarm, the near bottom,
 * and then larger fish and bubbles over everything.
 */
export const reef: Scene = {
  times: ['noon'],
  draw: (art) => {
    const { c } = art;
    const noise = noiseOf(art);
    const swarm = (count: number, x: number, y: number, size: number, colour: string): string =>
      path(
        times(count, () => {
          const [left, top, s] = [x + art.between(-1, 1) * 230, y + art.between(-1, 1) * 90, size * art.between(0.7, 1.2)];
          // One fish, nose to the left: the back curves 2.2 sizes to the right, the tail flares
          // and returns, and the belly curves home. The steps add up to zero, so the outline
          // closes without a z, and a whole swarm fits in one path.
          return `M${left} ${top}q${s} ${-s * 0.7} ${s * 2.2} 0l${s * 0.7} ${-s * 0.5}v${s}l${-s * 0.7} ${-s * 0.5}q${-s * 1.2} ${s * 0.7} ${-s * 2.2} 0`;
        }).join(''),
        colour,
      );
    const bottom = (top: number, near: string, far: string, depth: number): string =>
      texture(
        [0, top, 1200, 900 - top],
        [300, 110],
        [[far, 0], [far, 0], far, near, mix(near, c.dark, 0.3), lighter(near, 0.2), mix(near, c.dark, 0.4)],
        (x, y) => {
          // Above the ridge the value climbs only from 0 to 0.1, towards the transparent colours
          // that head the list, so the water behind shows. From the ridge down it starts at 0.34,
          // and the relief fades in over the first ninth of the height.
          const ridge = 0.25 + 0.5 * noise(x * depth, 3, 4);
          return y < ridge ? 0.1 * (y / ridge) : 0.34 + 0.66 * noise(x * depth * 4, y * 7, 5) * Math.min(1, (y - ridge) * 9);
        },
      );
    return [
      rect(0, 0, 1200, 900, art.down(lighter(c.pool, 0.55), c.pool, mix(c.pool, c.deep, 0.6), mix(c.deep, c.dark, 0.3))),
      ...times(8, (i) =>
        path(`M${330 + i * 70} 0h${art.between(14, 40)}L${i * 190 - 60} 820h-110z`, art.down(['#ffffff', 0.4], ['#ffffff', 0])),
      ),
      bottom(430, mix(c.deep, c.pool, 0.25), mix(c.deep, c.pool, 0.45), 3),
      swarm(46, 640, 380, 11, mix(c.wall, c.pool, 0.35)),
      bottom(600, mix('#d98a6a', c.deep, 0.3), mix(c.deep, c.pool, 0.15), 4),
      swarm(12, 470, 560, 20, '#f0b743'),
      ...times(26, () => oval(art.between(200, 1000), art.between(60, 700), 4, 4, '#ffffff', faint(0.4))),
    ].join('');
  },
};
