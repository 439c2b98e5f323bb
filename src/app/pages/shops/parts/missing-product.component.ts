/*
 * Shows a not-found notice with a button that leads back to the shop's catalogue.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import type { Shop } from './shop';

/** Stands in on a page that was opened without its product, as after a reload. */
@Component({
  selector: 'app-missing-product',
  imports: [EmptyPagePlaceholderComponent, IonButton, TranslatePipe],
  template: `
    <app-empty-page-placeholder [topMsg]="'Cart.notFound' | translate" [bottomMsg]="'Cart.notFoundHint' | translate">
      <ion-button (click)="shop().goToCatalogue()">{{ 'Cart.goBack' | translate }}</ion-button>
    </app-empty-page-placeholder>
  `,
})
export class MissingProductComponent {
  /**
   * The shop decides where the button leads: the bike shop goes to its list, and the extras shop
   * to the stored path or one page down.
   */
  readonly shop = input.required<Shop>();
}
