/** A text in capitals. Greek ones carry no accents, while those of other scripts keep theirs. */
export const capitals = (text: string): string => text.toLocaleUpperCase('el');
