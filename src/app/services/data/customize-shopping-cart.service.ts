import { Service } from '@angular/core';
import type { DreamOrderLine } from '../../models/shops/extras';
import { readPrice } from '../utils/format/prices';
import { roomServiceChargePrice } from '../utils/session/hotel-settings';
import { Cart } from './cart';

/** The cart of extras for the stay. */
@Service()
export class CustomizeShoppingCartService extends Cart<DreamOrderLine> {
  constructor() {
    super({
      units: ({ quantity }) => quantity,
      withUnits: (line, quantity) => ({ ...line, quantity }),
      choice: ({ comments }) => comments ?? '',
    });
  }

  getFinalOrder(): { readonly order: readonly DreamOrderLine[] } {
    return { order: this.lines() };
  }

  addBulkItemsToShoppingCart(order: DreamOrderLine): void {
    this.change(order, order.quantity);
  }

  /** Includes the property's service charge per order. */
  calculateGrandTotal(): number {
    return this.calculateTotalPrice() + (readPrice(roomServiceChargePrice()) ?? 0);
  }
}
