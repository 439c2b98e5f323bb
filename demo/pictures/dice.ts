/** Chance that always falls alike for the same text. */
export interface Dice {
  between: (from: number, to: number) => number;
  pick: <T>(choices: readonly [T, ...T[]]) => T;
  /** True as often as the share says. */
  chance: (share: number) => boolean;
}

export const diceOf = (text: string): Dice => {
  let state = 2166136261;
  // The order of the letters counts too: each is mixed into what the earlier ones left.
  for (const letter of text) state = Math.imul(state ^ (letter.codePointAt(0) ?? 0), 16777619);
  const next = (): number => {
    // Each draw moves the shared state on, so an extra draw changes all later ones from the same
    // dice.
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // Unsigned before the division: the result reaches 0 but never 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    between: (from, to) => from + (to - from) * next(),
    pick: (choices) => choices[Math.floor(next() * choices.length)] ?? choices[0],
    chance: (share) => next() < share,
  };
};
