/*
 * Asks for card details or a bank transfer, plus consent to the terms, and emits one payment
 * object for either. The card fields form a group of their own inside the form; choosing the bank
 * disables that group, which takes it out of validation and also decides what is emitted. Which
 * cards and which account are on offer is settled once, at creation, from the configuration and
 * the property code of the current search. While the guest types, card number and expiry are
 * rewritten in place.
 */
import { Component, inject, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonInput } from '@ionic/angular/ion-input';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { InputInputEventDetail } from '@ionic/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { ValidationMessageComponent } from '../../../../components/fields/validation-message/validation-message.component';
import { injectShowErrors } from '../../../../components/fields/show-errors';
import type { NumberOrText } from '../../../../models/number-or-text';
import { LegalDocumentsService } from '../../../../services/utils/account/legal-documents.service';
import { appLanguage } from '../../../../services/utils/language/language';
import { GlobalService } from '../../../../services/utils/session/global.service';
import { EmitEvent, EventBusService, Events } from '../../../../services/utils/view/event-bus.service';
import { BookingService } from '../../core/booking.service';
import type { PaymentDetails } from '../../core/models/booking';
import { BankBoxComponent } from './bank-box.component';
import { builtInCardTypes, digitsOf, formatCardNumber, formatExpiry, validCardNumber, validCvv, validExpiry } from './card';

/**
 * A property without booking settings gets undefined for all four, and the fallbacks below take
 * over.
 */
const { bankInfo, cardTypes, cardTypesPerHotel, multiplePaymentMethod } = environment.hotelEnvironment.config.booking ?? {};

/**
 * Sent in place of card data: the card fields are blank and payment_method alone marks the
 * transfer.
 */
const BANK_TRANSFER: PaymentDetails = { cvv: '', number: '', expirationDate: '', type: '', name: '', payment_method: 'BANK' };

/** The message of each field's errors. */
const MESSAGES = {
  cardType: { required: 'Booking.BookingStep.Payment.Errors.CardType' },
  cardNo: {
    required: 'Booking.BookingStep.Payment.Errors.CardNumber',
    length: 'Booking.BookingStep.Payment.Errors.ShortCardNumber',
    isValidCard: 'Booking.BookingStep.Payment.Errors.InvalidCard',
  },
  expiry: {
    required: 'Booking.BookingStep.Payment.Errors.Expiry',
    format: 'Booking.BookingStep.Payment.Errors.ExpiryFormat',
    expired: 'Booking.BookingStep.Payment.Errors.Expired',
  },
  cvv: { required: 'Booking.BookingStep.Payment.Errors.Cvv', format: 'Booking.BookingStep.Payment.Errors.CvvFormat' },
  cardName: { required: 'Booking.BookingStep.Payment.Errors.Name' },
  tncChecked: { required: 'Booking.BookingStep.Payment.Errors.Consent' },
};

/** The wizard's second step: a card or, where the property offers it, a bank transfer. */
@Component({
  selector: 'app-payment-step',
  imports: [
    BankBoxComponent,
    IonCheckbox,
    IonInput,
    IonRadio,
    IonRadioGroup,
    IonSelect,
    IonSelectOption,
    ReactiveFormsModule,
    TranslatePipe,
    ValidationMessageComponent,
  ],
  templateUrl: './payment-step.component.html',
  styleUrls: ['../../shared/booking.css', './payment-step.component.css'],
})
export class PaymentStepComponent {
  readonly nextStep = output<PaymentDetails>();

  private readonly builder = inject(NonNullableFormBuilder);
  private readonly events = inject(EventBusService);
  private readonly showErrors = injectShowErrors();
  protected readonly documents = inject(LegalDocumentsService);

  /**
   * Must stay above the two fields that use it, since initialisers run in order. Without search
   * data it is empty, and builtInCardTypes then returns its SWAP list.
   */
  private readonly hotelCode = inject(BookingService).searchData()?.code ?? '';
  private readonly accounts = multiplePaymentMethod ? bankInfo?.[this.hotelCode] : undefined;
  /** Without an account there is no bank transfer. */
  protected readonly bank = this.accounts?.[appLanguage()] ?? this.accounts?.en;
  /**
   * A configured list wins outright; the built-in ones are a fallback.
   */
  protected readonly cardTypes = cardTypes ?? builtInCardTypes(this.hotelCode, cardTypesPerHotel, inject(GlobalService).get('hotelId'));

  /**
   * The type may be a number. An id of 0 still satisfies Validators.required, which rejects null
   * and empty text but not zero.
   */
  protected readonly card = this.builder.group({
    cardType: ['' as NumberOrText, Validators.required],
    cardNo: ['', [Validators.required, validCardNumber]],
    expiry: ['', [Validators.required, validExpiry]],
    cvv: ['', [Validators.required, validCvv]],
    cardName: ['', Validators.required],
  });
  /**
   * With the card group disabled, only the consent can make this form invalid. requiredTrue is
   * needed there because plain required would accept an unticked false.
   */
  protected readonly form = this.builder.group({ paymentType: '', card: this.card, tncChecked: [false, Validators.requiredTrue] });
  /**
   * Undefined until the choice first changes, as valueChanges does not emit the initial value.
   */
  protected readonly paymentType = toSignal(this.form.controls.paymentType.valueChanges);
  protected readonly messages = MESSAGES;

  /**
   * An invalid form shows its errors and emits neither the event nor the payment.
   */
  goToNextStep(): void {
    if (this.form.invalid) return this.showErrors(this.form);
    const { cardType, cardNo, expiry, cvv, cardName } = this.card.getRawValue();
    // Turns what is displayed into what is sent: '4111 1111 1111 1111' loses its spaces and
    // '07/27' becomes '07/2027'. The cvv is trimmed because its validator tolerates surrounding
    // spaces.
    const byCard: PaymentDetails = {
      cvv: cvv.trim(),
      number: digitsOf(cardNo),
      expirationDate: expiry.replace('/', '/20'),
      type: cardType,
      name: cardName,
      payment_method: '',
    };
    // The search header answers at once, so the wizard has the extras and the total before the payment.
    this.events.emit(new EmitEvent(Events.BookingPaymentCompleted, true));
    // Follows the group's state, so card data typed before switching to the bank is not sent.
    this.nextStep.emit(this.card.disabled ? BANK_TRANSFER : byCard);
  }

  /**
   * Disabling keeps the typed values, so they are back when the guest returns to the card. Every
   * method other than 'BANK' counts as a card.
   */
  protected onChangePaymentMethod(method: unknown): void {
    if (method === 'BANK') this.card.disable();
    else this.card.enable();
  }

  /**
   * Only rewrites the text; the control's validators then run on the new value.
   */
  protected validateCard(input: InputInputEventDetail): void {
    this.reformat('cardNo', formatCardNumber, input);
  }

  /**
   * Typing the third digit turns '122' into '12/2'.
   */
  protected validateExpiry(input: InputInputEventDetail): void {
    this.reformat('expiry', formatExpiry, input);
  }

  /** Keeps the caret behind the same digit, so that the guest can correct one in the middle. */
  private reformat(name: 'cardNo' | 'expiry', format: (text: string) => string, { event }: InputInputEventDetail): void {
    const field = event?.target as HTMLInputElement;
    const { value, selectionStart } = field;
    // Formatting just the part before the caret tells how long it will be afterwards. With a 5
    // typed into '41115 1111' the caret is at 5; '41115' becomes '4111 5', so it moves to 6,
    // behind the 5 in '4111 5111 1'. A null selectionStart takes the whole text and puts the caret
    // at the end.
    const caret = format(value.slice(0, selectionStart ?? undefined)).length;
    this.card.controls[name].setValue(format(value));
    // Comes after setValue, since replacing the text can move the caret. Equal start and end
    // select nothing.
    field.setSelectionRange(caret, caret);
  }
}
