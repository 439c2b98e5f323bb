/*
 * Shows the cart of one shop, takes the guest's entries and sends the order. The route decides
 * once which shop that is, and from then on the page speaks only to the shared shop contract, so
 * bikes and extras go through the same code. Lines, totals and entries are read from the shop's
 * cart, and checking out passes the entries to the shop, whose request goes to the sender.
 */
import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { textOf } from '../../../models/records';
import type { ResultOutcome } from '../../../models/result-envelope';
import type { OrderEntries } from '../../../services/data/cart';
import { priceText, roundPrice } from '../../../services/utils/format/prices';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { spareNextRow } from '../../../services/utils/view/spare-next-row';
import { BikeShop } from '../bike-shop/bike-shop';
import { ExtrasShop } from '../customize-my-stay/extras-shop';
import { CartLineComponent } from '../parts/cart-line.component';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import type { CartLine, Shop } from '../parts/shop';

/** The bike shop answers without the usual envelope. */
const message = (reply: unknown): string => textOf((reply as ResultOutcome | null)?.msg);

/** The cart and the order of the shop that the route's `shopName` names. */
@Component({
  selector: 'app-shop-cart',
  imports: [
    CartLineComponent,
    EmptyPagePlaceholderComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonTextarea,
    ShopHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './cart.page.html',
  styleUrls: ['../parts/shop.css', './cart.page.css'],
})
export class CartPage {
  private readonly sender = inject(SenderService);
  protected readonly screens = inject(ScreenService);
  /**
   * Any name but 'bikes' leads to the extras shop, and only the chosen shop is injected. The
   * snapshot is read once, so a later change of the route's data would not switch the shop.
   */
  protected readonly shop: Shop = inject(ActivatedRoute).snapshot.data.shopName === 'bikes' ? inject(BikeShop) : inject(ExtrasShop);

  protected readonly lines = computed(() => this.shop.lines());
  protected readonly totalPrice = computed(() => this.shop.cart.calculateTotalPrice());
  /**
   * What the grand total adds to the lines: 110 against 100 leaves a fee of 10. It is rounded
   * because subtracting decimals can leave a remainder, as 0.3 - 0.1 gives 0.19999999999999998.
   */
  protected readonly fee = computed(() => roundPrice(this.shop.grandTotal() - this.totalPrice()));
  protected readonly entries = this.shop.cart.entries;
  /**
   * A room number of blanks counts as none, and shops that don't ask for a room skip that test.
   */
  protected readonly buttonDisabled = computed(
    () => this.sender.sending() || (this.shop.asksForRoom && !this.entries().roomNumber?.trim()),
  );
  protected readonly priceText = priceText;

  constructor() {
    this.shop.initPage(this.shop.cartScreenName);
    spareNextRow(() => this.lines().length);
  }

  /**
   * The id alone would not do as a key, since one product can stand on two lines with different
   * details.
   */
  protected keyOf({ id, details }: CartLine): string {
    return JSON.stringify([id, details]);
  }

  protected enter(change: OrderEntries): void {
    // Merges the change, so that typing a comment keeps the room number and the other way round.
    this.entries.update((entries) => ({ ...entries, ...change }));
  }

  protected checkOut(): void {
    if (!this.lines().length) return this.shop.presentEmptyCart();
    this.sender.send(this.shop.order(this.entries()), undefined, {
      creates: 'request',
      header: 'Information',
      message,
      refusal: { when: (reply) => this.shop.isRefusal(reply), message },
      ok: 'list',
      // Emptying the cart is left to this callback instead of following `send`, so the lines stay
      // until the sender calls it.
      accepted: () => this.shop.cart.resetCart(),
    });
  }
}
