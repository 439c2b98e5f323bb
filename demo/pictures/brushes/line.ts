export type Point = readonly [x: number, y: number];

/** A soft line through the middles between the points. */
export const curve = ([first, ...rest]: readonly Point[]): string => {
  if (!first) return '';
  const bends = rest.slice(0, -1).map(([x, y], i) => {
    const [nextX, nextY] = rest[i + 1] ?? [x, y];
    return `${x} ${y} ${(x + nextX) / 2} ${(y + nextY) / 2}`;
  });
  const end = rest.at(-1) ?? first;
  return `M${first[0]} ${first[1]}Q${bends.join(' ')}${bends.length ? ' ' : ''}${end[0]} ${end[1]} ${end[0]} ${end[1]}`;
};

export const path = (d: string, fill: string, more = ''): string => `<path d="${d}" fill="${fill}"${more}/>`;
export const line = (d: string, colour: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"${more}/>`;
export const rect = (x: number, y: number, width: number, height: number, fill: string, more = ''): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${more}/>`;
export const group = (transform: string, ...parts: string[]): string => `<g transform="${transform}">${parts.join('')}</g>`;
export const use = (address: string, transform: string): string => `<use href="${address}" transform="${transform}"/>`;
export const faint = (opacity: number): string => ` opacity="${opacity}"`;

export const times = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));
