import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { ScreenName } from '../../../models/analytics';
import { SignInService } from '../../../services/api/sign-in.service';
import { BrowserService } from '../../../services/utils/device/browser.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import type { SignInTexts } from '../consents';

const { marketingCoversPersonalData, privacyPolicy } = environment.hotelEnvironment;

/** Asks a guest who has just logged in for the consents that the account doesn't hold yet. */
@Component({
  selector: 'app-login-consent',
  imports: [ConsentComponent, IonButton, IonContent, IonHeader, IonTitle, IonToolbar, TranslatePipe],
  template: `
    <ion-header>
      <ion-toolbar>
        <ion-title>{{ 'signIn.ConsentTitle' | translate }}</ion-title>
      </ion-toolbar>
    </ion-header>
    <ion-content class="ion-padding">
      @if (texts.ConsentMarketingText; as text) {
        <app-consent
          [text]="text"
          [note]="texts.ConsentMarketingExtra"
          [links]="links"
          [(value)]="allowMarketingEmail"
          (read)="goToPrivacyPolicy()"
        />
      }
      @if (texts.ConsentPersonalDataText; as text) {
        <app-consent [text]="text" [links]="links" [(value)]="allowPersonalDataProcessing" (read)="goToPrivacyPolicy()" />
      }
      <ion-button expand="block" [disabled]="sending()" (click)="submitConsents()">{{
        'signIn.ConsentSubmitButton' | translate
      }}</ion-button>
    </ion-content>
  `,
  styles: `
    ion-button {
      margin-top: 24px;
    }
  `,
})
export class LoginConsentComponent extends Modal<void> {
  private readonly browser = inject(BrowserService);
  private readonly sender = inject(SenderService);
  private readonly signIn = inject(SignInService);
  private readonly translate = inject(TranslateService);

  protected readonly texts = this.translate.instant('signIn') as SignInTexts;
  protected readonly links = [{ text: this.texts.Here, document: 'privacy' as const, isVague: true }];

  /** Null if the property doesn't ask for this consent. */
  protected readonly allowMarketingEmail = signal(this.texts.ConsentMarketingText ? false : null);
  protected readonly allowPersonalDataProcessing = signal(this.texts.ConsentPersonalDataText ? false : null);
  protected readonly sending = this.sender.sending;

  constructor() {
    super();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Login_Consent);
  }

  protected submitConsents(): void {
    const allowMarketingEmail = this.allowMarketingEmail();
    const consents = {
      acceptTermsAndConditions: true,
      acceptPrivacyPolicy: true,
      allowMarketingEmail,
      allowPersonalDataProcessing: marketingCoversPersonalData ? allowMarketingEmail : this.allowPersonalDataProcessing(),
    };
    this.sender
      .submit(this.signIn.setUserConsents(consents), {
        failed: (_, submission) => this.sender.tell(submission, this.translate.instant('Error') as string, 'Please Try Again'),
      })
      .subscribe(() => void this.close());
  }

  protected goToPrivacyPolicy(): void {
    void this.browser.open(privacyPolicy);
  }
}
