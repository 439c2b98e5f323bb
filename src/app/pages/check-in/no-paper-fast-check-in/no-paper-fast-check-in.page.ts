/*
 * Leads through four steps (booking number and hotel, arrival and nights, guests, privacy) and
 * then sends everything in one request. The form, the party, the consent and the step number are
 * all held through one `Entries` object, which the submit function also receives and forgets after
 * a success. `steps` is derived from the form and the signals and tells what a step still lacks.
 * The last step's `submit` builds the request body from the same state.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { DateFieldComponent } from '../../../components/fields/date-field/date-field.component';
import { ValidationMessageComponent } from '../../../components/fields/validation-message/validation-message.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { WizardComponent, type WizardStep } from '../../../components/page/wizard/wizard.component';
import type { CheckInGuest } from '../../../models/check-in/fast-check-in';
import { FastCheckInService } from '../../../services/api/fast-check-in.service';
import { LegalDocumentsService } from '../../../services/utils/account/legal-documents.service';
import { dayText } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { Entries } from '../../../services/utils/view/entries';
import { CustomValidator } from '../../../validators/custom-validator';
import { injectCountries } from '../party/party';
import { PartyListComponent } from '../party/party-list.component';
import { injectSubmitCheckIn } from '../submit-check-in';
import { paperlessRequest, paperlessTable } from './paperless';

/** Online check-in without a look-up or a signature, but with photos of the travel documents. */
@Component({
  selector: 'app-no-paper-fast-check-in',
  imports: [
    ConsentComponent,
    DateFieldComponent,
    IonInput,
    IonSelect,
    IonSelectOption,
    PageHeaderComponent,
    PartyListComponent,
    ReactiveFormsModule,
    TranslatePipe,
    ValidationMessageComponent,
    WizardComponent,
  ],
  templateUrl: './no-paper-fast-check-in.page.html',
  styleUrl: '../step.css',
})
export class NoPaperFastCheckInPage {
  private readonly api = inject(FastCheckInService);
  /**
   * Has to stand above `submit`, `form`, `party`, `privacyAccepted` and `step`: class fields are
   * initialised from top to bottom, and those read it.
   */
  private readonly entries = new Entries();
  private readonly submit = injectSubmitCheckIn(this.entries);
  protected readonly documents = inject(LegalDocumentsService);

  protected readonly facilities = environment.hotelEnvironment.npFastCheckin?.facilities ?? [];
  protected readonly countries = injectCountries('alpha2');
  protected readonly table = paperlessTable;
  /**
   * Worked out once, when the page is created, so it doesn't move on if the page stays open past
   * midnight.
   */
  protected readonly today = dayText(new Date());

  protected readonly form = this.entries.keep('form', () =>
    inject(NonNullableFormBuilder).group({
      confirmationNumber: ['', Validators.required],
      facilityCode: ['', Validators.required],
      arrival: ['', Validators.required],
      nights: [null as number | null, [Validators.required, Validators.min(1), CustomValidator.wholeNumber]],
    }),
  );
  /**
   * The order counts: `paperlessRequest` makes the first guest the primary profile.
   */
  protected readonly party = this.entries.signal<readonly CheckInGuest[]>('party', []);
  /**
   * Null means not answered yet. Null and false both leave the privacy step incomplete.
   */
  protected readonly privacyAccepted = this.entries.signal<boolean | null>('privacy', null);

  /**
   * Undefined until the first change of the form. It serves as a change signal for `steps`, not as
   * a source of values.
   */
  private readonly formValue = toSignal(this.form.valueChanges);
  protected readonly sending = inject(SenderService).sending;
  protected readonly step = this.entries.signal('step', 0);
  protected readonly steps = computed((): WizardStep[] => {
    // Form controls aren't signals. Without this read, `steps` would keep its earlier answer about
    // the first two steps while the guest types.
    this.formValue();
    const { confirmationNumber, facilityCode, arrival, nights } = this.form.controls;
    const forward = 'NpFastCheckIn.NEXT';
    return [
      {
        label: 'FastCheckIn.steps.booking',
        forward,
        missing: (confirmationNumber.invalid || facilityCode.invalid) && 'FastCheckIn.missing.numberAndHotel',
      },
      { label: 'FastCheckIn.steps.arrival', forward, missing: (arrival.invalid || nights.invalid) && 'FastCheckIn.missing.arrival' },
      { label: 'FastCheckIn.steps.guests', forward, missing: !this.party().length && 'FastCheckIn.missing.guest' },
      {
        label: 'FastCheckIn.steps.privacy',
        forward: 'NpFastCheckIn.CHECK IN',
        missing: !this.privacyAccepted() && 'FastCheckIn.missing.privacy',
        submit: () => this.checkIn(),
      },
    ];
  });

  private checkIn(): void {
    const stay = this.form.getRawValue();
    // `Number` rules out the null that the type of `nights` allows: 3 stays 3, while null would
    // become 0, which the `required` validator catches beforehand by marking null as invalid. The
    // hotel code goes into the body and is also passed to the service on its own.
    this.submit(this.api.postNpCheckIn(paperlessRequest({ ...stay, nights: Number(stay.nights) }, this.party()), stay.facilityCode));
  }
}
