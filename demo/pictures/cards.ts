import type { Brand } from './brand.ts';
import { wordmark } from './logos.ts';

/** Each tier's ground and the metal that it is printed in. */
const TIERS: Readonly<Record<string, readonly [ground: string, metal: string]>> = {
  black: ['#17171a', '#c0b38c'],
  crystal: ['#16384a', '#cfe3ea'],
  silver: ['#343b43', '#d5d8dc'],
  gold: ['#3d2f12', '#e0c98a'],
};

/** The card of the loyalty tier that a file is named after, such as "gold_card.png". Its lower left corner is free for a name. */
export const tierCard = (own: Brand, file: string): string | undefined => {
  const words = file.toLowerCase().split(/[^a-z]/);
  const [tier, colours] = Object.entries(TIERS).find(([name]) => words.includes(name)) ?? [];
  if (!tier || !colours || !words.includes('card')) return undefined;
  const [ground, metal] = colours;
  const rings = Array.from({ length: 9 }, (_, i) => `<circle cx="860" cy="560" r="${90 + i * 42}" opacity="${0.5 - i * 0.05}"/>`);
  const logo = `data:image/svg+xml;base64,${btoa(wordmark(own, metal))}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="856" height="540" viewBox="0 0 856 540"><rect width="856" height="540" fill="${ground}"/><g fill="none" stroke="${metal}" stroke-width="2">${rings.join('')}</g><image href="${logo}" x="40" y="44" width="340" height="130" preserveAspectRatio="xMinYMid"/><text x="800" y="122" fill="${metal}" font-family="Georgia,serif" font-size="38" letter-spacing="8" text-anchor="end">${tier.toUpperCase()}</text></svg>`;
};
