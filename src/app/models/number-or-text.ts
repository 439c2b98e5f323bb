/** The back end sends ids, prices and positions as numbers here and as text there. */
export type NumberOrText = number | string;
