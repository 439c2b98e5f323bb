import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { markOf, outcomeOf } from '../../../models/result-envelope';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { ErrorMessageService } from '../../../services/utils/forms/error-message.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { PageHistory } from '../../../services/utils/routing/page-history.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';

const LOG_IN = '/log-in';

/** Requests a password reset. */
@Component({
  selector: 'app-forgot-password',
  imports: [IonButton, IonContent, IonInput, PageHeaderComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <app-page-header [title]="'signIn.forgotPassword' | translate" />
    <ion-content class="ion-padding">
      <form [formGroup]="form" (ngSubmit)="submit()">
        <ion-input
          formControlName="email"
          type="email"
          autocomplete="email"
          labelPlacement="floating"
          [label]="'signIn.email' | translate"
        />
        <ion-button type="submit" expand="block" [disabled]="sending()">{{ 'Common.Submit' | translate }}</ion-button>
      </form>
    </ion-content>
  `,
  styles: `
    form {
      display: grid;
      gap: calc(2 * var(--app-gap));
    }
  `,
})
export class ForgotPasswordPage {
  private readonly history = inject(PageHistory);
  private readonly messages = inject(ErrorMessageService);
  private readonly sender = inject(SenderService);
  private readonly users = inject(UserService);

  protected readonly form = new FormGroup({ email: new FormControl('', { nonNullable: true, validators: Validators.required }) });
  protected readonly sending = this.sender.sending;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Forgot_Password);
  }

  protected submit(): void {
    if (this.messages.setErrorMessageOnForgotPassword(this.form)) return;
    const { email } = this.form.getRawValue();
    this.sender.send(this.users.forgotPassword({ email, hotelId: Number(storedHotel()) }), this.form, {
      header: 'Information',
      // After a reload, the log-in no longer lies below.
      ok: this.history.has(LOG_IN) ? 'back' : 'list',
      list: [LOG_IN],
      refusal: { header: 'Error', when: (reply) => !outcomeOf(reply) || markOf(reply.result) === '0' },
    });
  }
}
