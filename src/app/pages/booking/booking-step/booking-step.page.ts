/*
 * Takes the guest through three steps and sends the booking in between the last two. The wizard's
 * buttons call into the step component on screen, which checks its own form and hands over its
 * result; the handlers here store it and move the step on. Details, extras and total are gathered
 * in signals of this page and joined into one payload when the payment step completes. The offers
 * themselves live in the booking service, and are cleared once they are booked or the page goes
 * away.
 */
import { Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { WizardComponent, type WizardStep } from '../../../components/page/wizard/wizard.component';
import { SenderService, type Submission } from '../../../services/utils/forms/sender.service';
import { hasPassed } from '../../../services/utils/format/property-time';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { Entries } from '../../../services/utils/view/entries';
import { backToSearchWithout, endOfArrivalDay } from '../core/booking-flow';
import { BookingService, isInBookingFlow } from '../core/booking.service';
import type { BookingOutcome, ExtrasPayload, GuestDetails, PaymentDetails } from '../core/models/booking';
import { SearchHeaderComponent } from '../shared/search-header/search-header.component';
import { VoucherComponent } from '../shared/voucher/voucher.component';
import { ConfirmationStepComponent } from './confirmation-step/confirmation-step.component';
import { GuestInfoStepComponent } from './guest-info-step/guest-info-step.component';
import { PaymentStepComponent } from './payment-step/payment-step.component';

const { config, webhotelierVouchers } = environment.hotelEnvironment;

/** The wizard that books the chosen offers: guest details, payment, confirmation. */
@Component({
  selector: 'app-booking-step',
  imports: [
    ConfirmationStepComponent,
    FailureNoteComponent,
    GuestInfoStepComponent,
    PageHeaderComponent,
    PaymentStepComponent,
    SearchHeaderComponent,
    TranslatePipe,
    VoucherComponent,
    WizardComponent,
  ],
  templateUrl: './booking-step.page.html',
  styleUrl: '../shared/booking.css',
  styles: `
    app-wizard {
      --button-case: uppercase;
      /* Large text stops growing where a long word fills the button. */
      --button-size: min(1rem, 6.7 * var(--app-vw));
    }

    /* Leaves room to scroll to a step before Ionic has drawn its fields. */
    app-guest-info-step,
    app-payment-step {
      min-height: 28rem;
    }
  `,
})
export class BookingStepPage {
  private readonly booking = inject(BookingService);
  private readonly entries = new Entries('guest');
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();

  private readonly guestStep = viewChild(GuestInfoStepComponent);
  private readonly paymentStep = viewChild(PaymentStepComponent);

  /**
   * Each submit looks up its step when it is called, so it does nothing while that step is not
   * rendered. The confirmation has neither forward label nor submit, as nothing follows it.
   */
  protected readonly steps: readonly WizardStep[] = [
    { label: 'Booking.BookingStep.GuestInfo.Header', forward: 'Booking.BookingStep.Next', submit: () => this.guestStep()?.goToNextStep() },
    {
      label: 'Booking.BookingStep.Payment.Header',
      forward: 'Booking.BookingStep.BookAndPay',
      submit: () => this.paymentStep()?.goToNextStep(),
    },
    { label: 'Booking.BookingStep.Confirmation.Header' },
  ];
  /**
   * Counts from 1, unlike the array above: step 2 is steps[1].
   */
  protected readonly currentStep = signal<1 | 2 | 3>(1);
  protected readonly search = this.booking.hotelSearch;
  protected readonly roomData = this.booking.roomData;
  protected readonly sending = this.sender.sending;

  /**
   * Depends on the first offer alone. Without offers the params are undefined, and the resource
   * stays idle instead of calling fetchExtras.
   */
  protected readonly extrasRequest = rxResource({
    params: () => this.roomData()[0],
    stream: ({ params }) => this.booking.fetchExtras(params),
  });
  /**
   * The check comes first because reading the value of a failed resource throws. While loading or
   * after a failure the list is empty.
   */
  protected readonly extras = computed(() => (this.extrasRequest.hasValue() ? this.extrasRequest.value() : []));
  protected readonly voucherSupport = computed(() => !!webhotelierVouchers && this.extrasRequest.hasValue());
  /**
   * Comes from the entries, not from a plain signal, and is dropped by the forget call after a
   * successful booking.
   */
  protected readonly guestInfo = this.entries.signal<GuestDetails | undefined>('details', undefined);
  protected readonly bookingReference = signal('');
  protected readonly extrasPayload = signal<ExtrasPayload>({});
  /**
   * Read together with extrasPayload at the moment of booking, so both must be up to date before
   * onPaymentStepCompleted runs.
   */
  protected readonly totalPrice = signal(0);

  /** The standard toolbar's back button leads from the payment to the guest details; the property's own leaves the wizard. */
  protected readonly back = computed(() =>
    this.currentStep() === 2 && !config.global.customHeader ? () => this.goToPreviousStep() : undefined,
  );

  constructor() {
    backToSearchWithout(() => this.roomData().length);
    // Ionic destroys the page only after its transition, by when the guest may have chosen again.
    const chosen = this.roomData();
    // Compares by identity: the array seen at construction is emptied, while one set since then
    // stays, even if its contents are equal.
    inject(DestroyRef).onDestroy(() => this.roomData.update((offers) => (offers === chosen ? [] : offers)));
  }

  /**
   * The details are stored before the step changes, since the payment handler gives up without
   * them.
   */
  protected onGuestInfoStepCompleted(details: GuestDetails): void {
    this.guestInfo.set(details);
    this.currentStep.set(2);
  }

  /** The request outlives the page, so that a guest who has left still gets the reference. */
  protected onPaymentStepCompleted(payment: PaymentDetails): void {
    // Both are read up front because the clear below may empty the service before the payload is
    // built.
    const [search, guest] = [this.search(), this.guestInfo()];
    if (!search || !guest) return;
    // Turns one object into a list of single-entry objects: { a: 2, b: 1 } becomes [{ a: 2 }, { b:
    // 1 }].
    const extras = Object.entries(this.extrasPayload()).map(([name, quantity]) => ({ [name]: quantity }));
    const submission = this.sender.begin();
    const time = endOfArrivalDay(search.form);
    // Other offers of that search have expired, too: without one, the page returns to the search.
    if (hasPassed(time)) this.booking.clear();
    // Later spreads win, so a key that guest and payment share would take the payment's value. The
    // subscription is deliberately not bound to the page's lifetime; doing so would lose the
    // outcome when the guest leaves.
    this.sender
      .submit(this.booking.book(search, { ...guest, extras, ...payment, totalPrice: this.totalPrice() }), { submission, time })
      .subscribe((outcome) => void this.proceedToConfirmation(outcome, submission));
  }

  /**
   * Blocked while a request is under way, so that the guest details cannot change under a booking
   * already sent.
   */
  protected goToPreviousStep(): void {
    if (!this.sending()) this.currentStep.set(1);
  }

  /**
   * Runs once the booking has succeeded, possibly after the page is gone. The stored entries go
   * first, then the confirmation is shown and the message told; the offers are cleared last, after
   * any navigation has settled.
   */
  private async proceedToConfirmation({ reference, msg }: BookingOutcome, submission: Submission): Promise<void> {
    this.entries.forget('/booking/');
    this.bookingReference.set(reference);
    this.currentStep.set(3);
    const line = `${this.text('Booking.BookingStep.Confirmation.Reference')}${this.text('general.colon')} ${reference}`;
    this.sender.tell(submission, this.text('Booking.successfulReservationMessage'), `${msg}\n\n${line}`);
    // A guest who has meanwhile moved to another part of the app is left there.
    if (isInBookingFlow(this.router)) await this.screens.openRoot('/');
    // The browser's history must not lead back to offers that are booked.
    this.booking.clear();
  }
}
