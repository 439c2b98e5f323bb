import type { NumberOrText } from '../number-or-text';
import { recordsOf, textOf } from '../records';

/** A menu to order from, in the room or at a table. */
export interface FoodMenu {
  readonly name?: string;
  readonly subtitle?: string;
  /** Whether the menu takes orders for the time asked. */
  readonly allowToReserve?: boolean;
  readonly allDayOpen?: boolean;
  readonly reservationTimeSlots?: readonly { readonly from?: string; readonly to?: string }[];
  readonly categories?: readonly FoodCategory[];
}

export interface FoodCategory {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly food?: readonly MenuFood[];
}

export interface MenuFood {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly price?: NumberOrText;
  readonly description?: string;
  /** Image URL. */
  readonly path?: string;
  readonly hidePrice?: boolean;
  /** 0 or absent means no limit. */
  readonly limitPerOrder?: number;
  /** The ids of the foods to offer once this one is in the cart. */
  readonly relatedFood?: readonly NumberOrText[];
  readonly foodChar?: readonly FoodCharGroup[];
  /** What the food contains. */
  readonly foodAllergens?: readonly { readonly name?: string }[];
  /** What the guest may declare for it. */
  readonly foodAllergies?: readonly FoodAllergy[];
}

/** A group of extras. */
export interface FoodCharGroup {
  readonly id: NumberOrText;
  readonly name?: string;
  readonly required?: boolean;
  readonly multiValue?: boolean;
  readonly showPrices?: boolean;
  readonly values?: readonly FoodCharValue[];
}

/** An extra. The order carries it whole, with whatever else the menu has sent. */
export interface FoodCharValue {
  readonly name?: string;
  readonly price?: NumberOrText;
}

export interface FoodAllergy {
  readonly id: NumberOrText;
  readonly name?: string;
}

/** A category, or one of its foods, with the menu that holds it. */
export interface MenuPlace {
  readonly menu: FoodMenu;
  readonly category: FoodCategory;
  readonly food?: MenuFood;
}

export type FoodPlace = Required<MenuPlace>;

const categoriesOf = (menus: readonly FoodMenu[]): MenuPlace[] =>
  menus.flatMap((menu) => recordsOf(menu.categories).map((category) => ({ menu, category })));

/** All foods, each with the place that lists it. */
export const foodsOf = (menus: readonly FoodMenu[]): FoodPlace[] =>
  categoriesOf(menus).flatMap((place) => recordsOf(place.category.food).map((food) => ({ ...place, food })));

/** The foods that a food names as related, once for each category that lists them. */
export const relatedFoodsOf = ({ relatedFood }: MenuFood, menus: readonly FoodMenu[]): FoodPlace[] =>
  (relatedFood ?? []).flatMap((id) => foodsOf(menus).filter(({ food }) => food.id === id));

/** What a banner links to. */
export interface MenuRedirect {
  readonly category?: string;
  readonly id?: NumberOrText;
}

export const findRedirect = ({ category, id }: MenuRedirect, menus: readonly FoodMenu[]): MenuPlace | undefined => {
  const places = category === 'food-category' ? categoriesOf(menus) : foodsOf(menus);
  return places.find((place) => textOf((place.food ?? place.category).id) === textOf(id));
};
