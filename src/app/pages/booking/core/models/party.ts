import type { RoomParty } from './booking';

export const YOUNGEST_AGE = '< 2';
export const childrenAges = [YOUNGEST_AGE, '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'];

const OLDEST_INFANT = 2;

/** An age as both engines take it. */
export const ageInYears = (age: string): number => (age === YOUNGEST_AGE ? 1 : Number(age));

/** Counts the guests of the rooms; infants don't count as children. */
export const headcount = (rooms: readonly RoomParty[]): Record<'adults' | 'children' | 'infants', number> => {
  const ages = rooms.flatMap((room) => room.ages.map(ageInYears));
  const infants = ages.filter((age) => age <= OLDEST_INFANT).length;
  return { adults: rooms.reduce((sum, room) => sum + room.adults, 0), children: ages.length - infants, infants };
};

/** WebHotelier's `party`: JSON text, in which infants stand among the children. */
export const partyText = (rooms: readonly RoomParty[]): string =>
  JSON.stringify(rooms.map(({ adults, ages }) => (ages.length ? { adults, children: ages.map(ageInYears) } : { adults })));

/** Cuts a list to a length, or fills it up to that with `filler`. */
export const resized = <T>(list: readonly T[], length: number, filler: T): T[] => Array.from({ length }, (_, i) => list[i] ?? filler);
