import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Brand } from './brand.ts';

const { resolve } = createRequire(import.meta.url);

const SCRIPTS = { latin: /./, greek: /[\u0370-\u03ff]/, cyrillic: /[\u0400-\u04ff]/ };

const faces = new Map<string, string>();

const face = (font: string, name: string): string => {
  const file = resolve(`@fontsource-variable/${font}/files/${name}-wght-normal.woff2`);
  const known = faces.get(name) ?? `@font-face{font-family:${name};src:url(data:font/woff2;base64,${readFileSync(file, 'base64')})}`;
  faces.set(name, known);
  return known;
};

/** The property's heading font for words in a picture. A picture can't load the app's fonts, so it carries those that the words need. */
export const lettering = ({ isSans }: Brand, words: string): { readonly styles: string; readonly family: string } => {
  const font = isSans ? 'manrope' : 'eb-garamond';
  const names = Object.entries(SCRIPTS).flatMap(([script, letters]) => (letters.test(words) ? [`${font}-${script}`] : []));
  return { styles: names.map((name) => face(font, name)).join(''), family: [...names, 'Georgia', 'serif'].join() };
};

/** The width of words in either font, in em. */
export const widthOf = (words: string): number =>
  [...words].reduce(
    (width, letter) =>
      width + (/[mwMWшщжюШЩЖЮ]/.test(letter) ? 0.85 : /[iljtfrI1.,’ ]/.test(letter) ? 0.33 : /\p{Lu}/u.test(letter) ? 0.7 : 0.55),
    0,
  );
