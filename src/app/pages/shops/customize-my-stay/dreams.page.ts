/*
 * Lists the extras of one category as tiles, from which an extra can be opened or added straight
 * to the cart. The category is found by its label, which serves as the heading's text key as well.
 * Tiles only report taps: opening navigates with the extra's id and the label, and adding is left
 * to the shop.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { ScreenName } from '../../../models/analytics';
import type { DreamItem } from '../../../models/shops/extras';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { MissingProductComponent } from '../parts/missing-product.component';
import { ShopHeaderComponent } from '../parts/shop-header.component';
import { ShopTileComponent } from '../parts/shop-tile.component';
import { ExtrasShop } from './extras-shop';

/** The extras of one category. */
@Component({
  selector: 'app-dreams',
  imports: [EmptyPagePlaceholderComponent, IonContent, MissingProductComponent, ShopHeaderComponent, ShopTileComponent, TranslatePipe],
  template: `
    <app-shop-header [shop]="shop" [heading]="extras() ? text(caption() ?? '') : ''" />
    <ion-content class="ion-padding">
      @if (!extras()) {
        <app-missing-product [shop]="shop" />
      } @else if (!extras()?.length) {
        <app-empty-page-placeholder [topMsg]="'list.empty' | translate" [bottomMsg]="'list.emptyHint' | translate" />
      }
      <div class="app-columns">
        @for (extra of extras(); track $index) {
          <app-shop-tile [name]="extra.name" [picture]="extra.path" (opened)="goToNextPage(extra)" (added)="shop.quickAdd(extra)" />
        }
      </div>
    </ion-content>
  `,
  styleUrl: '../parts/shop.css',
})
export class DreamsPage {
  /** The category's label. */
  readonly caption = input<string>();

  private readonly screens = inject(ScreenService);
  protected readonly text = injectTexts();
  protected readonly shop = inject(ExtrasShop);

  /**
   * Undefined and an empty list mean different things to the template: undefined shows the
   * missing-product notice with its way back, and an empty list shows the placeholder for a
   * category without extras.
   */
  protected readonly extras = computed(() => this.shop.extrasOf(this.caption()));

  constructor() {
    // Belongs in the constructor, as `initPage` calls `inject` and so needs an injection context.
    this.shop.initPage(ScreenName.Dreams_List);
  }

  protected goToNextPage({ id }: DreamItem): void {
    // The label goes along because the details page searches for the id only within that category.
    void this.screens.open('/tabs/home/dream-item-details', { data: id, category: this.caption() });
  }
}
