/*
 * Draws places of the resort as SVG text: four with a sea view (a pool, a jetty, a terrace, a
 * bedroom), then a hall, suitcases, tools and bookshelves. A scene lists times of day and builds
 * its picture in draw, which takes colours, gradients and varying numbers from the art it is
 * given. The brushes return strings that draw joins, and since SVG paints in document order, an
 * earlier item lies behind a later one. The layouts lean on this: later shapes hide the loose ends
 * of earlier ones, so moving an item in a list changes what is seen.
 */
import { type Art, type Scene, WIDTH } from '../art.ts';
import { hills } from '../brushes/land.ts';
import { faint, group, line, oval, path, rect, times } from '../brushes/line.ts';
import { sky, type Sun, sunOver } from '../brushes/sky.ts';
import { boards, bokeh, caustics, flame, floor, stone } from '../brushes/surface.ts';
import { palm } from '../brushes/trees.ts';
import { glitter, sea as water } from '../brushes/water.ts';
import { lighter, mix } from '../colour.ts';

/**
 * The water comes last, so that it paints over whatever of the hills reaches into its area; the
 * hills are set 2 units below the horizon, which leaves no gap between the two. Without a bottom,
 * the water brush falls back on its own default.
 */
const view = (art: Art, horizon: number, sun: Sun, bottom?: number): string =>
  sky(art, horizon, sun) + hills(art, horizon + 2, 100, 0.6, 620) + water(art, horizon, sun, bottom);

/** A parasol as one who stands beside it sees it. */
const sunshade = (art: Art, x: number, y: number, size: number): string => {
  // The shapes are drawn for size 100 with the foot of the pole at the origin, so x and y say
  // where it stands. As the translation comes before the scale, the size doesn't move the foot: at
  // size 175 the pole of 118 grows to 206.5 units above the same y.
  const { c } = art;
  return group(
    `translate(${x} ${y})scale(${size / 100})`,
    oval(0, 0, 60, 5, c.dark, faint(0.25)),
    line('M0 0V-118', c.wood, 4),
    path('M-66 -88Q-30 -120 0 -126Q30 -120 66 -88Q0 -98 -66 -88z', art.across(c.wall, c.wall, mix(c.wall, c.shade, 0.9))),
    path('M-66 -88Q0 -98 66 -88L64 -78Q0 -88 -64 -78z', mix(c.wall, c.shade, 0.55)),
  );
};

const deckchair = (art: Art, x: number, y: number, size: number): string => {
  // Uses the same convention as the parasol: size 100 is full scale and the origin lies on the
  // ground. At size 70 the shadow, 72 to either side, shrinks to about 50.
  const { c } = art;
  return group(
    `translate(${x} ${y})scale(${size / 100})`,
    oval(0, 2, 72, 5, c.dark, faint(0.3)),
    line('M-56 0V-16M34 0V-16', c.wood, 5),
    line('M-64 -18H30L66 -58', c.wood, 7),
    line('M-60 -26H28L60 -62', c.wall, 13),
    line('M-58 -27H-30', c.accent, 12),
  );
};

/** A pool whose far edge meets the sea. */
export const pool: Scene = {
  times: ['morning', 'noon', 'golden'],
  // The palms are placed at 500 and 505 but painted before the pool, which starts at 470 and so
  // hides whatever of them reaches below its edge. The smaller parasol and chair come before the
  // larger pair, which has to overlap them to look nearer.
  draw: (art) => {
    const { c } = art;
    // The sea is drawn down to 480 and the pool begins at 470, an overlap of 10 units that lets no
    // background show between them.
    const horizon = 350;
    // One sun serves both the view and the glitter on the pool, which takes its x, so the shine
    // stays in line with the sun above it.
    const sun = sunOver(art, horizon);
    const near = mix(c.pool, c.deep, 0.2);
    return [
      view(art, horizon, sun, 480),
      palm(art, 1050, 500, 380, -0.12),
      palm(art, 1130, 505, 300, 0.1),
      palm(art, 70, 500, 340, 0.16),
      rect(0, 470, WIDTH, 430, art.down(mix(c.pool, c.horizon, 0.55), mix(c.pool, c.horizon, 0.2), c.pool, near)),
      caustics(art, [0, 476, WIDTH, 424], 5, 0.5, true),
      glitter(art, sun.x, 478, 860),
      rect(0, 466, WIDTH, 9, lighter(c.stone, 0.4)),
      rect(0, 475, WIDTH, 10, art.down([c.dark, 0.3], [c.dark, 0])),
      path('M1200 470H960L760 900H1200z', art.down(lighter(c.stone, 0.1), lighter(c.stone, 0.35))),
      line('M960 470L760 900', lighter(c.wall, 0.5), 8),
      line('M1040 470L960 900M1120 470L1160 900M930 540H1200M890 630H1200M835 750H1200', c.shade, 2, faint(0.5)),
      sunshade(art, 1080, 560, 110),
      deckchair(art, 1040, 575, 70),
      sunshade(art, 1090, 720, 175),
      deckchair(art, 1010, 745, 120),
    ].join('');
  },
};

/** A jetty with a thatched bar at its end. */
export const pier: Scene = {
  times: ['morning', 'noon', 'golden'],
  draw: (art) => {
    const { c } = art;
    const horizon = 420;
    // The sun is set by hand here, at a height of 360 and to the left of the jetty, whose middle
    // is at 640.
    const sun = { x: art.between(420, 560), y: horizon - 60 };
    const wood = mix(c.wood, c.sand, 0.35);
    // Turns a nearness into a height in the picture: 0 is the far end of the jetty at 470, 1 the
    // lower edge at 900. Planks, posts and flames share this scale.
    const at = (near: number): number => 470 + 430 * near;
    // Half the jetty's width at a nearness, measured from the middle at 640. It grows a little
    // faster than the painted deck, whose corners are fixed in its path: at 0.5 it gives 199 where
    // the deck has 182, so plank lines and posts reach just past the edge.
    const half = (near: number): number => 34 + 330 * near;
    const planks = times(26, (i) => {
      const near = (i / 26) ** 2.1;
      return `M${640 - half(near)} ${at(near)}H${640 + half(near)}`;
    }).join('');
    // The pairs run from far to near, so a nearer post and its flame cover those behind.
    const posts = times(6, (i) => {
      // The added 0.02 moves the first pair a little off the far end. The last pair, i = 5, comes
      // to about 0.73, which puts it at 783 with a height of about 150.
      const near = 0.02 + (i / 6) ** 1.9;
      const height = 26 + 170 * near;
      // The sides give one post to the left and one to the right of the middle, at the same
      // nearness.
      return [-1, 1]
        .map((side) => {
          // The post reaches 0.3 of its height below the deck line, so that it seems to stand in
          // the water beside the deck, and its flame sits 6 units above the top.
          const x = 640 + side * half(near);
          return (
            line(`M${x} ${at(near) + height * 0.3}V${at(near) - height}`, mix(c.wood, c.dark, 0.3), 5 + 22 * near) +
            flame(art, x, at(near) - height - 6, 4 + 13 * near)
          );
        })
        .join('');
    });
    // The shadow goes under the deck and the plank lines over it. The four supports of the bar end
    // at 420 to 424, and the roof is painted after them to cover their tops.
    return [
      view(art, horizon, sun),
      path('M596 474H684L1010 900H270z', c.dark, ' opacity=".3" transform="translate(26 10)"'),
      path(`M606 470H674L970 900H310z`, art.down(mix(wood, c.horizon, 0.4), wood, mix(wood, c.dark, 0.25))),
      line(planks, c.dark, 3, faint(0.4)),
      line('M560 472V420M720 472V420M600 474V424M680 474V424', mix(c.wood, c.dark, 0.4), 7),
      path('M528 424L600 352H680L752 424Q640 440 528 424z', art.down(mix('#b58c55', c.sun, 0.2), mix('#8a6236', c.dark, 0.25))),
      rect(560, 430, 160, 9, mix(c.wood, c.dark, 0.2)),
      flame(art, 640, 440, 7),
      ...posts,
    ].join('');
  },
};

/**
 * Drawn 200 units high with the middle of the foot at the origin, so height is the true height:
 * 190 scales by 0.95. The wine goes over the bowl, with its surface at 146 of the 200, and the
 * streak of light goes on last so that it shines on both.
 */
const wineglass = (art: Art, x: number, y: number, height: number, wine: string): string =>
  group(
    `translate(${x} ${y})scale(${height / 200})`,
    oval(4, 3, 42, 8, art.c.dark, faint(0.25)),
    line('M0 0V-92', '#ffffff', 5, faint(0.65)),
    oval(0, 0, 38, 7, '#ffffff', ' fill-opacity=".35" stroke="#fff" stroke-opacity=".6" stroke-width="1.5"'),
    path(
      'M-34 -200C-56 -140 -36 -94 0 -90C36 -94 56 -140 34 -200z',
      '#ffffff',
      ' fill-opacity=".16" stroke="#fff" stroke-opacity=".65" stroke-width="2"',
    ),
    path('M-44 -146C-42 -110 -26 -94 0 -92C26 -94 42 -110 44 -146Q0 -138 -44 -146z', art.down(lighter(wine, 0.15), wine), faint(0.9)),
    line('M-30 -186C-42 -150 -34 -124 -24 -112', '#ffffff', 5, faint(0.7)),
  );

const lights = (art: Art, from: number, to: number): string => {
  // A straight line between the two ends plus a parabola that is zero at both of them. The sag is
  // greatest in the middle, 150 × 4 × 0.25 × 0.6 = 90, so a string from 40 to 90 hangs at 65 + 90
  // = 155 there.
  const hang = (t: number): readonly [number, number] => [t * WIDTH, from + (to - from) * t + 150 * 4 * t * (1 - t) * 0.6];
  // Twenty-one points make twenty straight pieces; only the first starts the path, and the others
  // draw on from it.
  const wire = times(21, (i) => `${i ? 'L' : 'M'}${hang(i / 20).join(' ')}`).join('');
  // The half step keeps bulbs off the ends of the string. It also puts each one at an odd
  // twentieth, 0.05, 0.15 and so on, which is a corner of the wire, so the bulbs hang from the
  // drawn line and not from the curve between two points.
  const bulbs = times(10, (i) => {
    const [x, y] = hang((i + 0.5) / 10);
    return oval(x, y + 14, 46, 46, art.glow([art.c.lamp, 0.7], [art.c.lamp, 0.2], [art.c.lamp, 0])) + oval(x, y + 14, 9, 11, '#fff4d8');
  });
  return line(wire, art.c.dark, 3) + bulbs.join('');
};

/** A table for two above the sea in the evening. */
export const terrace: Scene = {
  times: ['sunset', 'golden', 'noon'],
  draw: (art) => {
    const { c } = art;
    // The view goes down to 600, behind the wall that starts at 552, so the sea has no visible
    // lower end.
    const horizon = 400;
    const sun = sunOver(art, horizon);
    const cloth = mix('#ffffff', c.wall, 0.5);
    // A place at the table differs only in x, since the heights are fixed to the table top. The
    // folded napkin is painted last and rises from the plate at 764 to a tip at 690.
    const setting = (x: number): string =>
      oval(x + 6, 772, 130, 38, c.dark, faint(0.2)) +
      oval(x, 764, 128, 37, art.down('#ffffff', mix(cloth, c.shade, 0.5))) +
      oval(x, 766, 92, 25, mix(cloth, c.shade, 0.25)) +
      path(
        `M${x - 50} 764L${x} 690L${x + 50} 764Q${x} 782 ${x - 50} 764z`,
        art.across(lighter(c.accent, 0.15), c.accent, mix(c.accent, c.dark, 0.3)),
      );
    // Goes from far to near: view, wall, blurred lights, floor, table. The floor starts at 616 and
    // covers the last 4 units of the wall. The two strings of lights slope opposite ways and cross
    // a little right of the middle, where 40 + 50t equals 130 − 120t.
    return [
      view(art, horizon, sun, 600),
      stone(art, [0, 560, WIDTH, 60], lighter(c.stone, 0.1), 0.25, 30),
      rect(0, 552, WIDTH, 12, lighter(c.stone, 0.35)),
      bokeh(art, 16, 470, 600, c.lamp, c.sun),
      rect(0, 616, WIDTH, 284, art.down(mix(c.wood, c.dark, 0.3), mix(c.wood, c.dark, 0.6))),
      path('M250 690H950L1120 900H80z', art.down(mix(cloth, c.sun, 0.25), cloth, mix(cloth, c.shade, 0.55))),
      line('M430 690L330 900M600 690V900M770 690L870 900', c.shade, 3, faint(0.35)),
      setting(370),
      setting(830),
      wineglass(art, 500, 752, 190, '#8d1f33'),
      wineglass(art, 712, 752, 190, '#8d1f33'),
      wineglass(art, 455, 790, 160, '#dfe6dc'),
      rect(576, 700, 48, 74, art.across('#fff3d4', '#efd9a8'), ' rx="8" opacity=".9"'),
      flame(art, 600, 690, 13),
      lights(art, 40, 90),
      lights(art, 130, 10),
    ].join('');
  },
};

const curtain = (art: Art, x: number, width: number): string => {
  const { c } = art;
  // Pairs of colour and opacity, spread as stops across the curtain; none is fully opaque, so the
  // view shines through. With 13 stops, an odd number, both outer edges get the white, thinner
  // stop.
  const folds = times(13, (i) => [i % 2 ? mix(c.wall, c.shade, 0.55) : '#ffffff', i % 2 ? 0.85 : 0.72] as const);
  return rect(x, 60, width, 620, art.across(...folds));
};

/**
 * The point given is the lower left corner, and the side curves bulge beyond the width. The height
 * follows from the width: for 330, the upper corners lie about 145 above y and the middle of the
 * top edge about 158.
 */
const pillow = (art: Art, x: number, y: number, width: number, colour: string): string =>
  path(
    `M${x} ${y}Q${x - 18} ${y - width * 0.42} ${x + width * 0.1} ${y - width * 0.44}Q${x + width * 0.5} ${y - width * 0.52} ${x + width * 0.9} ${y - width * 0.44}Q${x + width + 18} ${y - width * 0.42} ${x + width} ${y}z`,
    art.down('#ffffff', colour, mix(colour, art.c.shade, 0.9)),
    ` stroke="${art.c.shade}" stroke-width="3" stroke-opacity=".6"`,
  );

/** A bed before a wide window. */
export const room: Scene = {
  times: ['morning', 'noon', 'golden'],
  // The view fills the whole picture first, and the wall is then laid over it as one shape with an
  // opening from 220 to 980. Balcony and railing must therefore come before the wall, and curtains
  // after it: they overlap the opening's sides by 24 units each.
  draw: (art) => {
    const { c } = art;
    const horizon = 400;
    const sun = sunOver(art, horizon);
    // Base colour for the bed and the two back pillows; the third pillow mixes it with the second
    // colour and is painted last, to lie in front.
    const linen = mix('#ffffff', c.wall, 0.35);
    const walls = mix(c.wall, c.sand, 0.25);
    return [
      view(art, horizon, sun),
      rect(0, 520, WIDTH, 160, art.down(lighter(c.stone, 0.3), c.stone)),
      line('M250 500H950', c.dark, 7),
      line(times(24, (i) => `M${260 + i * 30} 504V640`).join(''), c.dark, 2, faint(0.6)),
      path('M0 0H1200V700H980V70H220V700H0z', art.across(mix(walls, c.shade, 0.45), walls, mix(walls, c.shade, 0.3))),
      line('M220 680V70H980V680M600 70V680', mix(c.wood, c.dark, 0.15), 12),
      curtain(art, 196, 130),
      curtain(art, 874, 130),
      rect(0, 676, WIDTH, 224, art.down(mix(c.wood, c.sand, 0.3), c.wood)),
      path('M250 676H590L500 900H60zM610 676H950L1140 900H700z', c.sun, faint(0.28)),
      line('M110 640V470', mix(c.wood, c.dark, 0.3), 6),
      oval(110, 430, 200, 170, art.glow([c.lamp, 0.55], [c.lamp, 0])),
      path('M70 470L88 386H132L150 470z', art.down('#fff6df', c.lamp)),
      path('M150 900L232 662Q600 626 968 662L1050 900z', art.down(lighter(linen, 0.5), linen, mix(linen, c.shade, 0.35))),
      line('M330 668Q300 780 250 900M520 650Q510 760 480 880M720 650Q740 760 770 890M880 662Q910 770 950 900', c.shade, 10, faint(0.22)),
      path('M222 690Q600 650 978 690L1000 760Q600 720 200 760z', art.across(lighter(c.accent, 0.1), c.accent, mix(c.accent, c.dark, 0.25))),
      pillow(art, 250, 890, 330, linen),
      pillow(art, 620, 890, 330, linen),
      pillow(art, 490, 905, 220, mix(c.second, linen, 0.5)),
    ].join('');
  },
};

/**
 * A reception hall with a counter between vases, under three lamps. It has no sky or sea, so
 * nothing here needs a sun or a horizon.
 */
export const lobby: Scene = {
  times: ['golden', 'morning'],
  draw: (art) => {
    const { c } = art;
    const wall = mix(c.wall, c.sand, 0.4);
    const niche = (x: number): string => {
      // The arc joins points 184 apart with a radius of 92, so it is an exact half circle whose
      // top lies at 270 − 92 = 178. The outline reuses the shape without its closing z, which
      // leaves the bottom edge without a stroke.
      const shape = `M${x - 92} 600V270A92 92 0 0 1 ${x + 92} 270V600z`;
      return (
        path(shape, art.down(mix(c.lamp, wall, 0.2), wall, mix(wall, c.shade, 0.4))) +
        line(shape.replace('z', ''), mix(wall, c.shade, 0.7), 6)
      );
    };
    // Stands with its foot at the given point. Nine stems fan out from −160 to 160, the middle one
    // reaching 250 up and the outer ones 162, and the leaves are scattered by numbers from art.
    // The vessel is painted last because the stems begin just below its rim.
    const vase = (x: number, y: number, size: number): string =>
      group(
        `translate(${x} ${y})scale(${size / 100})`,
        ...times(9, (i) => line(`M0 -90Q${(i - 4) * 14} -190 ${(i - 4) * 40} ${-250 + Math.abs(i - 4) * 22}`, mix(c.leaf, c.sun, 0.1), 5)),
        ...times(30, () => oval(art.between(-130, 130), art.between(-270, -160), 16, 9, mix(c.leaf, c.sun, art.between(0, 0.35)))),
        path('M-20 -96Q-58 -50 -26 0H26Q58 -50 20 -96z', art.across(c.wall, mix(c.accent, c.wall, 0.6), mix(c.accent, c.dark, 0.2))),
      );
    // Two vases share the x of the outer niches and stand at 600, where the niches end; the small
    // one stands on the counter top. The middle lamp hangs at 250 and its neighbours at 200,
    // through the remainder of the index.
    return [
      rect(0, 0, WIDTH, 640, art.down(mix(wall, c.shade, 0.35), wall, mix(wall, c.shade, 0.2))),
      ...[210, 600, 990].map(niche),
      floor(art, 640, lighter(c.stone, 0.2)),
      vase(210, 600, 100),
      vase(990, 600, 100),
      rect(330, 640, 540, 240, art.down([c.wood, 0.4], [c.wood, 0])),
      boards(art, [330, 470, 540, 190], 9, mix(c.wood, c.sand, 0.1)),
      rect(330, 470, 540, 190, art.across([c.dark, 0.35], [c.dark, 0], [c.dark, 0], [c.dark, 0.4])),
      rect(306, 446, 588, 28, art.down('#ffffff', mix('#ffffff', c.shade, 0.4)), ' rx="4"'),
      vase(790, 448, 46),
      oval(420, 444, 22, 7, '#c9a24d'),
      path('M402 444A18 16 0 0 1 438 444z', '#e7c878'),
      ...[450, 600, 750].map(
        (x, i) =>
          line(`M${x} 0V${150 + (i % 2) * 50}`, c.dark, 3) +
          oval(x, 200 + (i % 2) * 50, 150, 150, art.glow([c.lamp, 0.75], [c.lamp, 0.2], [c.lamp, 0])) +
          path(`M${x - 44} ${200 + (i % 2) * 50}A44 50 0 0 1 ${x + 44} ${200 + (i % 2) * 50}z`, art.across('#d8b267', '#8d6a32')),
      ),
    ].join('');
  },
};

/** Suitcases that wait to be fetched. */
export const luggage: Scene = {
  times: ['golden', 'morning'],
  draw: (art) => {
    const { c } = art;
    const wall = mix(c.wall, c.sand, 0.4);
    // The x is the middle of the case, and each case stands on the same ground line at 780.
    // Handle, straps and label are derived from width and height, so a case of any size keeps its
    // proportions, apart from the label's fixed 68 by 44.
    const suitcase = (x: number, width: number, height: number, colour: string): string =>
      group(
        `translate(${x} 780)`,
        oval(0, 6, width * 0.6, 18, c.dark, faint(0.25)),
        line(`M${-width * 0.18} ${-height}v-70h${width * 0.36}v70`, mix(c.wood, c.dark, 0.4), 13),
        rect(-width / 2, -height, width, height, art.across(lighter(colour, 0.12), colour, mix(colour, c.dark, 0.3)), ' rx="30"'),
        line(`M${-width * 0.27} ${-height}V0M${width * 0.27} ${-height}V0`, mix(c.wood, c.sand, 0.2), 20),
        rect(-34, -height * 0.6, 68, 44, lighter(c.wall, 0.3), ' rx="8"'),
      );
    // The small case comes last because it stands in front: it spans 515 to 725 and overlaps both
    // the tall one, which ends at 600, and the wide one, which starts at 625.
    return [
      rect(0, 0, WIDTH, 640, art.down(mix(wall, c.shade, 0.35), wall, mix(wall, c.shade, 0.2))),
      oval(600, 300, 640, 380, art.glow([c.lamp, 0.45], [c.lamp, 0])),
      floor(art, 640, lighter(c.stone, 0.2)),
      suitcase(790, 330, 300, c.second),
      suitcase(450, 300, 420, c.accent),
      suitcase(620, 210, 210, mix(c.wood, c.sand, 0.25)),
    ].join('');
  },
};

/** A hammer, a spanner and a screwdriver on a bench. */
export const tools: Scene = {
  times: ['morning', 'noon'],
  draw: (art) => {
    const { c } = art;
    const steel = art.across('#e8ecee', '#aab3b8', '#7d878c');
    // Parts are drawn around an origin that lands at x and 450, and the tool turns about that
    // point. The shadow takes the same turn, but its shift of 14 and 20 stays outside the
    // rotation, so it falls the same way however a tool lies. It is one rounded bar, not the
    // outline of the parts.
    const tool = (x: number, turn: number, ...parts: readonly string[]): string =>
      group(`translate(${x + 14} 470)rotate(${turn})`, rect(-26, -250, 52, 520, c.dark, ' rx="26" opacity=".2"')) +
      group(`translate(${x} 450)rotate(${turn})`, ...parts);
    const grip = art.across(lighter(c.accent, 0.15), c.accent, mix(c.accent, c.dark, 0.35));
    return [
      boards(art, [0, 0, WIDTH, 900], 8, mix(c.wood, c.sand, 0.25)),
      tool(
        330,
        -14,
        rect(-20, -190, 40, 460, art.across(lighter(c.wood, 0.3), c.wood), ' rx="16"'),
        rect(-118, -262, 220, 82, steel, ' rx="18"'),
      ),
      tool(
        610,
        4,
        rect(-24, -170, 48, 380, steel, ' rx="20"'),
        path('M-70 -280V-210Q-60 -150 0 -150Q60 -150 70 -210V-280L32 -250V-212H-32V-250z', steel),
        path('M-62 290V226Q-54 176 0 176Q54 176 62 226V290L28 262V230H-28V262z', steel),
      ),
      tool(880, 18, rect(-9, -280, 18, 300, steel), rect(-34, 0, 68, 260, grip, ' rx="30"')),
    ].join('');
  },
};

/** Shelves of books. */
export const library: Scene = {
  times: ['golden', 'morning'],
  draw: (art) => {
    const { c } = art;
    const wood = mix(c.wood, c.dark, 0.2);
    const covers = [c.accent, c.second, c.deep, c.sand, c.wall, mix(c.leaf, c.dark, 0.2), mix(c.wood, c.accent, 0.5)] as const;
    const shelf = (bottom: number): string => {
      const books: string[] = [];
      // The step is left out of the loop's head because it depends on the width drawn inside. A
      // last book starts before WIDTH − 70 and is at most 54 wide, so it ends short of WIDTH − 16,
      // and the side board painted later covers what passes WIDTH − 34.
      for (let x = 40; x < WIDTH - 70;) {
        const [width, height, cover] = [art.between(24, 54), art.between(150, 226), art.pick(covers)];
        // A miss leaves a gap on the shelf as wide as the book would have been.
        if (art.chance(0.93)) {
          books.push(
            rect(x, bottom - height, width - 3, height, art.across(lighter(cover, 0.12), cover, mix(cover, c.dark, 0.3)), ' rx="3"'),
          );
          // A band across the spine, 5 units in from both sides: the book is drawn at width − 3
          // and the band at width − 13.
          books.push(rect(x + 5, bottom - height + 26, width - 13, 7, lighter(c.lamp, 0.2), faint(0.7)));
        }
        // Must stay outside the condition, so that a gap takes up room too. As width is at least
        // 24, the loop comes to an end.
        x += width;
      }
      return books.join('') + rect(0, bottom, WIDTH, 26, art.down(lighter(wood, 0.2), wood));
    };
    // The shelves are 280 apart and their boards 26 thick, which leaves 254 for books of at most
    // 226. The glow comes last, to light books and wood alike.
    return [
      rect(0, 0, WIDTH, 900, mix(wood, c.dark, 0.45)),
      ...[250, 530, 810].map(shelf),
      rect(0, 0, 34, 900, wood),
      rect(WIDTH - 34, 0, 34, 900, wood),
      oval(600, 300, 700, 460, art.glow([c.lamp, 0.35], [c.lamp, 0])),
    ].join('');
  },
};
