/*
 * Runs a check-in in two steps on one page. The first form looks a booking up, and the result
 * becomes the session: the booking, one signal of entries per passenger, and the language and
 * country choices. Fields, names and validity are computed from the session, so they follow the
 * typing. The second submit sends the entries back with the booking they came from, and a reply
 * without a refusal clears the entries and leaves the page. The look-up has to succeed first,
 * since the session it sets is what the second submit takes.
 */
import { afterNextRender, Component, computed, ElementRef, inject, Injector, signal, type WritableSignal, viewChild } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, map } from 'rxjs';
import { type PersonValues, wrongFields } from '../../../../components/fields/person-form/person-fields';
import { PersonFormComponent } from '../../../../components/fields/person-form/person-form.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { keepOpen } from '../../../../components/page/wizard/keep-open';
import { ScreenName } from '../../../../models/analytics';
import type { CruiseBooking } from '../../../../models/cruise';
import { PemmoryApiService, refusalIn } from '../../../../services/api/pemmory-api.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { IsoCodeService } from '../../../../services/utils/forms/iso-code.service';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { Entries } from '../../../../services/utils/view/entries';
import { fullName } from '../../shared/full-name';
import { Outcomes } from '../../shared/outcomes';
import { PersonSectionComponent } from '../../shared/person-section.component';
import { SubmitButtonComponent } from '../../shared/submit-button.component';
import { checkInBody, type IsoChoices, lookUpBody, participantFields, participantsOf, prefilled } from './participants';

/** A booking that has been found, with each passenger's entries. */
interface Session extends IsoChoices {
  readonly booking: CruiseBooking;
  /**
   * One signal per passenger, in the order of participantsOf(booking). checkInBody pairs entries
   * with passengers by that position, so this list must not be sorted or filtered.
   */
  readonly forms: readonly WritableSignal<PersonValues>[];
}

/** Looks a cruise booking up and checks its passengers in. It needs no login. */
@Component({
  selector: 'app-fast-check-in',
  imports: [
    IonContent,
    IonFooter,
    IonInput,
    PageHeaderComponent,
    PersonFormComponent,
    PersonSectionComponent,
    ReactiveFormsModule,
    SubmitButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './fast-check-in.component.html',
  styleUrl: '../../shared/page.css',
  styles: `
    section {
      outline: none;
    }

    /* The booking that was found stays readable. */
    form ion-input {
      opacity: 1;
    }
  `,
})
export class FastCheckInComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly cruise = inject(PemmoryApiService);
  private readonly entries = new Entries();
  private readonly isoCodes = inject(IsoCodeService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly injector = inject(Injector);
  private readonly section = viewChild.required<ElementRef<HTMLElement>>('section');
  protected readonly outcomes = new Outcomes();

  protected readonly viewCruiseBookingForm = this.entries.keep(
    'form',
    () =>
      inject(NonNullableFormBuilder).group({
        booking_number: ['', Validators.required],
        surname_or_email: ['', Validators.required],
      }),
    (form) => {
      // reset() puts both fields back to empty text, because the builder is a non-nullable one. It
      // does not lift the disabled state that a successful look-up leaves behind, so enable() is
      // needed as well.
      form.reset();
      form.enable();
    },
  );
  protected readonly session = this.entries.signal<Session | undefined>('session', undefined);
  /**
   * The fields are worked out again whenever an entry changes, because values() is read here.
   * Typing a passport number, for instance, makes the other three passport fields required at
   * once. The signal itself is passed on beside the results, so that a form can be tied to its own
   * passenger.
   */
  protected readonly participants = computed(() => {
    const session = this.session();
    if (!session) return [];
    return session.forms.map((values) => {
      const fields = participantFields(values(), session, this.text);
      return {
        values,
        fields,
        name: fullName(values().FirstName, values().LastName),
        isValid: !wrongFields(fields, values()).length,
      };
    });
  });
  /**
   * With no session the list is empty and every() gives true, so this alone does not prove that a
   * booking is open. The submit method therefore takes the session as its argument.
   */
  protected readonly fastCheckInFormCheck = computed(() => this.participants().every(({ isValid }) => isValid));

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    keepOpen(() => nativeElement);
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Fast_Check_In);
  }

  protected submitViewCruiseBooking(): void {
    const form = this.viewCruiseBookingForm;
    // A disabled form is not valid in Angular, so this also stops a second look-up once a booking
    // has been found and the form is locked.
    if (!form.valid) return;
    const { booking_number, surname_or_email } = form.getRawValue();
    // forkJoin answers once, when all three calls have completed, and fails as soon as one of them
    // fails. The passenger forms thus never appear without their choices. The language codes are
    // put in upper case, so "ger" is offered as "GER".
    const request = forkJoin({
      booking: this.cruise.viewCruiseBooking(lookUpBody(booking_number, surname_or_email)),
      languages: this.isoCodes
        .getLanguageIsoCodes()
        .pipe(map((list) => list.map(({ English, alpha3_b }) => ({ value: alpha3_b.toUpperCase(), label: English })))),
      countries: this.isoCodes.getCountryIsoCodes().pipe(map((list) => list.map(({ name, alpha_3 }) => ({ value: alpha_3, label: name })))),
    });
    const submission = this.sender.begin();
    this.sender.submit(request, { submission, failed: this.outcomes.failed }).subscribe(({ booking, ...choices }) => {
      const forms = participantsOf(booking).map((participant) => signal(prefilled(participant)));
      // A reply can arrive and still be no use: null, without passengers, or carrying a refusal.
      // The session then stays unset and the form stays enabled for another try.
      if (!booking || !forms.length || refusalIn(booking) !== undefined) {
        return this.outcomes.error(this.text('Pemmory.FastCheckIn.ViewCruiseBookingError'), { submission });
      }
      form.disable();
      this.session.set({ booking, forms, ...choices });
      // The section is a required view query, which throws if read before its element exists, so
      // the focus waits for the render that follows the new session. The injector is passed
      // because this callback runs outside an injection context.
      afterNextRender(() => this.section().nativeElement.focus({ preventScroll: true }), { injector: this.injector });
    });
  }

  protected submitFastCheckInForm({ booking, forms }: Session): void {
    if (!this.fastCheckInFormCheck()) return;
    const entries = forms.map((values) => values());
    const submission = this.sender.begin();
    this.sender
      .submit(this.cruise.fastCheckIn(checkInBody(booking, entries)), { submission, creates: 'checkIn', failed: this.outcomes.failed })
      .subscribe((reply) => {
        // A refusal comes as an ordinary reply, not as an error. It must be tested before
        // forget(), so that a refused check-in returns with the passengers' entries still in
        // place.
        const refusal = refusalIn(reply);
        if (refusal !== undefined) return this.outcomes.error(refusal, { submission });
        this.entries.forget();
        this.outcomes.tell('Pemmory.FastCheckIn.Submit', this.text('Pemmory.FastCheckIn.SuccessMessage'), { next: 'back', submission });
      });
  }
}
