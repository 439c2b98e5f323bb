import type { Art } from '../art.ts';
import { mix } from '../colour.ts';
import { faint, group, line, oval, path, rect, times, use } from './line.ts';
import { crown } from './trees.ts';

/* Things seen from above. Their shadows fall to the lower right. */

const shadowOf = (height: number, ...shape: string[]): string =>
  `<g transform="translate(${height * 0.6} ${height * 0.45})" opacity=".28">${shape.join('')}</g>`;

/** A palm leaf along the x axis, 100 long. */
const leaf = (): string => {
  const edge = (side: 1 | -1): string =>
    times(19, (i) => {
      const t = side > 0 ? i / 18 : 1 - i / 18;
      const wide = 23 * Math.sin(Math.PI * (0.1 + 0.86 * t)) * (i % 2 ? 1 : 0.35);
      return `L${100 * t + (i % 2 ? 9 : 0)} ${side * wide}`;
    }).join('');
  return `<path d="M0 0${edge(1)}${edge(-1)}z"/>`;
};

export const palmTop = (art: Art, x: number, y: number, size: number): string => {
  const address = art.stamp('leaf', leaf);
  const start = art.between(0, 60);
  const ring = (count: number, turn: number, reach: number, fill: string): string =>
    `<g fill="${fill}">${times(count, (i) => use(address, `rotate(${start + turn + (i * 360) / count})scale(${reach})`)).join('')}</g>`;
  const { c } = art;
  return group(
    `translate(${x} ${y})scale(${size / 100})`,
    shadowOf(90, ring(9, 0, 1, c.dark)),
    ring(9, 0, 1, mix(c.leaf, c.dark, 0.35)),
    ring(8, 17, 0.86, c.leaf),
    ring(6, 5, 0.62, mix(c.leaf, c.sun, 0.3)),
  );
};

export const treetop = (art: Art, x: number, y: number, radius: number): string => {
  const kind = art.pick(['a', 'b', 'c']);
  const address = art.stamp(`tree-${kind}`, () => crown(art, 0, 0, 100, 96, mix(art.c.leaf, art.c.hill, art.between(0, 0.4))));
  return (
    oval(x + radius * 0.5, y + radius * 0.4, radius, radius, art.c.dark, faint(0.3)) +
    use(address, `translate(${x} ${y})scale(${radius / 100})`)
  );
};

/** A cloth parasol of eight sides, 100 wide either way. */
const parasol = ({ c }: Art): string =>
  times(8, (i) => {
    const [from, to] = [i, i + 1].map((side) => (side * Math.PI) / 4 + 0.2) as [number, number];
    const light = (1 + Math.cos((from + to) / 2 + 2.3)) / 2;
    const corner = (angle: number): string => `${100 * Math.cos(angle)} ${100 * Math.sin(angle)}`;
    return path(`M0 0L${corner(from)}L${corner(to)}z`, mix(mix(c.wall, c.shade, 0.55), c.wall, light));
  }).join('') + oval(0, 0, 7, 7, c.shade);

const bed = ({ c }: Art): string =>
  rect(-24, -64, 56, 140, c.dark, ' rx="8" opacity=".25"') +
  rect(-30, -70, 56, 140, c.wall, ' rx="8"') +
  rect(-30, -5, 56, 75, c.accent, ' rx="6" opacity=".75"') +
  rect(-24, -62, 44, 28, mix(c.wall, c.shade, 0.3), ' rx="8"');

export const sunbed = (art: Art, x: number, y: number, size: number, turn = 0): string =>
  use(
    art.stamp('bed', () => bed(art)),
    `translate(${x} ${y})rotate(${turn})scale(${size / 140})`,
  );

/** Two beds under a parasol. */
export const sunbeds = (art: Art, x: number, y: number, size: number, turn = 0): string =>
  group(
    `translate(${x} ${y})rotate(${turn})`,
    sunbed(art, -size * 0.42, size * 0.2, size),
    sunbed(art, size * 0.42, size * 0.2, size),
    oval(size * 0.34, size * 0.16, size * 0.62, size * 0.58, art.c.dark, faint(0.28)),
    use(
      art.stamp('parasol', () => parasol(art)),
      `translate(0 ${-size * 0.12})scale(${size / 165})`,
    ),
  );

/** A house with a flat roof and a terrace. */
export const roof = (art: Art, x: number, y: number, width: number, depth: number, turn: number): string => {
  const { c } = art;
  return group(
    `translate(${x} ${y})rotate(${turn})`,
    path(`M${width} 0l30 22v${depth}H30L0 ${depth}z`, c.dark, faint(0.32)),
    rect(0, 0, width, depth, c.wall),
    rect(5, 5, width - 10, depth - 10, mix(c.wall, c.stone, 0.45)),
    rect(width * 0.58, 5, width * 0.42 - 5, depth - 10, mix(c.stone, c.wood, 0.35)),
    line(`M${width * 0.58} 5V${depth - 5}`, c.shade, 3),
    rect(width * 0.14, depth * 0.3, 16, 12, c.shade),
  );
};

/** A motor yacht with its wake. */
export const yacht = (art: Art, x: number, y: number, size: number, turn: number): string => {
  const { c } = art;
  return group(
    `translate(${x} ${y})rotate(${turn})scale(${size / 100})`,
    path('M-12 50Q-26 190 -66 330L0 120L66 330Q26 190 12 50z', art.down(['#fff', 0.75], ['#fff', 0])),
    path('M10 -40Q34 0 28 60H-4z', c.dark, faint(0.25)),
    path('M0 -56Q22 -20 18 50H-18Q-22 -20 0 -56z', c.wall),
    path('M0 -26Q13 -8 11 24H-11Q-13 -8 0 -26z', mix(c.dark, c.far, 0.3)),
    rect(-13, 26, 26, 18, c.wood, ' rx="3"'),
  );
};
