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
import { injectEntry } from '../../../services/utils/view/entries';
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

  private readonly choice = injectEntry('choice', { bike: this.handOver.bike, chosen: [] as readonly ChosenCharacteristic[] });
  protected readonly bike = this.handOver.bike ?? this.choice().bike;
  protected readonly priceText = priceText;

  constructor() {
    if (this.bike !== this.choice().bike) this.choice.set({ bike: this.bike, chosen: [] });
    this.handOver.clear();
    this.shop.initPage(ScreenName.Bike_Shop_Details);
  }

  protected onChangeCheckBox(characteristic: BikeCharacteristic, value: string, isTicked: boolean): void {
    this.choice.update(({ bike, chosen }) => ({ bike, chosen: withTick(chosen, characteristic, value, isTicked) }));
  }

  protected isChosen({ id }: BikeCharacteristic, value: string): boolean {
    return this.choice().chosen.some((entry) => entry.id === id && entry.values.includes(value));
  }

  protected addToCart(bike: BikeRecord): void {
    const { chosen } = this.choice();
    const problem = validateCharacteristics(bike.shoppingCartChar ?? [], chosen);
    if (problem) {
      const message = problem === 'missing' ? this.text('PleaseSelectAnOption') : this.text('YouCanSelectOnly1Item');
      return this.alerts.presentAlertMessage(this.text('Error'), message);
    }
    this.shop.addAndGoToCart(() => this.shop.cart.addToShoppingCart({ ...bike, shoppingCartChar: chosen }));
  }
}
