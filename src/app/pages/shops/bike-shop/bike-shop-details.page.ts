import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenName } from '../../../models/analytics';
import type { BikeCharacteristic, BikeRecord, ChosenCharacteristic } from '../../../models/shops/bike';
import { BikeService } from '../../../services/data/bike.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { priceText } from '../../../services/utils/format/prices';
import { injectTexts } from '../../../services/utils/language/texts';
import { MissingProductComponent } from '../parts/missing-product.component';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import { BikeShop } from './bike-shop';
import { validateCharacteristics, withTick } from './bikes';
import { LikeButtonComponent } from './like-button.component';

/** The bike that the catalogue has handed over, with its options. */
@Component({
  selector: 'app-bike-shop-details',
  imports: [
    IonButton,
    IonCheckbox,
    IonContent,
    IonFooter,
    LikeButtonComponent,
    MissingProductComponent,
    ShopHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './bike-shop-details.page.html',
  styleUrls: ['../parts/shop.css', './bike-shop-details.page.css'],
})
export class BikeShopDetailsPage {
  private readonly alerts = inject(AlertService);
  private readonly handOver = inject(BikeService);
  private readonly text = injectTexts();
  protected readonly shop = inject(BikeShop);

  protected readonly bike = this.handOver.bike;
  protected readonly priceText = priceText;
  private chosen: readonly ChosenCharacteristic[] = [];

  constructor() {
    this.handOver.clear();
    this.shop.initPage(ScreenName.Bike_Shop_Details);
  }

  protected onChangeCheckBox(characteristic: BikeCharacteristic, value: string, isTicked: boolean): void {
    this.chosen = withTick(this.chosen, characteristic, value, isTicked);
  }

  protected addToCart(bike: BikeRecord): void {
    const problem = validateCharacteristics(bike.shoppingCartChar ?? [], this.chosen);
    if (problem) {
      const message = problem === 'missing' ? `${this.text('PleaseSelectAnOption')}!` : this.text('YouCanSelectOnly1Item');
      return this.alerts.presentAlertMessage(this.text('Error'), message);
    }
    this.shop.cart.addToShoppingCart({ ...bike, shoppingCartChar: this.chosen });
    this.shop.goToCart();
  }
}
