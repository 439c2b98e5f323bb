import type { Art } from '../art.ts';
import { mix } from '../colour.ts';
import { faint, group, line, oval, path } from './line.ts';

/** A sailing boat on the water, as high as its mast. */
export const boat = (art: Art, x: number, y: number, height: number): string => {
  const { c } = art;
  const sails = path('M2 -96Q40 -50 44 -14L2 -12z', c.wall) + path('M-3 -88Q-24 -46 -34 -14L-3 -12z', mix(c.wall, c.shade, 0.55));
  const hull = path('M-42 -8H50Q42 8 30 9H-28Q-38 6 -42 -8z', mix(c.dark, c.accent, 0.3));
  return group(
    `translate(${x} ${y})scale(${height / 100})`,
    oval(4, 14, 56, 4, c.dark, faint(0.25)),
    `<g transform="translate(0 18)scale(1 -.55)" opacity=".22">${sails}</g>`,
    line('M0 -100V-8', c.dark, 2),
    sails,
    hull,
    line('M-40 -6H48', c.wall, 1.6),
  );
};
