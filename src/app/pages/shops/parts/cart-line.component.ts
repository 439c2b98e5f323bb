/*
 * Draws one line of a cart and turns steps of its quantity control into calls on the line itself.
 * A positive step calls `add` and any other calls `remove`, once per event whatever its size. The
 * component changes nothing itself, so whoever builds the line decides what the buttons act on: a
 * cart or a page's own count.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { QuantityComponent } from '../../../components/cart/quantity/quantity.component';
import { priceText } from '../../../services/utils/format/prices';
import type { CartLine } from './shop';

/** A product with its unit price, its quantity and what the guest chose for it. */
@Component({
  selector: 'app-cart-line',
  imports: [QuantityComponent, TranslatePipe],
  template: `
    @let item = line();
    <div class="product">
      @if (item.path) {
        <img [src]="item.path" alt="" />
      }
      <div>
        <strong>{{ item.name }}</strong>
        @if (priceText(item.price); as price) {
          <p>{{ 'Common.Price' | translate }} {{ price }}</p>
        }
      </div>
    </div>
    <app-quantity
      [label]="'Common.Select Quantity' | translate"
      [product]="item.name"
      [value]="item.units"
      [min]="0"
      (step)="$event > 0 ? item.add() : item.remove()"
    />
    @if (item.details.length) {
      <div class="details">
        @for (detail of item.details; track $index) {
          <p>
            <strong>{{ detail.label }}{{ 'general.colon' | translate }}</strong> {{ detail.text }}
          </p>
        }
      </div>
    }
  `,
  styleUrl: './cart-line.component.css',
})
export class CartLineComponent {
  readonly line = input.required<CartLine>();

  /**
   * Templates reach only members of the class, so the imported function is offered as a field.
   */
  protected readonly priceText = priceText;
}
