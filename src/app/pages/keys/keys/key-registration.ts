import { DestroyRef, inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { globalVariables } from '../../../configurations/global-variables';
import { LocalStorage } from '../../../constants/local-storage';
import { AssaAbloy } from '../../../native/locks';
import { UserService } from '../../../services/api/user.service';
import { AlertService, failureText } from '../../../services/utils/dialogs/alert.service';
import { textByLanguage } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { EmailValidator } from '../../../validators/email-validator';
import { AAbloyService, type DeviceReply, isSuccess } from './a-abloy.service';

const CODE_LENGTH = 5;

/** A reply that ends a run of the registration. */
class Refusal extends Error {
  readonly code: string;

  constructor({ error, msg, status }: DeviceReply) {
    const details = typeof status === 'object' ? status : undefined;
    super(msg || details?.msg || textByLanguage(globalVariables.globalErrorMap));
    this.code = String(error ?? details?.code ?? '');
  }
}

/** Leads the guest from the e-mailed code to the invitation in the lock vendor's plugin. Provided by the page. */
@Injectable()
export class KeyRegistration {
  private readonly alerts = inject(AlertService);
  private readonly api = inject(AAbloyService);
  private readonly page = inject(DestroyRef);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  /** Whether the back end knows this phone; undefined until it has said so. */
  readonly valid = signal<boolean | undefined>(undefined);
  readonly hasInvitation = signal(!!localStorage.getItem(LocalStorage.INVITATION_CODE));

  /** Whether the plugin still holds another guest's keys: it keeps them after a logout. */
  isOfOtherGuest(): boolean {
    const owner = localStorage.getItem(LocalStorage.CUSTOMER_ID);
    return !!owner && owner !== this.customerId();
  }

  /** Resolves to whether the plugin has taken the invitation. Failures are shown, not thrown. */
  async register(): Promise<boolean> {
    const profile = await firstValueFrom(this.users.whenProfile());
    return profile?.email
      ? this.run()
      : this.askForEmail('Email Required', 'Please provide an email adress to receive the authentication code');
  }

  private async askForEmail(header: string, message: string): Promise<boolean> {
    if (this.page.destroyed) return false;
    const email = (await this.alerts.presentMailPromptMessage(header, message)).data.values.email.trim();
    if (!email) return false;
    // The address becomes a path segment, where ".." would lead elsewhere even when encoded.
    return EmailValidator.isValid(email) ? this.run(email) : this.askForEmail('Error', this.text('validationMessages.email'));
  }

  private async run(email?: string): Promise<boolean> {
    try {
      await this.accepted(this.api.requestCode(email));
      if (this.page.destroyed) return false;
      const { code } = (await this.alerts.presentAlertPrompt()).data.values;
      if (code.length !== CODE_LENGTH) return false;
      await this.accepted(this.api.validateCode(code));
      // An earlier invitation must not hide the register button if this one doesn't arrive.
      this.keepInvitation(undefined);
      await this.accepted(this.api.isValid(), (reply) => {
        this.valid.set(isSuccess(reply));
        return isSuccess(reply);
      });
      await this.handOver();
      return true;
    } catch (failure) {
      return this.displayError(failure);
    }
  }

  private async handOver(): Promise<void> {
    const customerId = this.customerId();
    const { invitationCode } = await this.accepted(this.api.registerEndPoint(), ({ status }) => status === 'OK');
    if (!invitationCode) throw new Error('The registration brought no invitation.');
    await AssaAbloy.submitInvitationCode({ invitationCode });
    this.keepInvitation(invitationCode);
    localStorage.setItem(LocalStorage.CUSTOMER_ID, customerId);
    this.alerts.presentAlertMessage('Status', 'You have successfully registered your device!');
  }

  private customerId(): string {
    return String(this.users.getUserInfo()?.customerId);
  }

  private keepInvitation(code: string | undefined): void {
    if (code) localStorage.setItem(LocalStorage.INVITATION_CODE, code);
    else localStorage.removeItem(LocalStorage.INVITATION_CODE);
    this.hasInvitation.set(!!code);
  }

  private async accepted(
    request: Observable<DeviceReply | null>,
    passes: (reply: DeviceReply) => boolean = isSuccess,
  ): Promise<DeviceReply> {
    const reply = (await firstValueFrom(request)) ?? {};
    if (!passes(reply)) throw new Refusal(reply);
    return reply;
  }

  /** Codes 2 and 3 ask for another address, which starts a new run. */
  private displayError(failure: unknown): Promise<boolean> | false {
    if (!(failure instanceof Refusal)) this.alerts.presentAlertMessage('Unknown Error', failureText(failure));
    else if (failure.code === '2') return this.askForEmail(failure.message, '');
    else if (failure.code === '3') return this.askForEmail('Error', failure.message);
    else this.alerts.presentAlertMessage(failure.code ? `Error Code ${failure.code}` : 'Unknown Error', failure.message);
    return false;
  }
}
