import type { Brand } from './brand.ts';

/** Capitals of one fine line, 100 high: their width and their strokes. */
const LETTERS: Record<string, readonly [width: number, strokes: string]> = {
  A: [84, 'M0 100L42 0L84 100M14 67H70'],
  B: [56, 'M0 0V100H29A26 26 0 0 0 29 48H0M26 48A24 24 0 0 0 26 0H0'],
  C: [88, 'M86 15A50 50 0 1 0 86 85'],
  D: [80, 'M0 0V100H30A50 50 0 0 0 30 0z'],
  E: [50, 'M50 0H0V100H50M0 48H42'],
  F: [48, 'M48 0H0V100M0 48H40'],
  G: [98, 'M86 15A50 50 0 1 0 98 54H62'],
  H: [72, 'M0 0V100M72 0V100M0 48H72'],
  I: [0, 'M0 0V100'],
  J: [34, 'M34 0V72A27 27 0 0 1 0 94'],
  K: [62, 'M0 0V100M60 0L0 60M22 39L62 100'],
  L: [46, 'M0 0V100H46'],
  M: [92, 'M0 100L9 0L46 82L83 0L92 100'],
  N: [76, 'M0 100V0L76 100V0'],
  O: [100, 'M50 0A50 50 0 1 1 50 100A50 50 0 1 1 50 0'],
  P: [54, 'M0 100V0H27A26 26 0 0 1 27 53H0'],
  Q: [100, 'M50 0A50 50 0 1 1 50 100A50 50 0 1 1 50 0M64 70L96 106'],
  R: [58, 'M0 100V0H27A26 26 0 0 1 27 53H0M27 53L58 100'],
  S: [54, 'M49 17C44 5 36 0 27 0C12 0 3 10 3 23C3 54 54 43 54 73C54 90 42 100 27 100C13 100 4 93 0 81'],
  T: [68, 'M0 0H68M34 0V100'],
  U: [70, 'M0 0V65A35 35 0 0 0 70 65V0'],
  V: [80, 'M0 0L40 100L80 0'],
  W: [116, 'M0 0L30 100L58 10L86 100L116 0'],
  X: [70, 'M0 0L70 100M70 0L0 100'],
  Y: [72, 'M0 0L36 50V100M72 0L36 50'],
  Z: [64, 'M0 0H64L0 100H64'],
};

interface Line {
  readonly width: number;
  readonly drawn: string;
}

/** Some letters leave corners empty, and the gap beside them looks wide: most so where two empty corners meet. */
const OPEN_PAIR = /[AL][TVWY]|[FPTVWY][AJ]/;
const ROUND_AFTER_L = /L[CGOQS]/;
const SLANTED_OR_ROUND = /[ATVWY]|E[CGOQS]/;
const tightening = (pair: string): number =>
  OPEN_PAIR.test(pair) ? 36 : ROUND_AFTER_L.test(pair) ? 22 : SLANTED_OR_ROUND.test(pair) ? 14 : 0;

const write = (text: string, spacing: number): Line => {
  let width = 0;
  const letters = [...text.toUpperCase()].map((letter, i, all) => {
    const [own, strokes] = LETTERS[letter] ?? [30, ''];
    if (i) width -= tightening(`${all[i - 1]}${letter}`);
    const at = width;
    width += own + spacing;
    return `<path transform="translate(${at})" d="${strokes}"/>`;
  });
  return { width: width - spacing, drawn: letters.join('') };
};

/** White ink lies on pictures: it is stronger. */
const strokeOf = (colour: string): number => (colour === '#ffffff' ? 10 : 7);

const inked = (width: number, height: number, colour: string, drawn: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g fill="none" stroke="${colour}" stroke-width="${strokeOf(colour)}" stroke-linejoin="round">${drawn}</g></svg>`;

/** The property's name: its first word large, the others small between two rules. */
export const wordmark = ({ name: [first, ...rest] }: Brand, colour: string): string => {
  const large = write(first, 34);
  const small = write(rest.join(' '), 60);
  const scale = 0.3;
  const width = large.width + 20;
  const rule = (large.width - small.width * scale) / 2 - 26;
  const under = rest.length
    ? `<g transform="translate(${rule + 36} 152)scale(${scale})" stroke-width="${2 * strokeOf(colour)}">${small.drawn}</g>${rule > 10 ? `<path stroke-width="3" d="M10 167h${rule}M${width - 10} 167h${-rule}"/>` : ''}`
    : '';
  return inked(width, rest.length ? 192 : 120, colour, `<g transform="translate(10 10)">${large.drawn}</g>${under}`);
};

/** The name in white on a plate of the property's colour, which can be read on a photo and on a plain page alike. */
export const badge = ({ name: [first], primary }: Brand): string => {
  const name = write(first, 34);
  const width = name.width + 160;
  const plate = `<rect width="${width}" height="220" rx="40" fill="${primary}" stroke="none"/>`;
  return inked(width, 220, primary, `${plate}<g transform="translate(80 60)" stroke="#fff" stroke-width="7">${name.drawn}</g>`);
};

/** Its first letter in white on a seal of this colour. */
export const seal = ({ name: [first] }: Brand, colour: string): string => {
  const letter = write(first.charAt(0), 0);
  const disc = `<circle cx="150" cy="150" r="146" fill="${colour}" stroke="none"/><circle cx="150" cy="150" r="126" stroke="#fff" stroke-width="4"/>`;
  return inked(300, 300, colour, `${disc}<g transform="translate(${150 - letter.width / 2} 100)" stroke="#fff">${letter.drawn}</g>`);
};

/** Its first letter in a ring that turns while something loads, on a disc that sets it off from the dark overlay. */
export const monogram = ({ name: [first] }: Brand, colour: string): string => {
  const letter = write(first.charAt(0), 0);
  const turn =
    '<animateTransform attributeName="transform" type="rotate" from="0 150 150" to="360 150 150" dur="2.4s" repeatCount="indefinite"/>';
  const ring = `<circle cx="150" cy="150" r="130" stroke-width="3" opacity=".3"/><path d="M150 20A130 130 0 0 1 280 150" stroke-width="4">${turn}</path>`;
  const disc = '<circle cx="150" cy="150" r="150" fill="#fff" stroke="none"/>';
  return inked(300, 300, colour, `${disc}${ring}<g transform="translate(${150 - letter.width / 2} 100)">${letter.drawn}</g>`);
};
