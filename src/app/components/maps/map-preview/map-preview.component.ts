/*
 * Wraps the pin map in a dialog with a close button, for a single place handed in by the opener.
 */
import { Component, computed, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { type Pin, PinMapComponent } from '../pin-map/pin-map.component';

/** A dialog that shows where a place is. */
@Component({
  selector: 'app-map-preview',
  imports: [IonButton, IonIcon, PinMapComponent, TranslatePipe],
  template: `
    <app-pin-map [pins]="pins()" />
    <ion-button fill="clear" (click)="close()" [attr.aria-label]="'general.close' | translate">
      <ion-icon slot="icon-only" [icon]="icon" aria-hidden="true" />
    </ion-button>
  `,
  styleUrl: './map-preview.component.css',
})
export class MapPreviewComponent extends Modal<void> {
  /**
   * A whole pin rather than a bare position, since it is also what the map draws.
   */
  readonly center = input.required<Pin>();

  protected readonly icon = close;
  /**
   * The map takes a list, so the one pin is wrapped. As a computed value the array stays the same
   * until the pin changes.
   */
  protected readonly pins = computed(() => [this.center()]);
}
