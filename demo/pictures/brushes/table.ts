import type { Art } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { faint, group, line, oval, path, rect, times } from './line.ts';

/* A laid table from above; light comes from the upper left. */

const round = (art: Art, x: number, y: number, r: number, fill: string): string =>
  oval(x + r * 0.1, y + r * 0.12, r * 1.02, r * 1.02, art.c.dark, faint(0.3)) + oval(x, y, r, r, fill);

export const plate = (art: Art, x: number, y: number, r: number, colour = '#f7f4ee'): string => {
  const dark = mix(colour, art.c.dark, 0.2);
  return (
    oval(
      x + r * 0.08,
      y + r * 0.1,
      r * 1.03,
      r * 1.03,
      art.glow([art.c.dark, 0.5], [art.c.dark, 0.5], [art.c.dark, 0.45], [art.c.dark, 0]),
    ) +
    oval(x, y, r, r, art.across(lighter(colour, 0.5), colour, dark)) +
    oval(x, y, r * 0.74, r * 0.74, art.across(dark, colour, lighter(colour, 0.6))) +
    oval(x, y, r * 0.7, r * 0.7, colour)
  );
};

export const citrus = (art: Art, x: number, y: number, r: number, colour = '#f4c93c'): string =>
  round(art, x, y, r, colour) +
  oval(x, y, r * 0.9, r * 0.9, '#fbf3d4') +
  path(
    times(9, (i) => {
      const [a, b] = [(i * 40 + 4) * 0.01745, (i * 40 + 36) * 0.01745];
      const at = (angle: number): string => `${x + r * 0.8 * Math.cos(angle)} ${y + r * 0.8 * Math.sin(angle)}`;
      return `M${x} ${y}L${at(a)}A${r * 0.8} ${r * 0.8} 0 0 1 ${at(b)}z`;
    }).join(''),
    lighter(colour, 0.12),
  );

/** Tomatoes, berries, olives. */
export const berry = (art: Art, x: number, y: number, r: number, colour: string): string =>
  round(art, x, y, r, art.glow(lighter(colour, 0.25), colour, mix(colour, art.c.dark, 0.35))) +
  oval(x - r * 0.35, y - r * 0.4, r * 0.2, r * 0.13, '#fff', faint(0.75));

export const herb = (art: Art, x: number, y: number, size: number, turn: number): string => {
  const leaves = (shift: number): string =>
    times(5, (i) => {
      const [at, side] = [i * 20 - 40, i % 2 ? 1 : -1];
      return `M${at} ${shift}q${6 * side} ${-26 * side} ${34} ${-20 * side}q-6 ${22 * side} -34 ${20 * side}`;
    }).join('');
  return group(
    `translate(${x} ${y})rotate(${turn})scale(${size / 50})`,
    path(leaves(4), art.c.dark, faint(0.25)),
    line('M-50 0Q0 6 50 -2', '#5d8a3f', 3),
    path(leaves(0), art.across('#3f7a3a', '#74a548')),
  );
};

export const cutlery = (art: Art, x: number, y: number, turn = 0): string => {
  const steel = art.across('#f2f2ef', '#b9bcbd', '#eceae4');
  const fork = 'M-6 210V20Q-24 10 -24 -30V-80h6v50h6v-50h6v50h6v-50h6v50h6v-50h6v50Q16 10 6 20V210Q0 220 -6 210z';
  const knife = 'M64 210V10H60Q58 -70 78 -90Q86 -40 82 10H76V210Q70 220 64 210z';
  return group(
    `translate(${x} ${y})rotate(${turn})`,
    `<g transform="translate(7 9)">${path(fork + knife, art.c.dark, faint(0.3))}</g>`,
    path(fork + knife, steel),
  );
};

export const bowl = (art: Art, x: number, y: number, r: number, content: string, colour = '#efe9df'): string =>
  plate(art, x, y, r, colour) + oval(x, y, r * 0.78, r * 0.78, art.across(mix(content, art.c.dark, 0.25), content, lighter(content, 0.15)));

export const coffee = (art: Art, x: number, y: number, r: number): string =>
  plate(art, x, y, r * 1.6) +
  rect(x + r * 0.7, y - r * 0.16, r * 0.65, r * 0.32, '#f7f4ee', ` rx="${r * 0.14}"`) +
  bowl(art, x, y, r, '#7a4a2b', '#fffdf8') +
  path(
    `M${x} ${y + r * 0.45}C${x - r * 0.8} ${y - r * 0.1} ${x - r * 0.3} ${y - r * 0.6} ${x} ${y - r * 0.2}C${x + r * 0.3} ${y - r * 0.6} ${x + r * 0.8} ${y - r * 0.1} ${x} ${y + r * 0.45}z`,
    '#efd9b8',
  );

export const napkin = (art: Art, x: number, y: number, turn: number): string =>
  group(
    `translate(${x} ${y})rotate(${turn})`,
    rect(8, 10, 230, 330, art.c.dark, ' opacity=".25"'),
    rect(
      0,
      0,
      230,
      330,
      art.across(mix(art.c.accent, '#f4efe6', 0.72), mix(art.c.accent, '#f4efe6', 0.85), mix(art.c.accent, '#f4efe6', 0.7)),
    ),
    line('M76 0V330M153 0V330', art.c.dark, 2, faint(0.15)),
  );
