/** The guest's wishes for the stay: 1 or true for each that holds, and a text for allergies without a box of their own. */
export type Preferences = Readonly<Record<string, number | boolean | string | null>>;
