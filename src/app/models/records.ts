// Readers for values from outside, which may be missing or of another type than the one declared.

export const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The records in a list; none for anything that isn't a list. */
export const recordsOf = <T extends object>(list: readonly T[] | null | undefined): readonly T[] =>
  Array.isArray(list) ? (list as readonly T[]).filter(isRecord) : [];

/** The list that a reply should be. Throws for anything else, so that a broken reply doesn't read as an empty list. */
export const requireList = <T>(list: readonly T[] | null | undefined): readonly T[] => {
  if (Array.isArray(list)) return list as readonly T[];
  throw new Error('The reply is not a list');
};

/** A string or a number as text; empty for anything else. */
export const textOf = (value: unknown): string => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** Parses JSON text; null if it is missing or invalid. */
export const parseJson = <T>(text: unknown): T | null => {
  try {
    return typeof text === 'string' ? (JSON.parse(text) as T | null) : null;
  } catch {
    return null;
  }
};
