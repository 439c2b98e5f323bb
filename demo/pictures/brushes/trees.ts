import { type Art, WIDTH } from '../art.ts';
import { lighter, mix } from '../colour.ts';
import { group, line, oval, path, times, use } from './line.ts';

/** One palm leaf, from its stem to the right and down. */
const frond = (): string => {
  const rib = (t: number): [number, number] => [200 * t, -70 * t * (1 - t) * 2 + 70 * t * t];
  const tips = (side: number): string =>
    times(15, (i) => {
      const t = side > 0 ? 1 - i / 15 : i / 15;
      const [x, y] = rib(t);
      const length = 58 * Math.sin(Math.PI * (0.12 + 0.8 * t)) + 6;
      const angle = side > 0 ? 1.15 - t * 0.5 : -0.75 + t * 0.95;
      return `L${x} ${y}L${x + length * Math.cos(angle)} ${y + length * Math.sin(angle)}`;
    }).join('');
  return `<path d="M0 0${tips(-1)}L200 70${tips(1)}z"/>`;
};

export const palm = (art: Art, x: number, y: number, height: number, lean = art.between(-0.25, 0.25), colour = art.c.leaf): string => {
  const leaf = art.stamp('frond', frond);
  const [topX, topY] = [x + lean * height, y - height];
  const size = height / 480;
  const width = height / 34;
  const trunk = `M${x - width} ${y}Q${x + lean * height * 0.2} ${y - height * 0.5} ${topX - width * 0.4} ${topY}h${width * 0.8}Q${x + lean * height * 0.2 + width * 1.6} ${y - height * 0.5} ${x + width} ${y}z`;
  const leaves = (angles: readonly number[], fill: string): string =>
    `<g fill="${fill}">${angles.map((angle) => use(leaf, `scale(${Math.abs(angle) > 90 ? -1 : 1} 1)rotate(${Math.abs(angle) > 90 ? -180 - angle : angle})scale(${art.between(0.85, 1.1)})`)).join('')}</g>`;
  return (
    path(trunk, mix(art.c.wood, art.c.dark, 0.35)) +
    group(
      `translate(${topX} ${topY})scale(${size})`,
      leaves([-62, -118, 28, -208, -20], mix(colour, art.c.dark, 0.45)),
      leaves([-88, -45, -140, -2, -175], colour),
      leaves([-70, -150, -28], mix(colour, art.c.sun, 0.22)),
    )
  );
};

export const cypress = (art: Art, x: number, y: number, height: number): string => {
  const half = height * 0.11;
  const shape = (side: number): string =>
    `M${x} ${y - height}C${x + side * half * 1.3} ${y - height * 0.55} ${x + side * half * 1.2} ${y - height * 0.1} ${x + side * half * 0.5} ${y}H${x}z`;
  return path(shape(-1), mix(art.c.leaf, art.c.sun, 0.12)) + path(shape(1), mix(art.c.leaf, art.c.dark, 0.3));
};

/** A crown of leaves: dark below, lit from above. */
export const crown = (art: Art, x: number, y: number, rx: number, ry: number, colour = art.c.leaf): string => {
  const blobs = (count: number, fromY: number, toY: number, size: number, fill: string): string => {
    const arcs = times(count, () => {
      const [angle, reach] = [art.between(0, 6.3), Math.sqrt(art.between(0, 1)) * 0.8];
      const r = Math.min(rx, ry) * art.between(size * 0.7, size);
      const [cx, cy] = [x + Math.cos(angle) * reach * rx, y + ry * (fromY + (toY - fromY) * (0.5 + Math.sin(angle) * reach * 0.6))];
      return `M${cx - r} ${cy}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0`;
    });
    return path(arcs.join(''), fill);
  };
  return [
    oval(x, y, rx * 0.9, ry * 0.8, mix(colour, art.c.dark, 0.35)),
    blobs(9, -0.7, 0.9, 0.5, mix(colour, art.c.dark, 0.35)),
    blobs(9, -0.8, 0.5, 0.4, colour),
    blobs(8, -0.95, 0.1, 0.27, mix(colour, art.c.sun, 0.2)),
  ].join('');
};

/** A stone pine with its flat crown. */
export const pine = (art: Art, x: number, y: number, height: number): string => {
  const [w, top] = [height * 0.42, y - height * 0.8];
  const wood = mix(art.c.wood, art.c.dark, 0.4);
  return [
    line(
      `M${x} ${y}Q${x + 8} ${y - height * 0.4} ${x - 4} ${top}M${x + 3} ${y - height * 0.5}L${x - w * 0.45} ${top}M${x + 2} ${y - height * 0.55}L${x + w * 0.5} ${top}`,
      wood,
      height / 36,
    ),
    crown(art, x, top - height * 0.03, w, height * 0.16),
  ].join('');
};

/** Grass and flowers at the lower edge. */
export const blades = (art: Art, y: number, height: number, colour: string): string =>
  path(
    times(46, () => {
      const [x, h, bend] = [art.between(0, WIDTH), height * art.between(0.5, 1.2), art.between(-40, 40)];
      return `M${x - 5} ${y}Q${x} ${y - h * 0.6} ${x + bend} ${y - h}Q${x + 7} ${y - h * 0.5} ${x + 6} ${y}`;
    }).join(''),
    colour,
  );

export const bloom = (art: Art, x: number, y: number, spread: number, height: number, count: number, colour: string): string =>
  line(times(count, () => `M${x + art.between(-1, 1) * spread} ${y + art.between(-1, 1) * height}h0`).join(''), lighter(colour, 0.15), 9);
