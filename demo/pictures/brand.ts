import * as environments from '../../src/app/configurations/environments';
import * as sets from '../../src/app/configurations/index';
import type { ConfigurationSet } from '../../src/app/configurations/model';
import { SANS } from '../../src/app/configurations/shared/theme';

/** What a property's pictures know of it. */
export interface Brand {
  /** The words of its name. */
  readonly name: readonly [string, ...string[]];
  readonly primary: string;
  readonly secondary: string;
  /** The colour of its logo and icons. */
  readonly ink: string;
  /** The colour of the icons in its side menu. */
  readonly menu: string;
  /** Whether its tab bar is coloured, so that its icons must be light. */
  readonly colouredTabs: boolean;
  /** Whether its headings are sans-serif. */
  readonly isSans: boolean;
}

/** Of a property without colours of its own: its gold, dark enough for fine lines. */
const GOLD = '#806526';

/** The colour of words. */
export const INK = '#22282b';

const brandOf = (set: keyof typeof sets): Brand => {
  const { global, tabs, sideBar }: ConfigurationSet = sets[set];
  const [first = set, ...rest] = set.replace(/New$/, '').split(/(?=[A-Z])/);
  const primary = global.globalStyling?.['--ion-color-primary'] ?? GOLD;
  const secondary = global.globalStyling?.['--ion-color-secondary'] ?? '#7f6c5e';
  // Where the houses of a group have colours of their own, the logo and icons that they share are black.
  const ink = global.globalStylingPerHotel ? INK : primary;
  return {
    name: [first, ...rest],
    primary,
    secondary,
    ink,
    menu: sideBar?.mainMenuCssClass?.includes('secondary-colors') ? secondary : ink,
    colouredTabs: !!tabs.tabBarColor,
    isSans: global.globalStyling?.['--app-heading-font'] === SANS,
  };
};

const brands = new Map(Object.entries(environments).map(([set, { hotelName }]) => [hotelName, brandOf(set as keyof typeof sets)]));
const STRANGER: Brand = {
  name: ['Stayvane'],
  primary: GOLD,
  secondary: '#7f6c5e',
  ink: GOLD,
  menu: GOLD,
  colouredTabs: false,
  isSans: false,
};

/** The brand behind a property key. */
export const brand = (property: string): Brand => brands.get(property) ?? STRANGER;
