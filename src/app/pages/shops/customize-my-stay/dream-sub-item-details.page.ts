/*
 * Lets the guest set a quantity and a comment for one extra and then puts both into the cart in
 * one go. Until then the quantity lives in this page's own entry, and the cart is untouched. The
 * extra is shown through the same line component as in the cart, fed with a line made up here
 * whose buttons change that entry.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenName } from '../../../models/analytics';
import type { DreamItem } from '../../../models/shops/extras';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { priceText, readPrice } from '../../../services/utils/format/prices';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectEntry } from '../../../services/utils/view/entries';
import { CartLineComponent } from '../parts/cart-line.component';
import { MissingProductComponent } from '../parts/missing-product.component';
import type { CartLine } from '../parts/shop';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import { ExtrasShop } from './extras-shop';

/** The quantity of an extra and a comment on it, on its way into the cart. */
@Component({
  selector: 'app-dream-sub-item-details',
  imports: [CartLineComponent, IonButton, IonContent, IonFooter, IonTextarea, MissingProductComponent, ShopHeaderComponent, TranslatePipe],
  templateUrl: './dream-sub-item-details.page.html',
  styleUrl: '../parts/shop.css',
})
export class DreamSubItemDetailsPage {
  readonly id = input<string>();
  readonly category = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly text = injectTexts();
  protected readonly shop = inject(ExtrasShop);

  protected readonly dream = computed(() => this.shop.find(this.category(), this.id()));
  private readonly noOfItems = injectEntry('quantity', 1);
  protected readonly line = computed((): CartLine | undefined => {
    const extra = this.dream();
    // Makes the callback for one button: `step(1)` raises the page's count by one and `step(-1)`
    // lowers it.
    const step = (by: number) => () => this.noOfItems.update((count) => count + by);
    // The price is blanked so that the line carries no unit price. Without an extra the result is
    // undefined, not a half-filled line.
    return extra && { ...extra, price: undefined, units: this.noOfItems(), details: [], add: step(1), remove: step(-1) };
  });
  protected readonly comments = injectEntry<string | undefined>('comments', undefined);
  /**
   * An extra at 12.5 taken 3 times gives 37.5. A price that cannot be read counts as 0.
   */
  protected readonly totalPrice = computed(() => (readPrice(this.dream()?.price) ?? 0) * this.noOfItems());
  protected readonly priceText = priceText;

  constructor() {
    this.shop.initPage(ScreenName.Dream_Sub_Item_Details);
  }

  protected addToCart(extra: DreamItem): void {
    // The quantity control goes down to 0, so an empty choice is stopped here with a message
    // before anything reaches the cart.
    if (!this.noOfItems()) return this.alerts.presentAlertMessage(this.text('Error'), this.text('PleaseSelectQuantity'));
    // The adding is passed as a callback because `addAndGoToCart` may drop it: a second tap during
    // the navigation must not add the quantity again.
    this.shop.addAndGoToCart(() => this.shop.add(extra, this.noOfItems(), this.comments()));
  }
}
