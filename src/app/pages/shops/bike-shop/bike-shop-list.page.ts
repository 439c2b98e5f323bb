import { Component, computed, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { map, tap } from 'rxjs';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { ScreenName } from '../../../models/analytics';
import { requireOwnAnswer } from '../../../models/result-envelope';
import { BikeShopService } from '../../../services/api/bike-shop.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import { ShopTileComponent } from '../parts/shop-tile.component';
import { BikeShop } from './bike-shop';
import { bikesOf } from './bikes';
import { LikeButtonComponent } from './like-button.component';

/** The catalogue's `status` for a guest without a room reservation. */
const NO_RESERVATION = 1;

/** The catalogue of bikes. */
@Component({
  selector: 'app-bike-shop-list',
  imports: [IonContent, LikeButtonComponent, LoadStateComponent, ShopHeaderComponent, ShopTileComponent, TranslatePipe],
  template: `
    <app-shop-header [shop]="shop" [heading]="'Shop List.VELMORA SHOP' | translate" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="catalogue" [empty]="!shown().bikes.length" [emptyText]="shown().refusal">
        <div class="app-columns">
          @for (bike of shown().bikes; track $index) {
            <app-shop-tile [name]="bike.name" [picture]="bike.path" (opened)="shop.goToDetails(bike)" (added)="shop.quickAdd(bike)">
              <app-like-button [bike]="bike" />
            </app-shop-tile>
          }
        </div>
      </app-load-state>
    </ion-content>
  `,
  styleUrl: '../parts/shop.css',
})
export class BikeShopListPage {
  private readonly alerts = inject(AlertService);
  private readonly client = inject(BikeShopService);
  private readonly isOnTop = injectOnTop();
  private readonly text = injectTexts();
  protected readonly shop = inject(BikeShop);

  protected readonly catalogue = rxResource({
    stream: () =>
      this.client.get().pipe(
        map((reply) =>
          reply?.status === NO_RESERVATION
            ? { bikes: [], refusal: this.text('YouNeedRoomReservationToProceedWithThisService') }
            : { bikes: bikesOf(requireOwnAnswer(reply)) },
        ),
        tap(({ refusal }) => {
          if (refusal && this.isOnTop()) void this.alerts.presentAlertMessageForGuestServices(this.text('Error'), refusal);
        }),
      ),
  });
  protected readonly shown = computed(() => (this.catalogue.hasValue() ? this.catalogue.value() : { bikes: [], refusal: undefined }));

  constructor() {
    this.shop.initPage(ScreenName.Bike_Shop_List);
  }
}
