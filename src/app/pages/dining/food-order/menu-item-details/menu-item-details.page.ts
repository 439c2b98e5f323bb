import { Component, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowForwardCircleOutline } from 'ionicons/icons';
import { backgroundOf, foodPriceText } from '../../../../components/food-order/order-look';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import type { MenuFood } from '../../../../models/in-room-dining/food-menu';
import { recordsOf, textOf } from '../../../../models/records';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { FOOD_FLOW, injectOpenScreen } from '../food-flow';
import { OrderHeaderComponent } from '../order-header.component';

/** The foods of the selected category. */
@Component({
  selector: 'app-menu-item-details',
  imports: [EmptyPagePlaceholderComponent, IonContent, IonIcon, OrderHeaderComponent, TranslatePipe],
  template: `
    <app-order-header [title]="title()" />
    <ion-content class="ion-padding" [style.--background]="background">
      <ul>
        @for (food of foods(); track $index) {
          <li>
            <button type="button" class="row" (click)="select(food)">
              <span class="name" [class.capitals]="flow.foodsInCapitals">{{ food.name }}</span>
              @if (food.description) {
                <span class="muted">{{ food.description }}</span>
              }
              @if (!food.hidePrice) {
                <span>
                  {{ flow.texts.price | translate }} <strong>{{ priceText(food.price) }}</strong>
                </span>
              }
              <ion-icon [icon]="icon" aria-hidden="true" />
            </button>
          </li>
        }
      </ul>
      @if (!foods().length) {
        <app-empty-page-placeholder [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
      }
    </ion-content>
  `,
  styleUrl: '../rows.css',
  styles: `
    button.row {
      position: relative;
      padding-inline-end: 56px;
      text-align: start;
    }

    .name.capitals {
      font-size: 1.0625rem;
      letter-spacing: 0.04em;
      text-transform: uppercase;
    }

    ion-icon {
      position: absolute;
      top: calc(50% - 14px);
      inset-inline-end: 16px;
      color: var(--app-accent);
      font-size: 28px;
    }
  `,
})
export class MenuItemDetailsPage {
  protected readonly flow = inject(FOOD_FLOW);
  private readonly open = injectOpenScreen();

  protected readonly title = computed(() => this.flow.categoryTitle(textOf(this.flow.order.selectedCategory()?.name)));
  protected readonly foods = computed(() => recordsOf(this.flow.order.selectedCategory()?.food));
  protected readonly background = backgroundOf(this.flow.config);
  protected readonly icon = this.flow.config.detailsItemIcon ? `svg/${this.flow.config.detailsItemIcon}.svg` : arrowForwardCircleOutline;
  protected readonly priceText = foodPriceText;

  constructor() {
    if (this.flow.screenNames) inject(FirebaseAnalyticsService).setScreenName(this.flow.screenNames.foods);
  }

  protected select(food: MenuFood): void {
    this.flow.order.selectFood(food);
    this.open('food');
  }
}
