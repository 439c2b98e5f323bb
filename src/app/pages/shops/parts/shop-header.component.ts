import { Component, input } from '@angular/core';
import { CartButtonComponent } from '../../../components/cart/cart-button/cart-button.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import type { Shop } from './shop';

/** The header of a shop's page, which ends with its cart button. */
@Component({
  selector: 'app-shop-header',
  imports: [CartButtonComponent, PageHeaderComponent],
  template: `
    <app-page-header [title]="heading()" [custom]="shop().hasCustomHeader">
      <app-cart-button
        [count]="shop().cart.noOfCartItems()"
        [picture]="shop().cartIconUrl"
        [attr.inert]="isCart() ? '' : null"
        (open)="shop().goToCart()"
      />
    </app-page-header>
  `,
})
export class ShopHeaderComponent {
  readonly shop = input.required<Shop>();
  readonly heading = input('');
  /** On the cart page the button only shows the count. */
  readonly isCart = input(false);
}
