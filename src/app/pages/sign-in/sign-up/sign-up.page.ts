/*
 * Runs the sign-up form from the first entry to the created account. The controls come from
 * `fields` at once, but the consent boxes are added only when the translated texts have arrived,
 * and until then `onSubmit` sends nothing. A valid form is turned into one request, whose reply
 * `answer` sorts by its mark into a known e-mail, another failure or success. On success the form
 * is emptied, and the guest either gets an alert that leads to the sign-in route or sees the
 * success page, from which the confirmation mail can be requested again.
 */
import { afterNextRender, Component, DestroyRef, inject, signal, viewChildren } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, FormRecord, ReactiveFormsModule, type ValidatorFn, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { DateFieldComponent } from '../../../components/fields/date-field/date-field.component';
import { PhoneFieldComponent } from '../../../components/fields/phone-field/phone-field.component';
import { injectShowErrors } from '../../../components/fields/show-errors';
import { ValidationMessageComponent } from '../../../components/fields/validation-message/validation-message.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { globalVariables } from '../../../configurations/global-variables';
import { ScreenName } from '../../../models/analytics';
import { isBlank } from '../../../models/lost-answer';
import { markOf, outcomeOf, type ResultOutcome } from '../../../models/result-envelope';
import type { RegisterRequest } from '../../../models/sign-in/register.request';
import { SignInService } from '../../../services/api/sign-in.service';
import { LegalDocumentsService } from '../../../services/utils/account/legal-documents.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { dayText } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { textByLanguage } from '../../../services/utils/language/language';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { signInRoute } from '../../../services/utils/routing/sign-in-pages';
import { injectForm } from '../../../services/utils/view/entries';
import { CustomValidator, InvalidRepeatPassword, PASSWORD_RULES } from '../../../validators/custom-validator';
import { type ConsentRow, consentRows, namesDocuments, type SignInTexts } from '../consents';
import { HelpPageComponent } from '../help-page/help-page.component';
import { type Field, fields } from './fields';

const { config, marketingCoversPersonalData } = environment.hotelEnvironment;
const { login = {} } = config;

/**
 * A field is required unless it is marked optional: `email` gets both validators, `firstname` only
 * `required`, and `city` none.
 */
const validatorsOf = ({ kind, optional }: Field): ValidatorFn[] => [
  ...(optional ? [] : [Validators.required]),
  ...(kind === 'email' ? [Validators.email] : []),
];

/**
 * The comparison of the two passwords belongs to the record because it needs both controls; the
 * rest is checked control by control.
 */
const entries = (): FormRecord<FormControl<string | null>> => {
  const controls = fields.map((field) => [field.name, new FormControl<string | null>(null, validatorsOf(field))] as const);
  const record = new FormRecord(Object.fromEntries(controls), InvalidRepeatPassword('password', 'repeatPassword'));
  // Only the first password is held to the password rules; the repeated one just has to be filled
  // in and to pass the record's comparison.
  record.get('password')?.addValidators(CustomValidator.invalidPassword);
  return record;
};

/** Creates an account for a new guest. */
@Component({
  selector: 'app-sign-up',
  imports: [
    ConsentComponent,
    DateFieldComponent,
    HelpPageComponent,
    IonButton,
    IonContent,
    IonInput,
    IonInputPasswordToggle,
    IonSelect,
    IonSelectOption,
    PageHeaderComponent,
    PhoneFieldComponent,
    ReactiveFormsModule,
    TranslatePipe,
    ValidationMessageComponent,
  ],
  templateUrl: './sign-up.page.html',
  styleUrl: './sign-up.page.css',
})
export class SignUpPage {
  private readonly alerts = inject(AlertService);
  protected readonly documents = inject(LegalDocumentsService);
  private readonly inputs = viewChildren(IonInput);
  private readonly isOnTop = injectOnTop();
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly showErrors = injectShowErrors();
  private readonly signIn = inject(SignInService);

  protected readonly login = login;
  protected readonly fields = fields;
  /**
   * Worked out once, when the page is created; it doesn't move on if the page stays open past
   * midnight.
   */
  protected readonly today = dayText(new Date());
  protected readonly sending = this.sender.sending;

  /** Null until the translations have loaded, since they determine the required consents. */
  protected readonly translations = signal<SignInTexts | null>(null);
  /**
   * Each row has a control of the same name in `form.controls.consents`, which is added before
   * this signal is set.
   */
  protected readonly consents = signal<readonly ConsentRow[]>([]);
  /**
   * The consents start as an empty record because their names and validators depend on texts that
   * load later. An empty record has nothing to object to, so validity alone doesn't show that the
   * guest was asked.
   */
  protected readonly form = injectForm(
    () => new FormGroup({ entries: entries(), consents: new FormRecord<FormControl<boolean | null>>({}) }),
  );
  /** Whether only a consent still disables the button. */
  protected readonly lacksConsent = toSignal(
    this.form.events.pipe(map(() => this.form.controls.entries.valid && this.form.controls.consents.invalid)),
  );
  /** True once the account is created and awaits e-mail confirmation. */
  protected readonly showSuccessPage = signal(false);
  /**
   * Kept outside the form because the form is reset on success, while a resend still needs the
   * address.
   */
  private registeredEmail = '';

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Sign_Up);
    // The other entries may outlast the page.
    inject(DestroyRef).onDestroy(() => ['password', 'repeatPassword'].forEach((name) => this.form.get(['entries', name])?.reset()));
    // Safari else proposes a password that isn't allowed. `ion-input` doesn't pass the attribute on.
    afterNextRender(() => {
      // Runs once, after the first render, as the inputs don't exist before it. The native element
      // is handed over by a promise, so the attribute follows slightly later.
      for (const input of this.inputs().filter(({ type }) => type === 'password'))
        void input.getInputElement().then((field) => field.setAttribute('passwordrules', PASSWORD_RULES));
    });
    // If the texts can't be loaded, the error is swallowed and `translations` stays null.
    // `onSubmit` then returns early each time, so no account is created without its consents.
    void inject(TranslateService)
      .getAsync('signIn')
      .then((texts: SignInTexts) => this.addConsentControls(texts))
      .catch(() => undefined);
  }

  /**
   * Sends the form if it is valid, after having the errors shown, so that a refused tap explains
   * itself. A reply without an outcome becomes `{}`, which has no mark and ends in the error alert
   * of `answer`.
   */
  protected onSubmit(): void {
    this.showErrors(this.form);
    // The second check covers the time before the consent controls exist, when the form could be
    // valid without any of them.
    if (this.form.invalid || !this.translations()) return;
    this.sender
      .submit(this.signIn.signUp(this.request()), { creates: 'account', refusal: { when: isBlank } })
      .subscribe((reply) => this.answer(outcomeOf(reply) ?? {}));
  }

  protected onResendValidation(): void {
    // Begun by hand so that the request and the message about its reply belong to the same
    // submission.
    const submission = this.sender.begin();
    this.sender
      .submit(this.signIn.resendValidation({ email: this.registeredEmail }), { submission })
      .subscribe((reply) => this.sender.tell(submission, 'Success', reply?.message ?? ''));
  }

  protected onNavigateToLogin(): void {
    void this.screens.open('/log-in');
  }

  /**
   * Adds a control for each consent row and only then publishes the rows and texts. The order
   * counts: a template that reacts to the signals first would look for controls that aren't there
   * yet.
   */
  private addConsentControls(texts: SignInTexts): void {
    const rows = consentRows(texts, login);
    for (const { name, required, disabled = false } of rows) {
      // A required box must be ticked, not merely touched: `requiredTrue` rejects null and false.
      // Angular leaves disabled controls out of validation, so a disabled box can't block the
      // form.
      const control = new FormControl<boolean | null>({ value: null, disabled }, required ? Validators.requiredTrue : null);
      this.form.controls.consents.addControl(name, control);
    }
    // Nobody can accept what isn't shown.
    if (!namesDocuments(texts, login)) this.form.setValidators(() => ({ required: true }));
    // `setValidators` doesn't validate by itself. Without this call the form would keep its
    // earlier status, even where the validator above is meant to hold it invalid.
    this.form.updateValueAndValidity();
    this.consents.set(rows);
    this.translations.set(texts);
  }

  /**
   * Combines the entries with the consents, whichever set of boxes the property shows. A ticked
   * `acceptTermsAndPrivacy` makes both acceptances true; without that box each takes the value of
   * its own one, and a box that isn't there gives undefined. The two optional permissions are sent
   * as null if absent or untouched. Dates go through `dayText`, the other entries unchanged.
   */
  private request(): RegisterRequest {
    const values = this.form.controls.entries.value;
    const { acceptTermsAndPrivacy, termsAndConditions, privacyPolicy, allowMarketingEmail, allowPersonalDataProcessing } =
      this.form.controls.consents.value;
    // Where one box stands for both permissions, its answer is sent twice: a ticked
    // `allowMarketingEmail` also makes `allowPersonalDataProcessing` true.
    const personal = marketingCoversPersonalData ? allowMarketingEmail : allowPersonalDataProcessing;
    return {
      ...(Object.fromEntries(
        fields.map(({ name, kind }) => [name, kind === 'date' ? dayText(values[name]) : values[name]]),
      ) as RegisterRequest),
      acceptTermsAndConditions: acceptTermsAndPrivacy ?? termsAndConditions ?? undefined,
      acceptPrivacyPolicy: acceptTermsAndPrivacy ?? privacyPolicy ?? undefined,
      allowMarketingEmail: allowMarketingEmail ?? null,
      allowPersonalDataProcessing: personal ?? null,
      loyaltyrequest: login.signUpLoyaltyRequest ? '1' : '0',
    };
  }

  /**
   * Decides by the mark of the reply. The test for '2' has to come first, since the pattern below
   * would take it for a success. That pattern accepts '1', '-3' and '010', but not '0', '00',
   * '1.5' or an empty mark; those show the reply's own message or, without one, the general error
   * text.
   */
  private answer(outcome: ResultOutcome): void {
    const { msg } = outcome;
    const mark = markOf(outcome) ?? '';
    if (mark === '2') return this.showAlert('Oops', this.translations()?.registerEmailAlreadyExist);
    // Any non-zero integer means that the account was created.
    if (!/^[+-]?\d*[1-9]\d*$/.test(mark)) return this.showAlert('Oops', msg || textByLanguage(globalVariables.globalErrorMap));
    // Has to be read before the reset on the next line, which sets the entry to null.
    this.registeredEmail = this.form.controls.entries.value.email ?? '';
    this.form.reset();
    if (!login.showVerificationPageAfterRegister) return this.showAlert('Success', msg, () => void this.screens.open(signInRoute));
    this.showSuccessPage.set(true);
    // The guest may have left the page.
    const { successRegisterMessageTitle = '', successRegisterMessage = '' } = this.translations() ?? {};
    // The success page is of no use to a guest who has moved on to another page, so the same news
    // is then given as an alert.
    if (!this.isOnTop()) this.alerts.presentAlertMessage(successRegisterMessageTitle, successRegisterMessage);
  }

  private showAlert(header: string, message = '', handler?: () => void): void {
    void this.alerts.presentAlertConfirm(header, message, [{ text: 'OK', handler }]);
  }
}
