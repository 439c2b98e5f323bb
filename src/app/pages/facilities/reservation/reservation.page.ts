/*
 * Shows a facility's booking form and sends the guest's request. The facility id loads the record,
 * which decides the counters, the price and the policy; the chosen day loads the times, which
 * enable or clear the time field. VARIANTS holds what differs by kind, so the code asks the
 * variant and not the kind itself. canBook gathers what must be settled before sending, and
 * reservation() checks it again before it validates the form and hands the request to the sender.
 * An accepted request resets the party and may add a calendar entry.
 */
import { Component, computed, effect, inject, input, type OnInit } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { map, tap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { RichTextComponent } from '../../../components/content/rich-text/rich-text.component';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { DateFieldComponent } from '../../../components/fields/date-field/date-field.component';
import { NumberPickerComponent } from '../../../components/fields/number-picker/number-picker.component';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { DefaultBookingRequest } from '../../../models/default-booking.request';
import { requireList, textOf } from '../../../models/records';
import { requireOwnAnswer } from '../../../models/result-envelope';
import { FacilityInfoService } from '../../../services/api/facility-info.service';
import { FacilityService } from '../../../services/data/facility.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { dayText } from '../../../services/utils/format/days';
import { priceText } from '../../../services/utils/format/prices';
import { ErrorMessageService } from '../../../services/utils/forms/error-message.service';
import { IncreaseDecreaseService, type PersonType } from '../../../services/utils/forms/increase-decrease.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { appLanguage, languageCode } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { CalendarService } from '../../../services/utils/outside/calendar.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { SessionState } from '../../../services/utils/session/session-state.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { injectForm } from '../../../services/utils/view/entries';
import { injectBookingDays } from '../booking-days';
import { type ReservationKind, VARIANTS } from './variants';

const { config, hotelName } = environment.hotelEnvironment;

/** Reserves a time at a facility for a party: an excursion, a table or a treatment. */
@Component({
  selector: 'app-reservation',
  imports: [
    ConsentComponent,
    DateFieldComponent,
    FailureNoteComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonSelect,
    IonSelectOption,
    IonTextarea,
    LoadStateComponent,
    NumberPickerComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    RichTextComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  // Each form counts and checks its own party, so that a late reply for a closed form leaves the next one alone.
  providers: [ErrorMessageService, IncreaseDecreaseService],
  templateUrl: './reservation.page.html',
  styleUrls: ['../form.css', './reservation.page.css'],
})
export class ReservationPage implements OnInit {
  readonly kind = input.required<ReservationKind>();
  /** The facility's id. */
  readonly data = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly api = inject(FacilityInfoService);
  private readonly calendar = inject(CalendarService);
  private readonly errors = inject(ErrorMessageService);
  private readonly facilities = inject(FacilityService);
  private readonly links = inject(LinkOpenerService);
  private readonly party = inject(IncreaseDecreaseService);
  private readonly sender = inject(SenderService);
  private readonly session = inject(SessionState);
  private readonly text = injectTexts();

  protected readonly variant = computed(() => VARIANTS[this.kind()]);
  protected readonly hasCustomHeader = computed(() => !!config.global.customHeader && !this.variant().nameInToolbar);
  /**
   * A variant without requestOnlyAt compares undefined with a number, which is false at each
   * property.
   */
  protected readonly isIsland = computed(() => this.variant().requestOnlyAt === Number(storedHotel()));
  protected readonly days = injectBookingDays();

  /**
   * The time starts disabled and is enabled in offer(), once the chosen day has times.
   */
  protected readonly form = injectForm(() =>
    inject(NonNullableFormBuilder).group({
      date: ['', Validators.required],
      time: [{ value: '', disabled: true }, Validators.required],
      comments: '',
      policyAccepted: false,
    }),
  );
  /**
   * Turns the form's changes into a signal, so that the computed values below follow them.
   * Disabled controls are missing from this value, which is why the time is not read from it.
   */
  private readonly value = toSignal(this.form.valueChanges, { initialValue: this.form.value });
  /**
   * An empty day becomes undefined, on which a resource stays idle. The result is plain text, so
   * ticking the policy or writing a comment leaves it equal and does not load the times again.
   */
  private readonly day = computed(() => dayText(this.value().date) || undefined);

  /**
   * A missing or non-numeric id gives 0. That is still a value, so the record is requested all the
   * same.
   */
  private readonly facilityId = computed(() => Number(this.data()) || 0);
  protected readonly record = rxResource({
    params: this.facilityId,
    // A record without an id counts as no facility, and reservation() then stops early.
    stream: ({ params }) => this.api.get(params).pipe(map(({ result }) => (textOf(result?.id) ? result : undefined))),
  });
  /**
   * hasValue() comes first because value() throws once loading has failed.
   */
  protected readonly facility = computed(() => (this.record.hasValue() ? this.record.value() : undefined));
  protected readonly policy = computed(() => (this.variant().hasPolicy ? textOf(this.facility()?.policyTerms) : ''));

  /**
   * A new day cancels the request for the previous one, so a late reply cannot offer times of the
   * wrong day.
   */
  protected readonly timetable = rxResource({ params: this.day, stream: ({ params }) => this.getTimes(params) });
  protected readonly times = computed(() => (this.timetable.hasValue() ? this.timetable.value() : []));

  /**
   * Lists just the age groups that the facility counts; before the record is loaded the list is
   * empty. Each count is the signal itself, so a step changes the number without building the list
   * again.
   */
  protected readonly counters = computed(() => {
    const { hasAdultsReservation, hasKidsReservation, hasInfantsReservation } = this.facility() ?? {};
    return [
      { type: 'adults' as const, label: 'Person.Adults', count: this.party.numberOfAdults, isTaken: hasAdultsReservation },
      { type: 'kids' as const, label: 'Person.Kids', count: this.party.numberOfKids, isTaken: hasKidsReservation },
      { type: 'infants' as const, label: 'Person.Infants', count: this.party.numberOfInfants, isTaken: hasInfantsReservation },
    ].filter(({ isTaken }) => isTaken);
  });
  protected readonly totalNumberOfPeople = this.party.getTotalNumberOfPeople;
  protected readonly totalPrice = computed(() => {
    const { price, perPerson } = this.facility() ?? {};
    return priceText(this.party.getTotalPrice(typeof price === 'number' ? price : textOf(price), perPerson));
  });

  /**
   * Blocks the button while the times of a chosen day are loading or have failed, while a policy
   * lacks its tick, and while a request is on its way. Without a day it does not block: the press
   * then reaches the form check in reservation(), which can point out the empty field.
   */
  protected readonly canBook = computed(() => {
    const awaitsTimes = !!this.day() && !this.timetable.hasValue();
    const awaitsTick = !!this.policy() && !this.value().policyAccepted && !this.isIsland();
    return !awaitsTimes && !awaitsTick && !this.sender.sending();
  });

  constructor() {
    // Without a day there are no times, also where it has passed while the form was open.
    effect(() => {
      // Clearing the day starts no call of getTimes(), so the field would otherwise stay enabled
      // with the old times.
      if (!this.day()) this.form.controls.time.disable();
    });
  }

  /**
   * A required input has no value yet in the constructor and reading it there throws, so the
   * screen name waits for this hook.
   */
  ngOnInit(): void {
    this.analytics.setScreenName(this.variant().screenName);
  }

  /**
   * Just the sign of the step matters: 1 and 5 both call increase once, and 0 counts as a
   * decrease.
   */
  protected count(type: PersonType, step: number): void {
    if (step > 0) this.party.increase(type);
    else this.party.decrease(type);
  }

  protected goToPolicy(): void {
    void this.links.open(this.policy(), 'plain');
  }

  protected reservation(): void {
    const facility = this.facility();
    // Shared with the rest of the app before the checks, so it is set even if nothing is sent.
    this.facilities.facility = facility;
    if (facility?.id === undefined || !this.canBook()) return;
    // A truthy result means the form has an error and stops here. The last argument is true if the
    // facility counts no age group, so that the check knows there is no party to fill in.
    if (this.errors.setFacilityErrorMessage(this.form, this.totalNumberOfPeople(), !this.counters().length)) return;

    // The raw value also holds disabled controls, unlike the form's plain value.
    const { date, time, comments } = this.form.getRawValue();
    // The date joins the picked day and the chosen time: 2030-05-01T16:20:00 with 10:00 books
    // 10:00 on that day, and the picker's 16:20 is dropped. For a variant without sendsRoom the
    // spread adds nothing, so the key named_room is absent and not undefined.
    const request: DefaultBookingRequest = {
      product: facility.id,
      people: String(this.party.numberOfAdults()),
      children: String(this.party.numberOfKids()),
      infants: String(this.party.numberOfInfants()),
      date: `${dayText(date)} ${time}`,
      text: comments,
      voucher: '',
      ...(this.variant().sendsRoom && { named_room: '' }),
      lang: languageCode(),
    };
    this.sender.send(this.api.reserve(request), this.form, {
      creates: 'request',
      time: request.date,
      ok: 'stay',
      // Uses the name and date of this request, whatever the form holds by the time the reply
      // comes.
      accepted: () => this.onBooked(facility.name, request.date),
    });
  }

  private getTimes(date: string) {
    // Locks the field while loading, so that no time of the previous day can be picked for the new
    // one.
    this.form.controls.time.disable();
    // The tap stands last, so an error thrown while reading the reply is reported like a failed
    // request. It does not swallow the error: the timetable stays without a value and canBook
    // stays false. Entries without text are dropped before the times are offered.
    return this.api.post({ id: this.facilityId(), date }).pipe(
      this.session.sameLogin(),
      map((reply) => requireList(requireOwnAnswer(reply).result).map(textOf).filter(Boolean)),
      tap({ next: (times) => this.offer(times), error: this.alerts.presentFailure }),
    );
  }

  private offer(times: readonly string[]): void {
    const { date, time } = this.form.controls;
    // A time that the new day offers too stays chosen; any other goes back to the empty start
    // value.
    if (!times.includes(time.value)) time.reset();
    if (times.length) return time.enable();
    // The day has no times, so it is cleared and the guest must pick another. The time field stays
    // disabled, as getTimes() left it.
    date.reset();
    const { closedMark = '' } = this.variant();
    // French sets a space before an exclamation mark, and a non-breaking one keeps the mark on the
    // line of the last word. Without a mark, as for the spa, no space is added either.
    const space = closedMark && appLanguage() === 'fr' ? '\u00a0' : '';
    const message = `${this.text('TheServiceIsNotAvailableOnTheSpecificDatePleaseTryOnAnotherDate')}${space}${closedMark}`;
    this.alerts.presentAlertMessage(this.text('Information'), message);
  }

  private onBooked(name: string | undefined, date: string): void {
    // Comes before the return below, so the party starts afresh for every kind, with or without a
    // calendar entry.
    this.party.init();
    if (!this.variant().entersCalendar || !config.global.calendarActions?.spa) return;
    const { calendar } = this;
    // The null gives the start and the 1 an end one hour later: a booking at 10:00 fills the
    // calendar from 10:00 to 11:00.
    void calendar.onCreateEvent(textOf(name), hotelName, '', calendar.onConfigureDate(date, null), calendar.onConfigureDate(date, 1));
  }
}
