import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/** A wide button that shows a spinner in place of its label while it is busy. */
@Component({
  selector: 'app-submit-button',
  imports: [IonButton, IonSpinner],
  template: `
    <ion-button expand="block" [disabled]="disabled() || busy()" (click)="pressed.emit()">
      <span [class.app-unseen]="busy()">{{ label() }}</span>
      @if (busy()) {
        <ion-spinner aria-hidden="true" />
      }
    </ion-button>
  `,
})
export class SubmitButtonComponent {
  readonly label = input.required<string>();
  readonly disabled = input(false);
  readonly busy = input(false);
  readonly pressed = output();
}
