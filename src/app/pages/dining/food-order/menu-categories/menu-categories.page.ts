import { Component, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { backgroundOf } from '../../../../components/food-order/order-look';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import type { FoodCategory } from '../../../../models/in-room-dining/food-menu';
import { recordsOf, textOf } from '../../../../models/records';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { FOOD_FLOW, injectOpenScreen } from '../food-flow';
import { OrderHeaderComponent } from '../order-header.component';

/** The categories of the selected menu. */
@Component({
  selector: 'app-menu-categories',
  imports: [EmptyPagePlaceholderComponent, IonContent, OrderHeaderComponent, TranslatePipe],
  template: `
    <app-order-header [title]="title()" />
    <ion-content class="ion-padding" [style.--background]="background">
      <ul>
        @for (category of categories(); track $index) {
          <li>
            <button type="button" class="row name" (click)="select(category)">{{ category.name }}</button>
          </li>
        }
      </ul>
      @if (!categories().length) {
        <app-empty-page-placeholder [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
      }
    </ion-content>
  `,
  styleUrl: '../rows.css',
})
export class MenuCategoriesPage {
  private readonly flow = inject(FOOD_FLOW);
  private readonly open = injectOpenScreen();

  protected readonly title = computed(() => this.flow.menuTitle(textOf(this.flow.order.selectedMenu()?.name)));
  protected readonly categories = computed(() => recordsOf(this.flow.order.selectedMenu()?.categories));
  protected readonly background = backgroundOf(this.flow.config);

  constructor() {
    if (this.flow.screenNames) inject(FirebaseAnalyticsService).setScreenName(this.flow.screenNames.categories);
  }

  protected select(category: FoodCategory): void {
    this.flow.order.selectedCategory.set(category);
    this.open('foods');
  }
}
