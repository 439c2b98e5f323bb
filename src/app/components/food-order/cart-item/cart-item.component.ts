import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { trashOutline } from 'ionicons/icons';
import type { FoodOrderRecord } from '../../../configurations/model/food-order';
import type { OrderLine } from '../../../models/in-room-dining/order.request';
import { QuantityComponent } from '../../cart/quantity/quantity.component';
import { foodPriceText } from '../order-look';
import { limitOf } from '../order-rules';

/** A line of a food cart. */
@Component({
  selector: 'app-cart-item',
  imports: [IonIcon, QuantityComponent, TranslatePipe],
  template: `
    @let line = data();
    <div class="head">
      <div>
        <h2>{{ line.name }}</h2>
        @if (!line.hidePrice) {
          {{ 'foodCart.itemPriceLabel' | translate }} <strong>{{ price() }}</strong>
        }
      </div>
      <button
        type="button"
        [attr.aria-label]="'foodCart.removeItem' | translate: { name: line.name ?? '' }"
        (click)="step.emit(-line.quantity)"
      >
        <ion-icon [icon]="trash" aria-hidden="true" />
      </button>
    </div>
    @if (limit() !== 1) {
      <app-quantity
        [label]="'foodCart.itemQuantityLabel' | translate"
        [product]="line.name ?? ''"
        [value]="line.quantity"
        [max]="limit()"
        [total]="units()"
        [decreaseIcon]="config().quantityDecreaseIcon"
        [increaseIcon]="config().quantityIncreaseIcon"
        (step)="step.emit($event)"
      />
    }
    @for (group of line.foodchar; track $index) {
      <p>{{ group.name }}{{ 'general.colon' | translate }} {{ names(group.values) }}</p>
    }
    @if (line.foodAllergies.length) {
      <p>{{ 'foodCart.itemAllergiesLabel' | translate }}{{ 'general.colon' | translate }} {{ names(line.foodAllergies) }}</p>
    }
    @if (line.comments) {
      <p>{{ 'foodCart.itemCommentsLabel' | translate }}{{ 'general.colon' | translate }} {{ line.comments }}</p>
    }
  `,
  styleUrl: './cart-item.component.css',
  host: { role: 'article' },
})
export class CartItemComponent {
  readonly config = input.required<FoodOrderRecord>();
  readonly data = input.required<OrderLine>();
  /** How many of this food the whole cart holds. */
  readonly units = input.required<number>();
  /** Emits the change of the quantity; deleting takes all of it. */
  readonly step = output<number>();

  protected readonly trash = trashOutline;
  protected readonly limit = computed(() => limitOf(this.data()));
  protected readonly price = computed(() => foodPriceText(this.data().unitPrice * this.data().quantity, this.config().showPriceNumberPipe));

  protected names(items: readonly { readonly name?: string }[]): string {
    return items.map(({ name }) => name).join(', ');
  }
}
