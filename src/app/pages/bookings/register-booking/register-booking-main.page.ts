/*
 * Collects the guest's name, email and phone, and a booking number that may be optional. With a
 * number it searches at once; without one, or when that search finds nothing, it opens the second
 * step and hands the guest's data over in the navigation state. The form is kept in `entries`,
 * which the search can clear after a find.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { PhoneFieldComponent } from '../../../components/fields/phone-field/phone-field.component';
import { ValidationMessageComponent } from '../../../components/fields/validation-message/validation-message.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { Entries } from '../../../services/utils/view/entries';
import { injectConnect } from './connect';

/**
 * A set that gives no minimum length gets 0, which accepts a number of any length.
 */
const { bookingNumberRequiredOnConnectBooking: isNumberRequired, bookingNumberMinLength = 0 } = environment.hotelEnvironment.config.global;

/** The first step of connecting a booking: who the guest is, and the booking number if one is at hand. */
@Component({
  selector: 'app-register-booking-main',
  imports: [
    IonButton,
    IonContent,
    IonInput,
    PageHeaderComponent,
    PhoneFieldComponent,
    ReactiveFormsModule,
    TranslatePipe,
    ValidationMessageComponent,
  ],
  templateUrl: './register-booking-main.page.html',
  styleUrl: './register-booking.css',
})
export class RegisterBookingMainPage {
  private readonly entries = new Entries();
  private readonly connect = injectConnect(this.entries);
  private readonly screens = inject(ScreenService);

  /**
   * `minLength` ignores an empty value, so an optional number may be left out even if a minimum is
   * set. The factory calls `inject` and therefore has to run while the page is being built.
   */
  protected readonly form = this.entries.keep('form', () =>
    inject(NonNullableFormBuilder).group({
      bookingNumber: ['', [...(isNumberRequired ? [Validators.required] : []), Validators.minLength(bookingNumberMinLength)]],
      firstName: ['', Validators.required],
      lastName: ['', Validators.required],
      email: ['', [Validators.required, Validators.email]],
      phone: ['', Validators.required],
    }),
  );
  /**
   * The names must match the controls of the form above. The phone is missing here because it has
   * its own field component.
   */
  protected readonly fields = [
    { name: 'bookingNumber', label: `Booking Number${isNumberRequired ? '*' : ''}`, type: 'text', autocomplete: 'off' },
    { name: 'firstName', label: 'First Name*', type: 'text', autocomplete: 'given-name' },
    { name: 'lastName', label: 'Last Name*', type: 'text', autocomplete: 'family-name' },
    { name: 'email', label: 'Email*', type: 'email', autocomplete: 'email' },
  ] as const;

  protected onSubmit(): void {
    if (this.form.invalid) return;
    // Splits off the number so that `guest` lacks it: the second step searches by guest, hotel and
    // days, and must not repeat a number that has just found nothing.
    const { bookingNumber, ...guest } = this.form.getRawValue();
    // Not in the URL, which the browser's history, servers and the analytics would note.
    const askForDetails = () => void this.screens.open('/register-booking-main/details', {}, { state: { guest } });
    // The search by number needs only the last name besides. `askForDetails` doubles as the
    // callback for no find, so both ways lead to the same second step.
    if (bookingNumber) this.connect({ bookingNumber, lastName: guest.lastName }, askForDetails);
    else askForDetails();
  }
}
