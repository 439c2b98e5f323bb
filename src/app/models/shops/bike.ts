import type { NumberOrText } from '../number-or-text';

/** A choice that a bike offers. */
export interface BikeCharacteristic {
  readonly id: NumberOrText;
  readonly name: string;
  readonly values: readonly string[];
  readonly required?: boolean;
  readonly multiValue?: boolean;
}

/** What the guest ticked of it. */
export type ChosenCharacteristic = Pick<BikeCharacteristic, 'id' | 'name' | 'values'>;

interface Bike {
  readonly id: NumberOrText;
  readonly name: string;
  readonly path?: string;
  readonly price?: NumberOrText;
  readonly description?: string;
}

/** A bike on its way through the shop. */
export interface BikeRecord extends Bike {
  /** What the bike offers; in the cart, what the guest chose. */
  readonly shoppingCartChar?: readonly BikeCharacteristic[];
  readonly isLiked?: boolean;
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
    /** The order spells it so, the catalogue otherwise. */
    readonly ShoppingCartchar: readonly ChosenCharacteristic[];
  }[];
  readonly roomNumber?: string;
}
