/** The back end sends ids, prices and positions sometimes as numbers and sometimes as strings. */
export type NumberOrText = number | string;
