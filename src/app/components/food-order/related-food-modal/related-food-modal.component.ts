import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import type { MenuFood } from '../../../models/in-room-dining/food-menu';
import type { NumberOrText } from '../../../models/number-or-text';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { foodPriceText } from '../order-look';

/** Where the guest wants to go after adding a food. */
export type NextStep = 'continue' | 'cart' | { readonly foodId: NumberOrText };

/** Confirms that a food is in the cart, and offers what goes with it. */
@Component({
  selector: 'app-related-food-modal',
  imports: [IonButton, TranslatePipe],
  template: `
    <h2>{{ 'relatedFoodModal.modalTitle' | translate }}</h2>
    <p>{{ 'relatedFoodModal.listTitle' | translate }}</p>
    <div class="foods">
      @for (food of relatedFood(); track $index) {
        <button type="button" (click)="close({ foodId: food.id })">
          <strong>{{ food.name }}</strong>
          @if (currency() && !food.hidePrice) {
            <span>{{ 'Common.Price' | translate }} {{ priceText(food.price) }}</span>
          }
        </button>
      }
    </div>
    <div class="buttons">
      <ion-button fill="outline" (click)="close('continue')">{{ 'relatedFoodModal.continueButton' | translate }}</ion-button>
      <ion-button (click)="close('cart')">{{ 'relatedFoodModal.cartButton' | translate }}</ion-button>
    </div>
  `,
  styleUrls: ['../../dialogs/card.css', './related-food-modal.component.css'],
})
export class RelatedFoodModalComponent extends Modal<NextStep> {
  readonly relatedFood = input.required<readonly MenuFood[]>();

  protected readonly currency = currency;
  protected readonly priceText = foodPriceText;
}
