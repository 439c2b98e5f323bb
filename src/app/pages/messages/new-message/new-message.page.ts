/*
 * Offers one text field and a button that sends its content as a new message. The text lives in a
 * form control, which the field edits and `submit` reads. The request is only built here: the
 * sender service gets it together with the control and the options for the outcome. The service's
 * `sending` state in turn disables the button, so that a second tap can't start the same message
 * again meanwhile.
 */
import { Component, inject } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { MessageService } from '../../../services/api/message.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectForm } from '../../../services/utils/view/entries';

/** A free-text message to the property. */
@Component({
  selector: 'app-new-message',
  imports: [IonButton, IonContent, IonFooter, IonTextarea, PageHeaderComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <app-page-header [title]="'Messages.NEW MESSAGE' | translate" [custom]="false" />
    <ion-content class="ion-padding">
      <p>{{ 'chatPage.emptyHint' | translate }}</p>
      <ion-textarea
        [formControl]="text"
        [rows]="4"
        [attr.aria-label]="'Common.MessagePlaceholder' | translate"
        [placeholder]="'Common.MessagePlaceholder' | translate"
      />
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" [disabled]="sending()" (click)="submit()">{{ 'Send' | translate }}</ion-button>
    </ion-footer>
  `,
  styles: `
    p {
      margin-top: 0;
      color: var(--app-muted);
    }

    ion-textarea {
      border: 1px solid var(--app-line);
      border-radius: var(--app-radius);
    }
  `,
})
export class NewMessagePage {
  private readonly messages = inject(MessageService);
  private readonly sender = inject(SenderService);

  /**
   * `nonNullable` makes a reset return to the empty text instead of null, so `value` can go into
   * the request as a string.
   */
  protected readonly text = injectForm(() => new FormControl('', { nonNullable: true }));
  protected readonly sending = this.sender.sending;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.New_Message);
  }

  protected submit(): void {
    // Built anew at each tap from the text of that moment. `URLSearchParams` also encodes it when
    // written out: 'Tea & milk' becomes `text=Tea+%26+milk`, so an ampersand can't split the
    // field.
    const message = new URLSearchParams({ category: '', text: this.text.value, isChat: '1' });
    this.sender.send(this.messages.newMessage(message), this.text, { creates: 'message', header: 'Information', ok: 'root' });
  }
}
