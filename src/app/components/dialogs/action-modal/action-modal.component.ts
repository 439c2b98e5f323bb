import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';

/** A message whose button navigates back to the root route. The result is true if it has. */
@Component({
  selector: 'app-action-modal',
  imports: [IonButton, RichTextComponent],
  template: `
    @if (title()) {
      <h2>{{ title() }}</h2>
    }
    @if (message()) {
      <app-rich-text [html]="message()" />
    }
    @if (firstPrimaryButton()) {
      <ion-button expand="block" (click)="onDismiss()">{{ firstPrimaryButton() }}</ion-button>
    }
  `,
  styleUrl: '../card.css',
  styles: `
    app-rich-text {
      white-space: pre-wrap;
    }
  `,
})
export class ActionModalComponent extends Modal<true> {
  readonly title = input<string>();
  /** HTML; line breaks are preserved. */
  readonly message = input<string>();
  readonly firstPrimaryButton = input<string>();

  private readonly screens = inject(ScreenService);

  protected async onDismiss(): Promise<void> {
    await this.close(true);
    await this.screens.back('/');
  }
}
