/*
 * Looks up one extra by its category and id and shows it with a price text. Nothing is added to
 * the cart here: the button leads on to the page where quantity and comment are chosen. The lookup
 * goes through the extras shop, so the page has no product when the shop cannot find the category
 * or the id.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenName } from '../../../models/analytics';
import { textOf } from '../../../models/records';
import { priceText, readPrice } from '../../../services/utils/format/prices';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { MissingProductComponent } from '../parts/missing-product.component';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import { ExtrasShop } from './extras-shop';

/** One extra, with its description and its price. */
@Component({
  selector: 'app-dream-item-details',
  imports: [IonButton, IonContent, IonFooter, MissingProductComponent, ShopHeaderComponent, TranslatePipe],
  templateUrl: './dream-item-details.page.html',
  styleUrl: '../parts/shop.css',
})
export class DreamItemDetailsPage {
  /** The extra's id. */
  readonly data = input<string>();
  /**
   * The category's label, by which the shop finds the list that holds the extra.
   */
  readonly category = input<string>();

  private readonly screens = inject(ScreenService);
  protected readonly text = injectTexts();
  protected readonly shop = inject(ExtrasShop);

  protected readonly dream = computed(() => this.shop.find(this.category(), this.data()));
  /** A price of nothing is shown as the property wrote it. */
  protected readonly price = computed(() => {
    const price = this.dream()?.price;
    // Both 0 and an unreadable price fail this test, so the record's own text is joined to the
    // currency instead of being formatted.
    return readPrice(price) ? priceText(price) : `${textOf(price)} ${currency()}`;
  });

  constructor() {
    this.shop.initPage(ScreenName.Dream_Item_Details);
  }

  protected addToCart(id: number): void {
    // The next page takes the extra's id as `id`, while this one receives it as `data`.
    void this.screens.open('/tabs/home/dream-sub-item-details', { id, category: this.category() });
  }
}
