import { artOf, HEIGHT, WIDTH } from './art.ts';
import { brand } from './brand.ts';
import { icon } from './icons.ts';
import { monogram, wordmark } from './logos.ts';
import { sceneOf } from './scenes/index.ts';

/** Keeps numbers short: four digits are finer than any screen. */
const tidy = (svg: string): string => svg.replace(/\d*\.\d{2,}(e-\d+)?/g, (number) => String(Number(Number(number).toPrecision(4))));

/** Words over the middle of a picture, one below the other, or in one line at its top. */
const lettering = (words: string, atTop: boolean): string => {
  const lines = atTop ? [words] : words.replace('& ', '&\u00a0').split(' ');
  const size = Math.min(120, (atTop ? 1600 : 760) / Math.max(...lines.map(({ length }) => length)));
  const middle = atTop ? 160 : 450;
  const spans = lines.map((line, i) => {
    const y = middle + size * (0.35 + 1.15 * (i - (lines.length - 1) / 2));
    return `<tspan x="600" y="${y}">${line.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</tspan>`;
  });
  return `<path d="M0 0h1200v900H0z" opacity=".35"/><text fill="#fff" font-family="Georgia,serif" font-size="${size}" text-anchor="middle">${spans.join('')}</text>`;
};

const scenery = (property: string, area: string, file: string): string => {
  // "beach--Bay beach.jpg" is "beach.jpg" with words on it; a third hyphen puts them at the top.
  const [, subject, top, words] = /^(.+?)--(-?)(.+)(?=\.)/.exec(file) ?? [];
  const own = subject ? `${subject}.jpg` : file;
  const scene = sceneOf(own);
  const art = artOf(property, `${area}/${own}`, scene.times);
  const drawn = scene.draw(art);
  // Captions stand at the lower left in white, in whatever part of the picture a screen shows.
  const shade = art.down([art.c.dark, 0], [art.c.dark, 0], [art.c.dark, 0.05], [art.c.dark, 0.22]);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice"><defs>${art.defs()}</defs>${drawn}<path d="M0 0h1200v900H0z" fill="${shade}"/>${words ? lettering(words, !!top) : ''}</svg>`;
};

/** Lies at the foot of a map's pin. */
const pinShadow =
  '<svg xmlns="http://www.w3.org/2000/svg" width="41" height="41"><ellipse cx="15" cy="38" rx="11" ry="3" opacity=".25"/></svg>';

/** Browser tests look at no picture: a plain one spares them the drawing. */
const PLAIN = process.env.PICTURES === 'plain';

const ground = (colour: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><path d="M0 0h1200v900H0z" fill="${colour}"/></svg>`;

/** Groups whose chooser has its logos over a picture. */
const ON_PICTURES = ['brannock', 'veltrano', 'veltranostaff'];

const ICON_AREAS = /^(icon|global-icons|tabs|sidebar|shopping-cart|other|map)(\/|$)/;
const ICON_NAMES = /icon|btn|button|arrow|cart|close/i;

/** Draws a picture of the asset bucket from its area and file name: the same for the same address. */
export const picture = (property: string, path: string): string => {
  const slash = path.lastIndexOf('/');
  const [area, file] = [path.slice(0, Math.max(0, slash)), path.slice(slash + 1)];
  const own = brand(property);
  const ink = area === 'sidebar' ? own.menu : own.primary;
  const colour =
    /white|light/i.test(file) || (/logo/i.test(file) && ON_PICTURES.includes(property)) || (area === 'tabs' && own.colouredTabs)
      ? '#ffffff'
      : ink;
  if (/shadow/i.test(file)) return pinShadow;
  if (/anniversary/i.test(file)) return monogram(own, own.secondary);
  if (/loader/i.test(file)) return monogram(own, colour, true);
  if (/logo/i.test(file)) return wordmark(own, colour);
  if (ICON_AREAS.test(area) || ICON_NAMES.test(file)) return icon(file, colour);
  return PLAIN ? ground(own.primary) : tidy(scenery(property, area, file));
};
