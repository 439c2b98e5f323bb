/*
 * Shows a heart that tells whether a bike is liked and switches that on a click. The component
 * keeps no liked state of its own: it asks the cart service and hands every change back to it. The
 * button is positioned absolutely, so it sits in the corner of the nearest positioned ancestor.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { heart, heartOutline } from 'ionicons/icons';
import type { BikeRecord } from '../../../models/shops/bike';
import { ShoppingCartService } from '../../../services/data/shopping-cart.service';

/** The heart in the upper corner of a bike's picture. */
@Component({
  selector: 'app-like-button',
  imports: [IonIcon, TranslatePipe],
  template: `
    <button
      type="button"
      [attr.aria-pressed]="isLiked()"
      [attr.aria-label]="'Shop List.like' | translate: { name: bike().name }"
      (click)="markAsLike()"
    >
      <ion-icon [icon]="isLiked() ? icons.heart : icons.heartOutline" aria-hidden="true" />
    </button>
  `,
  styles: `
    button {
      display: grid;
      position: absolute;
      top: var(--app-gap);
      inset-inline-end: var(--app-gap);
      place-items: center;
      width: var(--app-touch);
      height: var(--app-touch);
      border-radius: 50%;
      background: var(--app-disc);
      color: var(--app-accent);
      font-size: 22px;
    }
  `,
})
export class LikeButtonComponent {
  readonly bike = input.required<BikeRecord>();

  private readonly cart = inject(ShoppingCartService);

  protected readonly icons = { heart, heartOutline };
  /**
   * Drives both the icon and `aria-pressed`, so what is seen and what is read aloud agree.
   */
  protected readonly isLiked = computed(() => this.cart.isLikedBike(this.bike()));

  /**
   * Branches on the state before the click, so one click makes exactly one of the two calls.
   */
  protected markAsLike(): void {
    if (this.isLiked()) this.cart.removeUnLikeBike(this.bike());
    else this.cart.addToLikeBike(this.bike());
  }
}
