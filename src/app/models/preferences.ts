/** The guest's preferences: 1 or true for each ticked one, and free text for allergies without a checkbox. */
export type Preferences = Readonly<Record<string, number | boolean | string | null>>;
