/*
 * Collects the guest's details in one form and emits them when they are valid. The form is filled
 * from up to three sources: what it already holds, the details handed over earlier, and the user's
 * profile, which only fills gaps. Profile and country list load independently, so effects apply
 * them in whichever order they arrive. The form holds the country as a code, while the emitted
 * details carry name and code, so the two are converted on the way in and out.
 */
import { Component, computed, effect, inject, input, type OnInit, output, untracked } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { choiceList } from '../../../../components/fields/choices';
import { injectShowErrors } from '../../../../components/fields/show-errors';
import { ValidationMessageComponent } from '../../../../components/fields/validation-message/validation-message.component';
import { UserService } from '../../../../services/api/user.service';
import { IsoCodeService } from '../../../../services/utils/forms/iso-code.service';
import { injectForm } from '../../../../services/utils/view/entries';
import { CustomValidator } from '../../../../validators/custom-validator';
import type { GuestDetails } from '../../core/models/booking';

type Country = GuestDetails['country'];

const { customCountryList, hotelName } = environment.hotelEnvironment;

/** The text fields between the title and the country. */
const FIELDS = [
  { name: 'firstName', label: 'Booking.BookingStep.GuestInfo.FirstName.Label', autocomplete: 'given-name', type: 'text' },
  { name: 'lastName', label: 'Booking.BookingStep.GuestInfo.LastName.Label', autocomplete: 'family-name', type: 'text' },
  { name: 'phone', label: 'Booking.BookingStep.GuestInfo.Telephone.Label', autocomplete: 'tel', type: 'tel' },
  { name: 'email', label: 'Booking.BookingStep.GuestInfo.Email.Label', autocomplete: 'email', type: 'email' },
  { name: 'address', label: 'Booking.BookingStep.GuestInfo.Address.Label', autocomplete: 'street-address', type: 'text' },
  { name: 'postal', label: 'Booking.BookingStep.GuestInfo.PostalCode.Label', autocomplete: 'postal-code', type: 'text' },
  { name: 'city', label: 'Booking.BookingStep.GuestInfo.City.Label', autocomplete: 'address-level2', type: 'text' },
] as const;

/** The wizard's first step: who books. */
@Component({
  selector: 'app-guest-info-step',
  imports: [IonInput, IonSelect, IonSelectOption, ReactiveFormsModule, TranslatePipe, ValidationMessageComponent],
  templateUrl: './guest-info-step.component.html',
  styleUrl: '../../shared/booking.css',
})
export class GuestInfoStepComponent implements OnInit {
  /** What this step handed over the last time; it takes the place of the profile. */
  readonly data = input<GuestDetails>();
  /**
   * Emits only from goToNextStep, with a valid form and a country that could be resolved.
   */
  readonly nextStep = output<GuestDetails>();

  private readonly isoCodes = inject(IsoCodeService);
  /**
   * With requireSync, toSignal throws unless profileInfo emits at once on subscription. The
   * emitted profile may still be empty, which the effects allow for.
   */
  private readonly profile = toSignal(inject(UserService).profileInfo, { requireSync: true });
  private readonly showErrors = injectShowErrors();

  /**
   * The control names must match the keys of GuestDetails exactly, because setValue in ngOnInit
   * throws on a missing or an unknown key.
   */
  protected readonly form = injectForm(() =>
    inject(NonNullableFormBuilder).group({
      title: '',
      firstName: ['', Validators.required],
      lastName: ['', Validators.required],
      phone: ['', [Validators.required, CustomValidator.invalidPhone]],
      email: ['', [Validators.required, Validators.email]],
      address: '',
      postal: '',
      city: '',
      country: ['', Validators.required],
      requests: '',
    }),
  );
  /**
   * Has no params, so it does not reload by itself. An entry { name: 'Greece', alpha_2: 'GR' }
   * becomes { name: 'Greece', code: 'GR' }.
   */
  protected readonly countryList = rxResource({
    stream: () =>
      this.isoCodes
        .getCountryIsoCodesByHotel(customCountryList ? hotelName : undefined)
        .pipe(map((list) => list.map(({ name, alpha_2 }): Country => ({ name, code: alpha_2 })))),
  });
  /**
   * Empty while the list loads and after it has failed, so that the lookups below simply find
   * nothing.
   */
  protected readonly countries = computed(() => (this.countryList.hasValue() ? this.countryList.value() : []));
  protected readonly choiceList = choiceList;
  protected readonly fields = FIELDS;
  protected readonly titlePrefixes = ['Dr', 'Family', 'Mr', 'Mrs', 'Ms'];

  constructor() {
    // Right after a login the profile arrives later than the page; what the guest has entered by then stays.
    effect(() => {
      // Both signals are read here, so the effect runs again when either changes. Earlier details
      // end it before the profile touches a field.
      const { name, surname, mobile, email, city } = this.profile() ?? {};
      if (this.data()) return;
      for (const [control, value] of Object.entries({ firstName: name, lastName: surname, phone: mobile, email, city })) {
        // Patching from code leaves a control pristine, so a later profile can replace an earlier
        // one's value but not what the guest typed. Empty profile values are skipped rather than
        // blanking a field. Untracked keeps signals read by the form's listeners from becoming
        // dependencies of this effect.
        if (value && this.form.get(control)?.pristine) untracked(() => this.form.patchValue({ [control]: value }));
      }
    });
    // The profile may hold a name or a code in any case: 'Greece' and ' gr' both find GR. Without
    // a profile country nothing matches, and a country already chosen is kept.
    effect(() => {
      const home = this.profile()?.country?.trim().toLowerCase();
      const country = this.countries().find(({ name, code }) => name.toLowerCase() === home || code.toLowerCase() === home);
      if (country && !this.form.value.country) this.form.patchValue({ country: country.code });
    });
  }

  /**
   * Waits for this hook because the input is not yet set in the constructor.
   */
  ngOnInit(): void {
    const data = this.data();
    // A form that has waited may hold later changes.
    if (data && this.form.pristine) this.form.setValue({ ...data, country: data.country.code });
  }

  goToNextStep(): void {
    // The country in here is still the code; the emit below replaces it with the full object.
    const details = this.form.getRawValue();
    // The earlier choice holds even if the list has failed this time.
    const country = this.countries().find(({ code }) => code === details.country) ?? this.data()?.country;
    // A valid form alone is not enough: if the code cannot be resolved, nothing is emitted and the
    // errors are shown instead.
    if (this.form.valid && country) this.nextStep.emit({ ...details, country });
    else this.showErrors(this.form);
  }
}
