import { Component, computed, input, model, output } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import type { FoodOrderRecord } from '../../../configurations/model/food-order';
import type { OrderDetails, OrderLine } from '../../../models/in-room-dining/order.request';
import type { NumberOrText } from '../../../models/number-or-text';
import { textOf } from '../../../models/records';
import type { OrderEntries } from '../../../services/data/cart';
import { choiceOf } from '../../../services/data/food-order';
import { CartItemComponent } from '../cart-item/cart-item.component';
import { unitsOf } from '../order-rules';
import { PropertyTextPipe } from '../property-text.pipe';

/** The lines of a food cart, with the property's notices and the guest's choices for the whole order. */
@Component({
  selector: 'app-food-cart',
  imports: [CartItemComponent, IonCheckbox, IonSelect, IonSelectOption, IonTextarea, PropertyTextPipe, TranslatePipe],
  templateUrl: './food-cart.component.html',
  styleUrls: ['../order-form.css', './food-cart.component.css'],
})
export class FoodCartComponent {
  readonly config = input.required<FoodOrderRecord>();
  readonly finalOrder = input.required<readonly OrderLine[]>();
  readonly details = input<OrderDetails>();
  readonly roomCharge = input<NumberOrText>();
  readonly choice = model.required<OrderEntries>();
  readonly step = output<{ readonly line: OrderLine; readonly by: number }>();

  protected readonly information = computed(() => {
    const { room, selectedTable, couvert } = this.details() ?? {};
    return [
      { label: 'foodCart.roomInfoLabel', value: textOf(room) },
      { label: 'foodCart.tableInfoLabel', value: textOf(selectedTable) },
      { label: 'foodCart.couvertInfoLabel', value: textOf(couvert) },
    ].filter(({ value }) => value);
  });
  protected readonly unitsOf = unitsOf;

  /** Stays the same while a line's quantity changes, so that its buttons keep the focus. */
  protected keyOf(line: OrderLine): string {
    return JSON.stringify(line.id) + choiceOf(line);
  }

  protected choose(change: OrderEntries): void {
    this.choice.update((choice) => ({ ...choice, ...change }));
  }
}
