import { computed, inject, signal } from '@angular/core';
import type { NumberOrText } from '../../models/number-or-text';
import { readPrice } from '../utils/format/prices';
import { SessionState } from '../utils/session/session-state.service';

interface CartProduct {
  readonly id: NumberOrText;
  readonly price?: NumberOrText;
}

/** Accessors for a shop's own cart-line format. */
interface LineAccessors<L> {
  readonly units: (line: L) => number | undefined;
  readonly withUnits: (line: L, units: number) => L;
  /** The options that the guest chose for the product; each combination gets its own line. */
  readonly choice: (line: L) => string;
}

/** What the guest enters for the whole order; absent until then. */
export interface OrderEntries {
  readonly comments?: string;
  readonly roomNumber?: string;
  readonly paymentMethod?: string;
  readonly contactless?: boolean;
}

/** A shop's cart, emptied when the guest or the property changes. Only screens that need a login show it. */
export abstract class Cart<L extends CartProduct> {
  private readonly allLines = signal<readonly L[]>([]);
  protected readonly lines = this.allLines.asReadonly();
  /** They end with the last line. */
  readonly entries = signal<OrderEntries>({});

  /** Null for an empty cart, so that a badge stays empty. */
  readonly noOfCartItems = computed(() => this.lines().reduce((sum, line) => sum + this.units(line), 0) || null);

  protected constructor(private readonly accessors: LineAccessors<L>) {
    inject(SessionState).ofWork(() => this.forget());
  }

  addToShoppingCart(product: L): void {
    this.change(product, 1);
  }

  /** Removes one unit and returns the updated line; a line with no units left is dropped from the cart. */
  removeFromShoppingCart(product: L): L {
    return this.change(product, -1);
  }

  getNoOfItemsInShoppingCart(): number | null {
    return this.noOfCartItems();
  }

  calculateTotalPrice(): number {
    return this.lines().reduce((sum, line) => sum + (readPrice(line.price) ?? 0) * this.units(line), 0);
  }

  resetCart(): void {
    this.setLines([]);
  }

  protected forget(): void {
    this.resetCart();
  }

  protected setLines(lines: readonly L[]): void {
    this.allLines.set(lines);
    if (!lines.length) this.entries.set({});
  }

  protected units(line: L): number {
    return this.accessors.units(line) ?? 0;
  }

  protected change(product: L, by: number): L {
    const { choice, withUnits } = this.accessors;
    const existing = this.lines().find((line) => line.id === product.id && choice(line) === choice(product));
    const changed = withUnits(existing ?? product, (existing ? this.units(existing) : 0) + by);
    const lines = existing ? this.lines().map((line) => (line === existing ? changed : line)) : [...this.lines(), changed];
    this.setLines(lines.filter((line) => this.units(line) > 0));
    return changed;
  }
}
