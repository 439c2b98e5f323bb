import type { NumberOrText } from './number-or-text';

/** The data that a facility's screen passes to the menu browser. */
export interface MenuObject {
  readonly menus: readonly MenuNode[];
  readonly settings?: MenuSettings;
  readonly id?: NumberOrText;
  /** Set only for a whole catalogue. */
  readonly label?: string;
  readonly facilityId?: NumberOrText;
}

export interface MenuSettings {
  /** The menu browser gets a whole catalogue and shows a tab for each menu. */
  readonly sliding?: boolean;
  readonly showProductsDetails?: boolean;
  /** The languages of the menus; the first one is the default. */
  readonly lang?: readonly { readonly code: string; readonly name: string }[];
  readonly label?: string;
}

export interface MenuCatalogue {
  readonly id?: NumberOrText;
  readonly label?: string;
  readonly menus?: readonly MenuNode[];
}

export interface MenuNode {
  readonly id: NumberOrText;
  readonly title?: string;
  readonly subtitle?: string;
  readonly path?: string;
  readonly pdf?: readonly { readonly code: string; readonly url: string }[] | null;
  /** Sub-menus; a node without any holds products. */
  readonly children?: Readonly<Record<string, MenuNode>> | readonly MenuNode[] | null;
}

export interface MenuProduct {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly shortDescription?: string;
  readonly allergens?: readonly MenuAllergen[];
  readonly allergies?: readonly MenuAllergen[];
  readonly price?: NumberOrText;
}

export interface MenuAllergen {
  readonly icon?: string;
  readonly name?: string;
}

export interface MenuProductDetails {
  readonly name?: string;
  readonly path?: string;
  readonly description?: string;
  readonly vegeterian?: boolean;
  readonly soy?: boolean;
  readonly peanuts?: boolean;
  readonly glutenFree?: boolean;
  readonly isLiquid?: boolean;
  readonly fat?: NumberOrText;
  readonly price?: NumberOrText;
}
