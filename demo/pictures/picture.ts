import { artOf, HEIGHT, WIDTH } from './art.ts';
import { brand } from './brand.ts';
import { tierCard } from './cards.ts';
import { flags } from './flags.ts';
import { icon } from './icons.ts';
import { badge, monogram, wordmark } from './logos.ts';
import { mapPicture } from './maps.ts';
import { sceneOf } from './scenes/index.ts';

/** Keeps numbers short: four digits are finer than any screen. */
const tidy = (svg: string): string => svg.replace(/\d*\.\d{2,}(e-\d+)?/g, (number) => String(Number(Number(number).toPrecision(4))));

const escaped = (words: string): string => words.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** One line at the top of a wide picture. */
const headline = (words: string): string =>
  `<path d="M0 0h1200v900H0z" opacity=".35"/><text x="600" y="200" fill="#fff" font-family="Georgia,serif" font-size="${Math.min(120, 1600 / words.length)}" text-anchor="middle">${escaped(words)}</text>`;

/** Narrow tiles have a word in each line. */
const TILE_STYLE =
  'text{fill:#fff;font:18px Georgia,serif;text-anchor:middle}.line{display:none}@media(min-width:150px){.words{display:none}.line{display:block;font-size:24px}}';

/** The name of a tile over its picture. The drawing takes the shape of the tile, so that the letters keep their size in any. */
const named = (words: string, drawn: string): string => {
  const lines = words.replace('& ', '&\u00a0').split(' ');
  const spans = lines.map((line, i) => `<tspan x="50%" dy="${i ? 1.2 : 0.35 - 0.6 * (lines.length - 1)}em">${escaped(line)}</tspan>`);
  const scene = drawn.replace(/width="\d+" height="\d+"/, 'width="100%" height="100%"');
  return `<svg xmlns="http://www.w3.org/2000/svg"><style>${TILE_STYLE}</style>${scene}<rect width="100%" height="100%" opacity=".35"/><text class="words" x="50%" y="50%">${spans.join('')}</text><text class="line" x="50%" y="50%" dy=".35em">${escaped(words)}</text></svg>`;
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
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice"><defs>${art.defs()}</defs>${drawn}<path d="M0 0h1200v900H0z" fill="${shade}"/>${words && top ? headline(words) : ''}</svg>`;
  return words && !top ? named(words, picture) : picture;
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
  const ink = area === 'sidebar' ? own.menu : own.primary;
  // The screen that a link into the app opens first has a logo with a number for its name, on a dark ground.
  const isNumbered = area === 'logos' && /^\d/.test(file);
  const colour = /white|light/i.test(file) || isNumbered || (area === 'tabs' && own.colouredTabs) ? '#ffffff' : ink;
  const fixed = flags[file] ?? tierCard(own, file);
  if (fixed) return fixed;
  if (/shadow/i.test(file)) return pinShadow;
  if (area === 'map') return mapPicture(property, file);
  if (/anniversary/i.test(file)) return monogram(own, own.secondary);
  if (/badge/i.test(file)) return badge(own);
  if (/loader/i.test(file)) return monogram(own, colour, true);
  // "suites-logo.svg" is that of a brand within the group.
  const [, name] = /^(\w+)-logo/.exec(file) ?? [];
  if (isNumbered || /logo/i.test(file)) return wordmark(name ? { ...own, name: [name] } : own, colour);
  if (ICON_AREAS.test(area) || ICON_NAMES.test(file)) return icon(file, colour);
  return PLAIN ? ground(own.primary) : tidy(scenery(property, area, file));
};
