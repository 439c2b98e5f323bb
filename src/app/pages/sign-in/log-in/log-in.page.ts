import { Component, DestroyRef, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import {
  type AbstractControl,
  FormControl,
  FormGroup,
  FormRecord,
  ReactiveFormsModule,
  type ValidatorFn,
  Validators,
} from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { addYears } from 'date-fns';
import { map, timeout } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { DateFieldComponent } from '../../../components/fields/date-field/date-field.component';
import { BuildLineComponent } from '../../../components/page/build-line/build-line.component';
import { LogoComponent } from '../../../components/page/logo/logo.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SessionNoteComponent } from '../../../components/page/session-note/session-note.component';
import { LocalStorage } from '../../../constants/local-storage';
import { ScreenName } from '../../../models/analytics';
import type { LoginOutcome, LoginResult } from '../../../models/login';
import { messageIn } from '../../../models/result-envelope';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { SignInService } from '../../../services/api/sign-in.service';
import { UserService } from '../../../services/api/user.service';
import { LegalDocumentsService } from '../../../services/utils/account/legal-documents.service';
import { PropertyService } from '../../../services/utils/account/property.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService, failureText } from '../../../services/utils/dialogs/alert.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { dayText } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { ZelmarInternalNavigationService } from '../../../services/utils/navigation/zelmar-internal-navigation.service';
import { LoginNavigation } from '../../../services/utils/routing/login-navigation.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import type { SignInTexts } from '../consents';
import { HelpPageComponent } from '../help-page/help-page.component';
import { LoginConsentComponent } from '../login-consent/login-consent.component';
import { type LoginConsentRow, loginConsents, type LoginWay, loginWays, PREFERENCE } from './login-forms';

const { config, gdprPreferences } = environment.hotelEnvironment;
const { global, login = {} } = config;

/** Timeout of the login request, in milliseconds. */
const LOGIN_TIMEOUT = 30_000;

type FieldGroup = FormRecord<FormControl<string | null>>;

/** A guest fills in the fields of one method only, so an empty field is wrong only beside a filled one. */
const requiredBesideOthers: ValidatorFn = (control) => {
  const others = Object.values<AbstractControl>(control.parent?.controls ?? {}).filter((other) => other !== control);
  return others.some(({ value }) => !!value) ? Validators.required(control) : null;
};

const createFieldGroup = ({ fields }: LoginWay): FieldGroup => {
  const required = fields.filter(({ optional }) => !optional).map(({ name }) => name);
  const controls = fields.map(({ name, kind }): [string, FormControl<string | null>] => [
    name,
    new FormControl(null, [...(required.includes(name) ? [requiredBesideOthers] : []), ...(kind === 'email' ? [Validators.email] : [])]),
  ]);
  const group: FieldGroup = new FormRecord(Object.fromEntries(controls), (form) =>
    required.every((name) => form.get(name)?.value) ? null : { required: true },
  );
  group.valueChanges.subscribe(() => controls.forEach(([, control]) => control.updateValueAndValidity({ onlySelf: true })));
  return group;
};

/** Logs a guest in with one of the methods that the property offers. */
@Component({
  selector: 'app-log-in',
  imports: [
    BuildLineComponent,
    ConsentComponent,
    DateFieldComponent,
    HelpPageComponent,
    IonButton,
    IonCheckbox,
    IonContent,
    IonInput,
    IonInputPasswordToggle,
    IonRadio,
    IonRadioGroup,
    LogoComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    SessionNoteComponent,
    TranslatePipe,
  ],
  templateUrl: './log-in.page.html',
  styleUrl: './log-in.page.css',
})
export class LogInPage {
  /** The URL to return to after the login. */
  readonly path = input<string>();

  private readonly alerts = inject(AlertService);
  protected readonly documents = inject(LegalDocumentsService);
  private readonly checkIn = inject(ZelmarInternalNavigationService);
  private readonly destroy = inject(DestroyRef);
  private readonly modals = inject(ModalService);
  private readonly navigation = inject(LoginNavigation);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly properties = inject(PropertyService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly signIn = inject(SignInService);
  private readonly users = inject(UserService);

  protected readonly login = login;
  protected readonly ways = loginWays;
  protected readonly hotels = login.hotelListObject?.slice(0, 2);
  protected readonly aYearAgo = dayText(addYears(new Date(), -1));
  protected readonly sending = this.sender.sending;

  /** Null until the translations have loaded, since they determine the required consents. */
  protected readonly translations = signal<SignInTexts | null>(null);
  protected readonly consents = signal<readonly LoginConsentRow[]>([]);

  protected readonly form = new FormGroup({
    ways: new FormRecord<FieldGroup>(Object.fromEntries(loginWays.map((way) => [way.name, createFieldGroup(way)]))),
    hotel: new FormControl<string | null>(null, this.hotels && global.setloginAsStartingPage ? Validators.required : null),
    rememberMe: new FormControl(false, { nonNullable: true }),
    consents: new FormRecord<FormControl<boolean | null>>({}),
  });
  protected readonly isComplete = toSignal(this.form.events.pipe(map(() => this.canLogIn())), { initialValue: false });
  /** What disables the button although a login method is complete, as a translation key. */
  protected readonly missing = toSignal(this.form.events.pipe(map(() => this.missingText())), { initialValue: '' });

  /** The account whose e-mail address is not confirmed yet. */
  protected readonly unverified = signal<Pick<LoginResult, 'customerEmail'> | null>(null);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Login);
    void inject(TranslateService)
      .getAsync('signIn')
      .then((texts: SignInTexts) => this.addConsentControls(texts))
      .catch(() => undefined);

    const dates = this.form.controls.ways.controls.dates?.controls;
    dates?.checkInDate?.valueChanges.pipe(takeUntilDestroyed()).subscribe((arrival) => {
      const departure = dates.checkOutDate;
      if (departure?.value && dayText(arrival) > dayText(departure.value)) departure.reset();
    });
  }

  protected onLogin(): void {
    const way = this.validLoginMethod();
    if (!way || !this.canLogIn()) return;
    const request = way.request(this.form.controls.ways.controls[way.name]?.value ?? {});
    this.sender
      .submit(this.users.logIn(request, this.form.controls.rememberMe.value).pipe(timeout(LOGIN_TIMEOUT)), {
        changesLogin: true,
        refusal: false,
      })
      .subscribe((outcome) => void this.answer(outcome));
  }

  /** The minimum date of a date field. */
  protected earliest(field: string): string | undefined {
    if (field === 'checkInDate') return this.aYearAgo;
    return this.form.controls.ways.controls.dates?.value.checkInDate ?? undefined;
  }

  protected onSelectHotel(hotelId: string): void {
    this.properties.choose(hotelId).subscribe({
      next: () => this.nodeLinks.loadNodeLinks().subscribe(),
      complete: () => {
        // Choosing a property without content fails, so clear the selection.
        if (!localStorage.getItem(LocalStorage.groupHotelId)) this.form.controls.hotel.reset();
      },
    });
  }

  protected onResendValidation(): void {
    const submission = this.sender.begin();
    this.sender
      .submit(this.signIn.resendValidation({ email: '', encrypted: this.unverified()?.customerEmail }), { submission })
      .subscribe((reply) => this.sender.tell(submission, 'Success', reply?.message ?? ''));
  }

  protected goToForgotPassword(): void {
    void this.screens.open('/forgot-password');
  }

  protected onNavigateToRegister(): void {
    void this.screens.open('/sign-up');
  }

  private validLoginMethod(): LoginWay | undefined {
    const { controls } = this.form.controls.ways;
    const name = PREFERENCE.find((candidate) => controls[candidate]?.valid);
    return loginWays.find((way) => way.name === name);
  }

  private canLogIn(): boolean {
    return !!this.validLoginMethod() && !this.missingText();
  }

  private missingText(): string {
    const { consents, hotel } = this.form.controls;
    if (!this.validLoginMethod()) return '';
    if (hotel.invalid) return 'signIn.hotelMissing';
    return consents.invalid ? 'signIn.consentMissing' : '';
  }

  private addConsentControls(texts: SignInTexts): void {
    const rows = loginConsents(texts, login);
    for (const { name, required } of rows) {
      this.form.controls.consents.addControl(name, new FormControl<boolean | null>(null, required ? Validators.requiredTrue : null));
    }
    this.consents.set(rows);
    this.translations.set(texts);
  }

  private async answer({ state, result }: LoginOutcome): Promise<void> {
    const texts = this.translations();
    if (state === 'refused') return this.alerts.presentAlertMessage('Error', failureText(messageIn({ result }) || undefined));
    const withDates = this.form.controls.ways.controls.dates?.valid;
    this.form.reset({ hotel: this.form.controls.hotel.value });
    if (state === 'unverified') return this.unverified.set(result);
    if (state === 'restricted') {
      return this.alerts.presentAlertMessage(texts?.restrictAccessTitle ?? '', texts?.restrictAccessSubtitle ?? '');
    }

    // Don't navigate if the guest has left the page meanwhile.
    if (this.destroy.destroyed) return;
    if (gdprPreferences && !result.hasConsent) await this.modals.open(LoginConsentComponent, {}, { label: texts?.ConsentTitle });
    await this.navigation.openAfterLogin(global.redirectAfterLogin ?? this.path());
    if (withDates && login.offersCheckIn) void this.checkIn.presentAlertForCheckin();
  }
}
