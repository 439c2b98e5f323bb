/*
 * Draws a catalogue tile that knows nothing of shops or carts and only reports taps to its parent.
 * Opening and adding are two sibling buttons, so a tap on the plus does not open the product too.
 */
import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { add, bagHandleOutline } from 'ionicons/icons';

/** A product in a catalogue: picture and name open it, the plus adds it. Projected content lies over the picture's upper corner. */
@Component({
  selector: 'app-shop-tile',
  imports: [IonIcon, TranslatePipe],
  template: `
    <button type="button" class="product" (click)="opened.emit()">
      <span class="picture">
        <ion-icon [icon]="icons.product" aria-hidden="true" />
        @if (picture()) {
          <img [src]="picture()" alt="" loading="lazy" />
        }
      </span>
      <span class="name">{{ name() }}</span>
    </button>
    <ng-content />
    <button type="button" class="add" [attr.aria-label]="'Cart.addNamed' | translate: { name: name() }" (click)="added.emit()">
      <ion-icon [icon]="icons.add" aria-hidden="true" />
    </button>
  `,
  styleUrl: './shop-tile.component.css',
})
export class ShopTileComponent {
  readonly name = input.required<string>();
  /**
   * Optional: the bag icon is rendered either way, so a tile without a picture is not left blank.
   */
  readonly picture = input<string>();
  readonly opened = output();
  /**
   * Carries no value, as the parent knows which product it bound to the tile.
   */
  readonly added = output();

  protected readonly icons = { add, product: bagHandleOutline };
}
