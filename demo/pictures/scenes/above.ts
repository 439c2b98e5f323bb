/*
 * Draws scenes seen from straight above, each as SVG pieces joined in the order of painting, so
 * that later ones cover earlier ones. The scenes by the sea first make one shore function and pass
 * it to all that depends on the waterline: ground, foam, woods, and rows of points for sunbeds, a
 * road or roofs. The lido and the tennis court have no shore; they are laid out straight and
 * turned as a group.
 */
import { type Art, HEIGHT, type Scene, type Stop, WIDTH } from '../art.ts';
import { palmTop, roof, sunbed, sunbeds, treetop, yacht } from '../brushes/above.ts';
import { curve, faint, group, line, oval, type Point, rect, times } from '../brushes/line.ts';
import { caustics, stone } from '../brushes/surface.ts';
import { type Box, noiseOf, texture } from '../brushes/texture.ts';
import { lighter, mix } from '../colour.ts';

const ALL: Box = [0, 0, WIDTH, HEIGHT];

/** How far a place lies from the waterline, in heights of the picture; land is positive. Both coordinates run from 0 to 1. */
type Shore = (x: number, y: number) => number;

/**
 * The chance is drawn once here, so the function returned gives the same answer at each call and
 * all users agree on one waterline. Without the waves and noise it runs through y = 0.44 at the
 * middle of the picture, with water above and land below. A larger "rugged" makes deeper bays.
 */
const shoreOf = (art: Art, rugged: number): Shore => {
  const [lean, phase, noise] = [art.between(-0.35, 0.35), art.between(0, 6), noiseOf(art)];
  return (x, y) => y - 0.44 + lean * (x - 0.5) + 0.04 * Math.sin(phase + x * 5) + (noise(x * 4, y * 3, 4) - 0.5) * rugged;
};

/** Points of a line that keeps its distance from the water. */
const along = (shore: Shore, distance: number, from: number, to: number, count: number): Point[] =>
  times(count, (i) => {
    // Divides by count - 1 so that both ends are included; count must be at least 2.
    const x = from + ((to - from) * i) / (count - 1);
    let y = 0.5;
    // Approaches the wanted distance step by step, since the noise allows no direct solution. With
    // a plain shore of y - 0.44 and a distance of 0.15, y goes from 0.5 to 0.554 and on towards
    // 0.59, each step leaving 0.4 of the error.
    for (let step = 0; step < 9; step++) y += (distance - shore(x, y)) * 0.6;
    return [x * WIDTH, y * HEIGHT];
  });

/**
 * Degrees for an SVG rotation, where y points down: a next point to the right gives 0, one to the
 * lower right 45.
 */
const turnOf = ([x, y]: Point, [nextX, nextY]: Point): number => (Math.atan2(nextY - y, nextX - x) * 180) / Math.PI;

/** Water and land; the land's six shades run from the waterline inwards. */
const coastline = (art: Art, shore: Shore, land: readonly Stop[]): string => {
  const { c } = art;
  const noise = noiseOf(art);
  const shallow = lighter(mix(c.pool, c.sand, 0.35), 0.25);
  const water = [c.deep, mix(c.deep, c.pool, 0.3), mix(c.deep, c.pool, 0.65), c.pool, lighter(c.pool, 0.25), shallow];
  const ground = texture(ALL, [280, 210], [...water, ...land], (x, y) => {
    const distance = shore(x, y);
    // Water and land share one scale, in the order of the colours above: water runs from 0.5 at
    // the line down to 0, land from 0.54 up to 0.98, before the noise. A distance of -0.1 gives
    // about 0.3, and 0.2 gives 0.77. The power makes the water darken fastest close to the shore.
    return distance < 0
      ? 0.5 - 0.5 * Math.min(1, -distance * 2.1) ** 0.6 + (noise(x * 26, y * 34, 3) - 0.5) * 0.09
      : 0.54 + Math.min(0.44, distance * 1.15) + (noise(x * 34, y * 26, 4) - 0.5) * 0.2;
  });
  const foam = texture(
    ALL,
    [400, 300],
    [
      ['#ffffff', 0],
      ['#ffffff', 0.95],
    ],
    (x, y) => {
      const near = shore(x, y);
      // Leaves early where no foam can be. The limits must enclose all crests below, including the
      // shift of the noise.
      if (near > 0.04 || near < -0.2) return 0;
      const distance = near + (noise(x * 12, y * 12 + 7, 3) - 0.5) * 0.04;
      const broken = noise(x * 44, y * 44, 2);
      // Falls evenly from 1 on the line to 0 at the given width: half a width away gives 0.5.
      const crest = (at: number, width: number): number => Math.max(0, 1 - Math.abs(distance - at) / width);
      // One whole crest at the waterline and two broken ones further out. The noise makes the
      // broken ones negative in places, which are gaps; the first crest is never below 0 and so
      // keeps the result from going negative.
      return Math.max(crest(0, 0.013), crest(-0.035, 0.016) * (broken * 3 - 1), crest(-0.1, 0.014) * (broken * 3 - 1.3));
    },
  );
  return ground + foam;
};

export const beach: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const shore = shoreOf(art, 0.08);
    // Six shades from the waterline inwards, the first two darkened as wet sand.
    const sand = [mix(c.sand, c.wood, 0.45), mix(c.sand, c.wood, 0.2), c.sand, lighter(c.sand, 0.2), c.sand, lighter(c.sand, 0.25)];
    const row = (distance: number, from: number): string => {
      const points = along(shore, distance, from, from + 0.98, 9);
      // Each group of beds faces along the row to the next point. The last has none and takes a
      // point 9 to its right, which means no turn.
      return points.map((point, i) => sunbeds(art, ...point, 66, turnOf(point, points[i + 1] ?? [point[0] + 9, point[1]]))).join('');
    };
    return [
      coastline(art, shore, sand),
      yacht(art, art.between(300, 900), art.between(110, 170), 70, art.between(60, 110)),
      row(0.15, 0.01),
      row(0.3, 0.06),
      ...times(5, (i) => palmTop(art, i * 270 + art.between(0, 90), art.between(800, 900), art.between(85, 120))),
    ].join('');
  },
};

/**
 * From dark rock at the water through pale stone to green further inland.
 */
const cliffs = ({ c }: Art): string[] => [
  mix(c.stone, c.dark, 0.45),
  mix(c.stone, c.wood, 0.2),
  lighter(c.stone, 0.1),
  mix(c.stone, c.hill, 0.6),
  c.hill,
  mix(c.leaf, c.hill, 0.4),
];

/**
 * The count is that of attempts: places nearer to the water than "from" are dropped. Sorting by
 * height in the picture lets lower trees overlap the ones above them.
 */
const woods = (art: Art, shore: Shore, from: number, count = 110): string =>
  times(count, () => [art.between(0, 1), art.between(0.2, 1.02)] as const)
    .filter(([x, y]) => shore(x, y) > from)
    .sort(([, a], [, b]) => a - b)
    .map(([x, y]) => treetop(art, x * WIDTH, y * HEIGHT, art.between(14, 34)))
    .join('');

/** Rocks, pines and clear water. */
export const coast: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const shore = shoreOf(art, 0.42);
    return [
      coastline(art, shore, cliffs(art)),
      yacht(art, art.between(350, 850), art.between(90, 200), 80, art.between(40, 130)),
      woods(art, shore, 0.12),
    ].join('');
  },
};

export const road: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const shore = shoreOf(art, 0.25);
    // Starts and ends beyond the picture's sides, so that no end of the road shows. The woods
    // below begin at 0.24 to keep clear of the road at 0.17.
    const points = along(shore, 0.17, -0.05, 1.05, 16);
    const way = curve(points);
    // The car stands at the ninth of the sixteen points and is turned by its two neighbours, which
    // keeps it in line with the bend.
    const [x, y] = points[8] ?? [600, 500];
    return [
      coastline(art, shore, cliffs(art)),
      woods(art, shore, 0.24),
      line(way, mix(c.stone, c.wall, 0.4), 46),
      line(way, mix(c.dark, c.stone, 0.45), 36),
      line(way, '#ffffff', 2.5, ' stroke-dasharray="16 18" opacity=".8"'),
      group(
        `translate(${x} ${y + 8})rotate(${turnOf(points[7] ?? [0, 0], points[9] ?? [1, 0])})`,
        rect(-18, -4, 44, 18, c.dark, ' rx="6" opacity=".35"'),
        rect(-22, -9, 44, 18, c.wall, ' rx="6"'),
        rect(-10, -7, 24, 14, c.dark, ' rx="4"'),
        rect(-5, -7, 13, 14, c.wall, ' rx="2"'),
      ),
    ].join('');
  },
};

/**
 * Turns around the upper left corner of the water, not its middle. The rim reaches 9 beyond the
 * water on each side.
 */
const basin = (art: Art, x: number, y: number, width: number, depth: number, turn: number): string =>
  group(
    `translate(${x} ${y})rotate(${turn})`,
    rect(-9, -9, width + 18, depth + 18, art.c.wall, ' rx="8"'),
    rect(0, 0, width, depth, art.down(lighter(art.c.pool, 0.1), art.c.pool, mix(art.c.pool, art.c.deep, 0.35)), ' rx="4"'),
    rect(0, 0, width, 7, art.c.deep, faint(0.3)),
  );

export const resort: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const shore = shoreOf(art, 0.14);
    const terrace = along(shore, 0.16, 0.06, 1.1, 7);
    const upper = along(shore, 0.36, 0, 1, 6);
    // One angle for roofs, terrace, pool and sunbeds, so that the buildings stand parallel
    // although the shore bends.
    const turn = turnOf(terrace[2] ?? [0, 0], terrace[4] ?? [1, 0]);
    const [x, y] = terrace[2] ?? [480, 500];
    // The third and fourth roofs of the lower row are left out to make room for the terrace with
    // the pool, which starts from the third point. Trees come before the buildings, as they may
    // grow where these stand.
    return [
      coastline(art, shore, cliffs(art)),
      woods(art, shore, 0.1, 170),
      ...terrace.map(([left, top], i) => (i === 2 || i === 3 ? '' : roof(art, left, top, 120, 74, turn))),
      ...upper.map(([left, top]) => roof(art, left, top, art.between(110, 170), 82, turn)),
      group(`translate(${x - 20} ${y - 22})rotate(${turn})`, rect(0, 0, 300, 150, lighter(art.c.stone, 0.25), ' rx="10"')),
      basin(art, x + 12, y + 10, 230, 62, turn),
      group(`translate(${x} ${y})rotate(${turn})`, ...times(5, (i) => sunbeds(art, 30 + i * 52, 104, 36))),
      ...times(6, () => palmTop(art, art.between(100, 1100), y + art.between(130, 190), 46)),
    ].join('');
  },
};

export const lido: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    // The grid and the paving reach far beyond the picture, or the turn by 9 degrees would bare
    // its corners.
    const tiles = times(28, (i) => `M${i * 72 - 300} -300V1300M-300 ${i * 72 - 300}H1700`).join('');
    return [
      group(
        'rotate(-9 600 450)',
        stone(art, [-300, -300, 1800, 1500], lighter(c.stone, 0.2), 0.12, 30),
        line(tiles, c.shade, 2, faint(0.35)),
        rect(148, 258, 904, 384, c.wall, ' rx="16"'),
        rect(160, 270, 880, 360, art.down(lighter(c.pool, 0.12), c.pool, mix(c.pool, c.deep, 0.25)), ' rx="8"'),
        caustics(art, [160, 270, 880, 360], 13, 0.6),
        rect(160, 270, 880, 16, c.deep, faint(0.35)),
        ...times(3, (i) => rect(160 + i * 26, 430, 26, 200, '#ffffff', faint(0.3 - i * 0.09))),
        ...times(7, (i) => sunbeds(art, 215 + i * 130, 178, 88)),
        ...times(9, (i) => sunbed(art, 200 + i * 100, 718, 84, 180)),
      ),
      ...[
        [60, 120],
        [1130, 90],
        [90, 800],
        [1120, 820],
        [640, 880],
      ].map(([x = 0, y = 0]) => palmTop(art, x, y, art.between(110, 150))),
    ].join('');
  },
};

export const tennis: Scene = {
  times: ['morning', 'golden'],
  draw: (art) => {
    const { c } = art;
    // Mixed with a little of the scene's sand, so that the clay follows the light of the day.
    const clay = mix('#b5583a', c.sand, 0.15);
    const lines = 'M230 180H970V720H230zM230 248H970M230 652H970M405 248V652M795 248V652M405 450H795M230 450h14M970 450h-14';
    return [
      stone(art, ALL, mix(c.leaf, c.hill, 0.5), 0.3, 22),
      group(
        'rotate(-14 600 450)',
        rect(96, 76, 1008, 748, mix(c.leaf, c.pool, 0.2), ' rx="6"'),
        stone(art, [110, 90, 980, 720], clay, 0.14, 26),
        line(lines, '#ffffff', 6),
        line('M612 160V752', c.dark, 12, faint(0.3)),
        line('M600 150V750', c.wall, 6),
        oval(600, 150, 8, 8, c.dark),
        oval(600, 750, 8, 8, c.dark),
        rect(560, 96, 34, 14, c.wall),
        rect(612, 96, 34, 14, c.wall),
        oval(330, 560, 7, 7, '#dfe957'),
      ),
      ...times(34, (i) => {
        // Deals the trees to the four edges in turn: 0 is the top, 1 the bottom, 2 the left and 3
        // the right. They stay outside the turned group and so frame the picture, not the court.
        const [edge, at] = [i % 4, art.between(0, 1)];
        const [x, y] =
          edge < 2
            ? [at * WIDTH, edge ? art.between(840, 900) : art.between(0, 40)]
            : [edge === 2 ? art.between(0, 70) : art.between(1130, 1200), at * HEIGHT];
        return treetop(art, x, y, art.between(40, 78));
      }),
    ].join('');
  },
};
