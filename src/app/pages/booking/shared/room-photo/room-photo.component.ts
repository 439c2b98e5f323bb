/*
 * Shows the image at `src` and falls back to an icon. The template reads `shown`, which follows
 * `src` until the image fails to load and the error handler clears it.
 */
import { Component, input, linkedSignal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { bedOutline } from 'ionicons/icons';

/** A photo cropped to fill this element, or a placeholder if there is none or it fails to load. */
@Component({
  selector: 'app-room-photo',
  imports: [IonIcon],
  template: `
    @if (shown(); as url) {
      <img [src]="url" alt="" loading="lazy" (error)="shown.set('')" />
    } @else {
      <ion-icon [icon]="placeholder" aria-hidden="true" />
    }
  `,
  styles: `
    :host {
      position: relative;
      display: grid;
      place-items: center;
      background: var(--app-surface);
    }

    img {
      position: absolute;
      width: 100%;
      height: 100%;
      object-fit: cover;
    }

    ion-icon {
      color: var(--app-muted);
      font-size: 48px;
      opacity: 0.6;
    }
  `,
})
export class RoomPhotoComponent {
  readonly src = input.required<string>();

  /**
   * Has to be writable for the error handler. Its cleared state lasts until `src` changes; the
   * same address again doesn't bring the image back.
   */
  protected readonly shown = linkedSignal(() => this.src());
  protected readonly placeholder = bedOutline;
}
