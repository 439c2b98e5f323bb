/**
 * Reads a hex colour into one lightness and two colour axes, changes it there and writes it back
 * as hex. Mixing and turning both go through toLab and toHex, which undo each other up to
 * rounding, so a change to the numbers of one needs the matching change in the other.
 */
type Lab = readonly [lightness: number, a: number, b: number];

const linear = (part: number): number => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4);
const gamma = (part: number): number => (part <= 0.0031308 ? part * 12.92 : 1.055 * part ** (1 / 2.4) - 0.055);

const toLab = (hex: string): Lab => {
  // Needs a hash and six digits: "#ff8000" is cut at 1, 3 and 5 into ff, 80 and 00.
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => linear(parseInt(hex.slice(at, at + 2), 16) / 255));
  const l = Math.cbrt(0.4122 * r + 0.5363 * g + 0.0514 * b);
  const m = Math.cbrt(0.2119 * r + 0.6807 * g + 0.1074 * b);
  const s = Math.cbrt(0.0883 * r + 0.2817 * g + 0.63 * b);
  return [0.2105 * l + 0.7936 * m - 0.0041 * s, 1.978 * l - 2.4286 * m + 0.4506 * s, 0.0259 * l + 0.7828 * m - 0.8087 * s];
};

const toHex = ([lightness, a, b]: Lab): string => {
  const l = (lightness + 0.3963 * a + 0.2158 * b) ** 3;
  const m = (lightness - 0.1056 * a - 0.0639 * b) ** 3;
  const s = (lightness - 0.0895 * a - 1.2915 * b) ** 3;
  const parts = [4.0767 * l - 3.3077 * m + 0.231 * s, -1.2684 * l + 2.6098 * m - 0.3413 * s, -0.0042 * l - 0.7034 * m + 1.7076 * s];
  // Colours that a screen can't show are cut to the range from 0 to 1. A value of 5 is padded to
  // "05", or the digits after it would shift.
  return `#${parts
    .map((part) =>
      Math.round(255 * Math.min(1, Math.max(0, gamma(Math.max(0, part)))))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
};

/** The colour between two, evenly to the eye: 0 gives the first, 1 the second. */
export const mix = (from: string, to: string, amount: number): string => {
  const [a, b] = [toLab(from), toLab(to)];
  const part = (i: 0 | 1 | 2): number => a[i] + (b[i] - a[i]) * amount;
  return toHex([part(0), part(1), part(2)]);
};

/** The same lightness with another hue and strength. */
export const turn = (hex: string, degrees: number, strength = 1): string => {
  // Turning moves only the two colour axes, so the lightness stays; a strength of 0 leaves a grey.
  const [lightness, a, b] = toLab(hex);
  const angle = (degrees * Math.PI) / 180;
  return toHex([lightness, strength * (a * Math.cos(angle) - b * Math.sin(angle)), strength * (a * Math.sin(angle) + b * Math.cos(angle))]);
};

export const lighter = (hex: string, amount: number): string => mix(hex, '#ffffff', amount);
