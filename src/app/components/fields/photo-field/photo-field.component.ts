import { Component, input, model, output, signal } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { cameraOutline, trashOutline } from 'ionicons/icons';
import { takePhoto } from '../../../native/camera';

/** A form field for a camera photo. Its value is the JPEG in Base64, or null once cleared. Projected content follows the label. */
@Component({
  selector: 'app-photo-field',
  imports: [IonButton, IonIcon, TranslatePipe],
  template: `
    <p>{{ label() }}<ng-content /></p>
    <ion-button expand="block" fill="outline" (click)="value() ? clear() : capture()">
      <ion-icon slot="start" [icon]="value() ? icons.trashOutline : icons.cameraOutline" aria-hidden="true" />
      {{ value() ? clearText() : captureText() }}
    </ion-button>
    @if (failed()) {
      <p class="failed" role="alert">{{ 'general.cameraFailed' | translate }}</p>
    }
    @if (value(); as photo) {
      <img [src]="'data:image/jpeg;base64,' + photo" [alt]="label()" />
    }
  `,
  styleUrl: './photo-field.component.css',
  host: { role: 'group', '[attr.aria-label]': 'label()' },
})
export class PhotoFieldComponent implements FormValueControl<string | null> {
  readonly value = model<string | null>(null);
  readonly label = input.required<string>();
  readonly captureText = input<string>();
  readonly clearText = input<string>();
  readonly touch = output();

  protected readonly icons = { cameraOutline, trashOutline };
  protected readonly failed = signal(false);

  protected async capture(): Promise<void> {
    this.failed.set(false);
    try {
      const photo = await takePhoto();
      if (photo) this.value.set(photo);
    } catch {
      this.failed.set(true);
    }
  }

  protected clear(): void {
    this.value.set(null);
    this.touch.emit();
  }
}
