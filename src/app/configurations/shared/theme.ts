import type { StyleMap } from '../model';

const VARIABLES = {
  primary: '--ion-color-primary',
  onPrimary: '--ion-color-primary-contrast',
  secondary: '--ion-color-secondary',
  onSecondary: '--ion-color-secondary-contrast',
  tertiary: '--ion-color-tertiary',
  background: '--ion-background-color',
  itemBorder: '--ion-item-border-color',
  font: '--ion-font-family',
  headingFont: '--app-heading-font',
};

/** For headings of properties that are modern rather than classic. */
export const SANS = "'Manrope Variable', system-ui, sans-serif";

/** Maps a property's theme values to CSS variables. Text on the primary and secondary colours defaults to white. */
export const theme = (look: Partial<Record<keyof typeof VARIABLES, string>>): StyleMap =>
  Object.fromEntries(
    Object.entries({ onPrimary: '#fff', onSecondary: '#fff', ...look }).map(([role, value]) => [
      VARIABLES[role as keyof typeof VARIABLES],
      value,
    ]),
  );
