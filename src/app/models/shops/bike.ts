import type { NumberOrText } from '../number-or-text';

/** A configurable option of a bike. */
export interface BikeCharacteristic {
  readonly id: NumberOrText;
  readonly name: string;
  readonly values: readonly string[];
  readonly required?: boolean;
  readonly multiValue?: boolean;
}

/** The values that the guest selected for an option. */
export type ChosenCharacteristic = Pick<BikeCharacteristic, 'id' | 'name' | 'values'>;

interface Bike {
  readonly id: NumberOrText;
  readonly name: string;
  readonly path?: string;
  readonly price?: NumberOrText;
  readonly description?: string;
}

/** A bike in the shop's list, details and cart. */
export interface BikeRecord extends Bike {
  /** The bike's options; in the cart, the guest's selection. */
  readonly shoppingCartChar?: readonly BikeCharacteristic[];
  /** Units in the cart. */
  readonly count?: number;
}

export interface BikeCatalogueReply {
  /** 1: the guest has no room reservation and may not order. */
  readonly status?: number;
  readonly result?: readonly { readonly categories?: readonly { readonly ShoppingCart?: readonly CatalogueBike[] }[] }[];
}

export interface CatalogueBike extends Bike {
  readonly ShoppingCartChar?: readonly BikeCharacteristic[];
}

export interface BikeOrder {
  /** "yyyy-MM-dd HH:mm" */
  readonly datetime: string;
  readonly comments?: string;
  readonly products: readonly {
    readonly id: string;
    readonly qty: string;
    /** The order spells this key differently from the catalogue. */
    readonly ShoppingCartchar: readonly ChosenCharacteristic[];
  }[];
  readonly roomNumber?: string;
}
