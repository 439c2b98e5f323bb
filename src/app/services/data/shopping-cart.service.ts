import { Service, signal } from '@angular/core';
import type { BikeRecord } from '../../models/shops/bike';
import { Cart } from './cart';

/** The bike shop's cart, and the bikes that the guest likes. */
@Service()
export class ShoppingCartService extends Cart<BikeRecord> {
  readonly likeBikes = signal<readonly BikeRecord[]>([]);

  constructor() {
    super({
      units: ({ count }) => count,
      withUnits: (bike, count) => ({ ...bike, count }),
      choice: ({ shoppingCartChar = [] }) =>
        JSON.stringify(shoppingCartChar.flatMap(({ id, values }) => values.map((value) => [id, value])).sort()),
    });
  }

  getShoppingCart(): { readonly bikes: readonly BikeRecord[] } {
    return { bikes: this.lines() };
  }

  addToLikeBike(data: BikeRecord): void {
    this.likeBikes.update((bikes) => [...bikes, data]);
  }

  removeUnLikeBike(data: BikeRecord): void {
    this.likeBikes.update((bikes) => bikes.filter(({ id }) => id !== data.id));
  }

  isLikedBike(data: BikeRecord): boolean {
    return this.likeBikes().some(({ id }) => id === data.id);
  }

  protected override forget(): void {
    super.forget();
    this.likeBikes.set([]);
  }
}
