/*
 * Draws three tables seen from above as SVG text: a grilled fish, a board of sushi and a
 * breakfast. Each scene lays its surface first and stacks crockery, food and garnish on it, as
 * later shapes cover earlier ones. Small local helpers draw a piece with its own shadow, and
 * scatter strews herbs and berries using numbers from art.
 */
import type { Art, Scene } from '../art.ts';
import { group, line, oval, path, rect, times } from '../brushes/line.ts';
import { boards, stone } from '../brushes/surface.ts';
import { berry, bowl, citrus, coffee, cutlery, herb, napkin, plate } from '../brushes/table.ts';
import { lighter, mix } from '../colour.ts';
import type { Time } from '../light.ts';

/**
 * The tuple type asks for at least one time, so an emptied list fails to compile.
 */
const DAY: readonly [Time, ...Time[]] = ['morning', 'noon', 'golden'];

const scatter = (art: Art, count: number, x: number, y: number, spread: number, draw: (x: number, y: number) => string): string =>
  times(count, () => {
    // The square root spreads the pieces evenly over the disc. A draw of 0.25 lands at half the
    // spread, so the inner half, a quarter of the area, gets a quarter of even draws; without the
    // root, pieces would crowd the middle. The 6.28 is a full turn in radians.
    const [angle, reach] = [art.between(0, 6.28), Math.sqrt(art.between(0, 1)) * spread];
    return draw(x + Math.cos(angle) * reach, y + Math.sin(angle) * reach);
  }).join('');

const fish = (art: Art, x: number, y: number, turn: number): string => {
  // Kept apart because the outline is used twice, for the shadow and for the fish itself.
  const body = 'M-215 4C-170 -66 -20 -86 130 -24L214 -66Q186 0 214 66L130 24C-20 86 -170 70 -215 4z';
  // The shadow's shift of 8 and 12 sits inside the turned group, so its direction turns along with
  // the fish.
  return group(
    `translate(${x} ${y})rotate(${turn})`,
    `<g transform="translate(8 12)">${path(body, art.c.dark, ' opacity=".35"')}</g>`,
    path(body, art.down('#8d6238', '#d9a765', '#e8c892', '#a97a48')),
    line('M-150 -34l44 66M-104 -50l62 94M-52 -56l70 104M2 -52l62 90M56 -42l46 64', '#4a2a17', 9, ' opacity=".55"'),
    path('M-215 4C-190 -34 -170 -44 -150 -50Q-128 0 -150 54C-172 46 -196 30 -215 4z', '#9b7046'),
    oval(-180, -8, 8, 8, '#f3ead8'),
    oval(-180, -8, 4, 4, '#1c1512'),
    path('M-60 -8Q0 -34 60 -4Q0 24 -60 -8z', '#fff4dc', ' opacity=".35"'),
  );
};

export const dish: Scene = {
  times: DAY,
  draw: (art) =>
    [
      boards(art, [0, 0, 1200, 900], 6),
      napkin(art, 890, 300, 12),
      cutlery(art, 965, 430, 12),
      plate(art, 560, 450, 330),
      scatter(art, 9, 560, 470, 190, (x, y) => herb(art, x, y, art.between(48, 70), art.between(0, 360))),
      fish(art, 555, 430, -16),
      citrus(art, 690, 590, 52),
      citrus(art, 620, 620, 46),
      scatter(art, 6, 430, 600, 60, (x, y) => berry(art, x, y, art.between(18, 26), '#c2331f')),
      herb(art, 590, 390, 64, 24),
      bowl(art, 160, 190, 92, '#c9a227'),
      bowl(art, 180, 730, 74, '#f3efe6', mix(art.c.accent, '#ffffff', 0.4)),
      herb(art, 60, 470, 90, 70),
      citrus(art, 1010, 150, 60),
    ].join(''),
};

export const sushi: Scene = {
  times: DAY,
  draw: (art) => {
    const rice = '#f8f5ee';
    // Takes the middle of the roll and paints from the outside in: shadow, wrapper of radius 50,
    // rice of 43, then the fillings. Any other order would bury the smaller discs.
    const maki = (x: number, y: number): string =>
      oval(x + 6, y + 8, 50, 50, art.c.dark, ' opacity=".4"') +
      oval(x, y, 50, 50, '#1d2a25') +
      oval(x, y, 43, 43, rice) +
      oval(x, y, 20, 20, art.glow('#f9a27c', '#ee7d52')) +
      oval(x + 13, y + 12, 9, 9, '#8fb35a');
    // Takes the upper left corner, unlike maki. The topping is 84 wide on rice of 78, so it hangs
    // over by 3 on both sides, and it leaves 9 units of rice bare at either end.
    const nigiri = (x: number, y: number, colour: string): string =>
      rect(x + 7, y + 9, 78, 178, art.c.dark, ' rx="34" opacity=".4"') +
      rect(x, y, 78, 178, rice, ' rx="34"') +
      rect(x - 3, y + 9, 84, 160, art.across(lighter(colour, 0.2), colour, mix(colour, art.c.dark, 0.15)), ' rx="30"') +
      line(times(5, (i) => `M${x + 4} ${y + 34 + i * 28}q36 -22 70 -4`).join(''), '#fff0e2', 5, ' opacity=".7"');
    // Rolls of 100 stand 112 apart, which leaves 12 between them. Both rows end before 760, so the
    // right end of the slab is free for the bowl and garnishes.
    return [
      boards(art, [0, 0, 1200, 900], 5, mix(art.c.wood, art.c.dark, 0.5)),
      rect(170, 232, 800, 470, art.c.dark, ' rx="14" opacity=".5"'),
      stone(art, [158, 216, 800, 470], '#3c4347', 0.22, 20),
      ...times(5, (i) => maki(240 + i * 112, 310)),
      ...times(5, (i) => nigiri(208 + i * 116, 440, i % 2 ? '#d94f45' : '#f08a5c')),
      bowl(art, 866, 330, 66, '#3a1d12', '#f1ece2'),
      oval(862, 560, 38, 32, art.glow('#a9c96a', '#86ab46')),
      oval(888, 628, 46, 26, art.glow('#f8d4c8', '#eeb1a2')),
      herb(art, 800, 610, 50, -30),
      line('M1030 120L1090 800M1062 116L1112 800', art.c.dark, 13, ' opacity=".35" transform="translate(9 8)"'),
      line('M1030 120L1090 800M1062 116L1112 800', '#a8623a', 12),
    ].join('');
  },
};

export const breakfast: Scene = {
  times: ['morning'],
  draw: (art) => {
    // The stack is built by call order: each later pancake is 4 smaller and lies a little up and
    // to the left, so the edge of the one below stays visible.
    const pancake = (x: number, y: number, r: number): string =>
      oval(x + 8, y + 10, r, r, art.c.dark, ' opacity=".3"') + oval(x, y, r, r, art.glow('#d99a4e', '#d08d3f', '#e6b877', '#f1cf97'));
    // The blue stands in the list twice, so an even pick takes it half of the time.
    const fruits = ['#8e1f2f', '#35406f', '#c2331f', '#35406f'] as const;
    return [
      stone(art, [0, 0, 1200, 900], '#ece7df', 0.1, 9),
      napkin(art, 60, 350, -10),
      cutlery(art, 140, 480, -10),
      plate(art, 560, 480, 290),
      pancake(575, 495, 172),
      pancake(560, 478, 168),
      pancake(548, 462, 164),
      path('M440 440Q520 360 620 400Q720 450 650 540Q600 600 520 560Q420 540 440 440z', '#b5651d', ' opacity=".45"'),
      scatter(art, 16, 552, 462, 96, (x, y) => berry(art, x, y, art.between(15, 24), art.pick(fruits))),
      herb(art, 560, 450, 46, 40),
      coffee(art, 940, 250, 92),
      bowl(art, 960, 650, 120, '#fffaf2', mix(art.c.accent, '#ffffff', 0.5)),
      scatter(art, 12, 960, 650, 70, (x, y) => berry(art, x, y, art.between(12, 19), art.pick(fruits))),
      citrus(art, 280, 160, 78, '#f0913a'),
      citrus(art, 410, 110, 70, '#f0913a'),
      herb(art, 660, 110, 80, -12),
    ].join('');
  },
};
