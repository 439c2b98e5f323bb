/*
 * Shows a page header whose cart button carries the number of items in the current order. A tap
 * opens the flow's cart screen or, while the count is zero, presents an alert and stays where it
 * is. The flow behind `FOOD_FLOW` supplies both the count and the default alert texts, and a
 * screen can pass its own title and alert keys.
 */
import { Component, computed, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { CartButtonComponent } from '../../../components/cart/cart-button/cart-button.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { FOOD_FLOW, injectOpenScreen } from './food-flow';

const { global } = environment.hotelEnvironment.config;

/** The header of a menu screen, with the way to the cart. */
@Component({
  selector: 'app-order-header',
  imports: [CartButtonComponent, PageHeaderComponent],
  template: `
    <app-page-header [title]="title()" [custom]="custom()">
      <app-cart-button [count]="flow.order.noOfCartItems()" [picture]="cartIconUrl()" (open)="goToCart()" />
    </app-page-header>
  `,
})
export class OrderHeaderComponent {
  /**
   * Must stay above `emptyCart`, whose default value reads it while the fields are being
   * initialised.
   */
  protected readonly flow = inject(FOOD_FLOW);
  private readonly alerts = inject(AlertService);
  private readonly open = injectOpenScreen();
  private readonly text = injectTexts();

  readonly title = input.required<string>();
  readonly custom = input(false);
  /** The translation keys of the alert about an empty cart. */
  readonly emptyCart = input(this.flow.texts.emptyCart);

  protected readonly cartIconUrl = computed(() =>
    this.custom() ? global.cartButtonImage : pictureAddress('shopping-cart', 'dining-cart.png'),
  );

  protected goToCart(): void {
    // The keys are translated only when the alert shows, so it follows the language of that
    // moment.
    const [title, message] = this.emptyCart();
    if (this.flow.order.noOfCartItems()) this.open('cart');
    else this.alerts.presentAlertMessage(this.text(title), this.text(message));
  }
}
