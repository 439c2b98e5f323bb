import { Component, input, output, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { cartOutline } from 'ionicons/icons';

/** The cart with its badge, for the end of a page header. */
@Component({
  selector: 'app-cart-button',
  imports: [IonIcon, TranslatePipe],
  template: `
    <button
      type="button"
      [attr.aria-label]="count() ? ('general.cartWithCount' | translate: { count: count() }) : ('general.cart' | translate)"
      (click)="open.emit()"
    >
      @if (picture() && !pictureFailed()) {
        <img [src]="picture()" alt="" (error)="pictureFailed.set(true)" />
      } @else {
        <ion-icon [icon]="icon" aria-hidden="true" />
      }
      @if (count()) {
        <span class="app-badge">{{ count() }}</span>
      }
    </button>
  `,
  styles: `
    button {
      position: relative;
      display: grid;
      place-items: center;
      width: var(--app-touch);
      height: var(--app-touch);
      margin-inline-end: 4px;
      padding: 0;
      color: var(--app-accent);
    }

    img,
    ion-icon {
      width: 26px;
      height: 26px;
      object-fit: contain;
    }

    .app-badge {
      position: absolute;
      top: 0;
      inset-inline-end: 0;
    }
  `,
})
export class CartButtonComponent {
  /** The badge is hidden while the cart is empty. */
  readonly count = input.required<number | null>();
  /** The property's cart image; an icon stands in where it is missing. */
  readonly picture = input<string>();
  readonly open = output();

  protected readonly icon = cartOutline;
  protected readonly pictureFailed = signal(false);
}
