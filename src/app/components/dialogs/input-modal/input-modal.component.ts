import { Component, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { Modal } from '../../../services/utils/dialogs/modal.service';

/** Prompts for a line of text and returns it as typed, or null if the guest typed nothing. */
@Component({
  selector: 'app-input-modal',
  imports: [IonButton, ReactiveFormsModule],
  template: `
    @if (title()) {
      <h2>{{ title() }}</h2>
    }
    @if (message()) {
      <p>{{ message() }}</p>
    }
    <input type="text" [formControl]="inputText" [attr.aria-label]="message() || title()" (keydown.enter)="onDismiss()" />
    @if (firstPrimaryButton()) {
      <ion-button expand="block" (click)="onDismiss()">{{ firstPrimaryButton() }}</ion-button>
    }
  `,
  styleUrls: ['../card.css', '../../fields/text-field.css'],
})
export class InputModalComponent extends Modal<string | null> {
  readonly title = input<string>();
  readonly message = input<string>();
  readonly firstPrimaryButton = input<string>();

  protected readonly inputText = new FormControl<string | null>(null);

  protected onDismiss(): void {
    void this.close(this.inputText.value);
  }
}
