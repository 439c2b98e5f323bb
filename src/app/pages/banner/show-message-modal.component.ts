import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline } from 'ionicons/icons';
import { RichTextComponent } from '../../components/content/rich-text/rich-text.component';
import { Modal } from '../../services/utils/dialogs/modal.service';

/** Shows the title and the text of a push message. */
@Component({
  selector: 'app-show-message-modal',
  imports: [IonButton, IonIcon, RichTextComponent, TranslatePipe],
  template: `
    <ion-button class="close" fill="clear" [attr.aria-label]="'general.close' | translate" (click)="dismiss()">
      <ion-icon slot="icon-only" [icon]="icon" aria-hidden="true" />
    </ion-button>
    @if (message().title) {
      <h2>{{ message().title }}</h2>
    }
    <app-rich-text [html]="message().message" />
  `,
  styles: `
    :host {
      display: block;
      padding: 24px;
    }

    .close {
      float: inline-end;
      margin: -16px -16px 0 8px;
    }

    h2 {
      margin: 0 0 12px;
    }
  `,
})
export class ShowMessageModalComponent extends Modal<void> {
  readonly message = input.required<{ readonly title?: string; readonly message?: string }>();
  protected readonly icon = closeOutline;

  protected dismiss(): void {
    void this.close();
  }
}
