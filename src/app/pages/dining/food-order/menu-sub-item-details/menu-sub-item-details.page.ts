import { Component, computed, inject, input } from '@angular/core';
import { FoodDetailsComponent } from '../../../../components/food-order/food-details/food-details.component';
import {
  type NextStep,
  RelatedFoodModalComponent,
} from '../../../../components/food-order/related-food-modal/related-food-modal.component';
import { type FoodPlace, type MenuFood, relatedFoodsOf } from '../../../../models/in-room-dining/food-menu';
import type { OrderLine } from '../../../../models/in-room-dining/order.request';
import { ModalService } from '../../../../services/utils/dialogs/modal.service';
import { capitals } from '../../../../services/utils/format/capitals';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectAsk } from '../ask';
import { FOOD_FLOW, injectOpenScreen } from '../food-flow';
import { OrderHeaderComponent } from '../order-header.component';

/** The selected food, or a related one, and where the guest goes after adding it. */
@Component({
  selector: 'app-menu-sub-item-details',
  imports: [FoodDetailsComponent, OrderHeaderComponent],
  template: `
    <app-order-header [title]="title()" [emptyCart]="['foodDetails.emptyCartAlertTitle', 'foodDetails.emptyCartAlertMessage']" />
    @if (food(); as food) {
      <app-food-details [config]="flow.config" [food]="food" [finalOrder]="flow.order.finalOrder()" (add)="add(food, $event)" />
    }
  `,
})
export class MenuSubItemDetailsPage {
  /** "true" on the screen of a related food. */
  readonly relatedFood = input<string>();

  protected readonly flow = inject(FOOD_FLOW);
  private readonly ask = injectAsk();
  private readonly modals = inject(ModalService);
  private readonly open = injectOpenScreen();
  private readonly text = injectTexts();

  private readonly related = computed(() => (this.relatedFood() === 'true' ? this.flow.order.relatedFood() : undefined));
  protected readonly food = computed(() => this.related()?.food ?? this.flow.order.selectedFood());
  protected readonly title = computed(() => capitals(this.food()?.name ?? ''));
  /** Until the dialog covers the button, a double tap would add the food twice. */
  private isAdding = false;

  protected async add(food: MenuFood, line: OrderLine): Promise<void> {
    if (this.isAdding) return;
    this.isAdding = true;
    this.flow.order.changeQuantity(line, line.quantity);
    const menu = this.related()?.menu ?? this.flow.order.selectedMenu();
    if (menu && !this.flow.isOpen(menu)) this.flow.order.leftToKitchen.add(line.id);
    const offered = this.related() ? [] : relatedFoodsOf(food, this.flow.order.menu());
    const next = await (offered.length ? this.offer(offered) : this.confirm()).finally(() => (this.isAdding = false));
    if (next === 'cart') this.open('cart');
    else if (next === 'continue') this.continueOrdering();
    else if (next) this.openRelated(offered.findLast((place) => place.food.id === next.foodId));
  }

  private offer(places: readonly FoodPlace[]): Promise<NextStep | undefined> {
    return this.modals.open(
      RelatedFoodModalComponent,
      { relatedFood: places.map(({ food }) => food) },
      { cssClass: 'related-food-modal', label: this.text('relatedFoodModal.modalTitle') },
    );
  }

  private async confirm(): Promise<NextStep | undefined> {
    const answer = await this.ask({
      message: 'foodDetails.itemAddedAlertMessage',
      no: 'foodDetails.itemAddedContinueButton',
      yes: 'foodDetails.itemAddedCartButton',
    });
    return answer && (answer === 'yes' ? 'cart' : 'continue');
  }

  private continueOrdering(): void {
    const related = this.related();
    if (related && this.flow.continuesInRelatedMenu) this.flow.order.selectedMenu.set(related.menu);
    this.open('categories');
  }

  private openRelated(place: FoodPlace | undefined): void {
    this.flow.order.relatedFood.set(place);
    this.open('food', { relatedFood: true });
  }
}
