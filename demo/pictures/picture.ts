import { artOf, HEIGHT, WIDTH } from './art.ts';
import { type Brand, brand, INK } from './brand.ts';
import { tierCard } from './cards.ts';
import { flags } from './flags.ts';
import { icon } from './icons.ts';
import { lettering, widthOf } from './lettering.ts';
import { badge, monogram, seal, wordmark } from './logos.ts';
import { mapPicture } from './maps.ts';
import { sceneOf, timesOf } from './scenes/index.ts';

/** Keeps numbers short: four digits are finer than any screen. */
const tidy = (svg: string): string => svg.replace(/\d*\.\d{2,}(e-\d+)?/g, (number) => String(Number(Number(number).toPrecision(4))));

const escaped = (words: string): string => words.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Lines of text on a white label, centred on the origin. */
const label = (lines: readonly string[], size: number, name = ''): string => {
  const [width, height] = [size * (Math.max(...lines.map(widthOf)) + 1.1), size * (1.2 * lines.length + 0.6)];
  const texts = lines.map((line, i) => `<text y="${size * (0.32 + 1.2 * i - 0.6 * (lines.length - 1))}">${escaped(line)}</text>`);
  const plate = `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${size / 2}" fill="#fff" opacity=".92"/>`;
  return `<g class="${name}" fill="${INK}" font-size="${size}" text-anchor="middle">${plate}${texts.join('')}</g>`;
};

/** One line at the top of a wide picture. */
const headline = (own: Brand, words: string): string => {
  const { styles, family } = lettering(own, words);
  return `<style>${styles}</style><g transform="translate(600 150)" font-family="${family}">${label([words], Math.min(72, 1200 / words.length))}</g>`;
};

/** Narrow tiles have short lines. The high picture at the head of a page has the name below it already. */
const TILE_STYLE =
  '.wide{display:none}@media(min-width:200px){.narrow{display:none}.wide{display:block}}' +
  '@media(min-width:310px) and (max-aspect-ratio:3/2){.wide{display:none}}';

/** The cards of a home menu are wider than the pictures beside the captions of a list. */
const CARD_STYLE = `${TILE_STYLE}@media(max-width:150px){.narrow{display:none}}`;

/** A banner fills the screen. */
const BANNER_STYLE = '.narrow{display:none}.wide{transform:scale(1.5)}';

/** Breaks words into lines of about that many letters. */
const wrapped = (words: string, letters: number): string[] => words.match(new RegExp(`\\S.{0,${letters - 1}}(?= |$)|\\S+`, 'g')) ?? [];

/** The name of a tile over its picture. The drawing takes the shape of the tile, so that the letters keep their size in any. */
const named = (own: Brand, words: string, drawn: string, style: string): string => {
  const scene = drawn.replace(/width="\d+" height="\d+"/, 'width="100%" height="100%"');
  const { styles, family } = lettering(own, words);
  const labels = label(wrapped(words, 9), 15, 'narrow') + label(wrapped(words, 17), 20, 'wide');
  return `<svg xmlns="http://www.w3.org/2000/svg"><style>${styles}${style}</style>${scene}<svg x="50%" y="50%" overflow="visible" font-family="${family}">${labels}</svg></svg>`;
};

const scenery = (property: string, area: string, file: string): string => {
  // "beach--Bay beach.jpg" is "beach.jpg" with words on it. A third hyphen puts them at the top, a tilde leaves them out in a list, and a
  // plus enlarges them for a banner.
  const [, subject, place, words] = /^(.+?)--([-~+]?)(.+)(?=\.)/.exec(file) ?? [];
  const own = subject ? `${subject}.jpg` : file;
  const scene = sceneOf(own);
  const art = artOf(property, `${area}/${own}`, timesOf(own, scene));
  const drawn = scene.draw(art);
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice"><defs>${art.defs()}</defs>${drawn}${words && place === '-' ? headline(brand(property), words) : ''}</svg>`;
  return words && place !== '-'
    ? named(brand(property), words, picture, { '+': BANNER_STYLE, '~': CARD_STYLE }[place ?? ''] ?? TILE_STYLE)
    : picture;
};

/** Lies at the foot of a map's pin. */
const pinShadow =
  '<svg xmlns="http://www.w3.org/2000/svg" width="41" height="41"><ellipse cx="15" cy="38" rx="11" ry="3" opacity=".25"/></svg>';

/** Browser tests look at no picture: a plain one spares them the drawing. */
const PLAIN = process.env.PICTURES === 'plain';

const ground = (colour: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><path d="M0 0h1200v900H0z" fill="${colour}"/></svg>`;

const ICON_AREAS = /^(icon|global-icons|tabs|sidebar|shopping-cart|other)(\/|$)/;
const ICON_NAMES = /icon|btn|button|arrow|cart|close|seos|unlocked/i;

/** Draws a picture of the asset bucket from its area and file name: the same for the same address. */
export const picture = (property: string, path: string): string => {
  const slash = path.lastIndexOf('/');
  const [area, file] = [path.slice(0, Math.max(0, slash)), path.slice(slash + 1)];
  const own = brand(property);
  const ink = area === 'sidebar' ? own.menu : own.ink;
  // The screen that a link into the app opens first has a logo with a number for its name, on a dark ground.
  const isNumbered = area === 'logos' && /^\d/.test(file);
  const colour = /white|light/i.test(file) || isNumbered || (area === 'tabs' && own.colouredTabs) ? '#ffffff' : ink;
  const fixed = flags[file] ?? tierCard(own, file);
  if (fixed) return fixed;
  if (/shadow/i.test(file)) return pinShadow;
  if (area === 'map') return mapPicture(property, file);
  if (/anniversary/i.test(file)) return seal(own, own.secondary);
  if (/badge/i.test(file)) return badge(own);
  if (/loader/i.test(file)) return monogram(own, colour);
  // "suites-logo.svg" is that of a brand within the group.
  const [, name] = /^(\w+)-logo/.exec(file) ?? [];
  if (isNumbered || /logo/i.test(file)) return wordmark(name ? { ...own, name: [name] } : own, colour);
  if (ICON_AREAS.test(area) || ICON_NAMES.test(file)) return icon(file, colour);
  return PLAIN ? ground(own.primary) : tidy(scenery(property, area, file));
};
