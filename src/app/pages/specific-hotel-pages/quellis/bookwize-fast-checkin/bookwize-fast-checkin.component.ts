/*
 * Loads one reservation and checks its guests in together. The customer and the code lead to
 * load(), which gives an open reservation or, after reporting why, null. The number of persons
 * decides how many forms there are; what has been typed lives in a map by guest index, from which
 * the forms, their states and the validity of the group are computed. Submitting turns the
 * complete forms into records, sends them and, on success, clears the entries and goes home.
 */
import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { type Choice, countriesByName } from '../../../../components/fields/choices';
import { PersonFormComponent } from '../../../../components/fields/person-form/person-form.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { isBlank } from '../../../../models/lost-answer';
import { messageIn } from '../../../../models/result-envelope';
import { CountryService } from '../../../../services/api/country.service';
import { isPathSegment } from '../../../../services/utils/backend/addresses';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { Entries } from '../../../../services/utils/view/entries';
import { fullName } from '../../shared/full-name';
import { type OutcomeOptions, Outcomes } from '../../shared/outcomes';
import { PersonSectionComponent } from '../../shared/person-section.component';
import { SubmitButtonComponent } from '../../shared/submit-button.component';
import { BookwizeFastCheckinService, isSuccess } from '../bookwize-fast-checkin.service';
import { injectCustomer } from '../customer';
import { guestFields, type GuestForm, guestRecords, stateOf, validateGroupForm } from './guests';

/** A reservation that is open for check-in. */
interface OpenReservation {
  readonly customer: string;
  readonly code: string;
  readonly persons: number;
  readonly roomAllocation: readonly number[];
  readonly countries: readonly Choice[];
}

/** A reply that names more guests is taken for an error, since their forms would stall the phone. */
const MOST_PERSONS = 100;

/**
 * Shared by all guests who have entered nothing yet, so it must not be changed in place; change()
 * makes a new object instead.
 */
const EMPTY: GuestForm = { values: {} };

/** Checks one reservation in, with a form for each of its guests. */
@Component({
  selector: 'app-bookwize-fast-checkin',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    LoadStateComponent,
    PageHeaderComponent,
    PersonFormComponent,
    PersonSectionComponent,
    SkeletonComponent,
    SubmitButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './bookwize-fast-checkin.component.html',
  styleUrl: '../../shared/page.css',
})
export class BookwizeFastCheckinComponent {
  readonly code = input<string>();
  protected readonly caption = injectUrlText('caption');

  private readonly bookwize = inject(BookwizeFastCheckinService);
  private readonly countries = inject(CountryService);
  private readonly entries = new Entries();
  private readonly sender = inject(SenderService);
  private readonly customer = injectCustomer();
  private readonly text = injectTexts();
  protected readonly outcomes = new Outcomes();

  /** Null where there is nothing to check in. */
  protected readonly reservation = rxResource({
    // Without a customer nothing is requested and the value is null. switchMap drops a running
    // load if the customer changes.
    stream: () => this.customer.pipe(switchMap((customer) => (customer ? this.load(customer, this.code() ?? '') : of(null)))),
  });
  /**
   * hasValue() comes first because value() throws once the resource has failed. Loading, failure
   * and nothing to check in all look like null from here on.
   */
  protected readonly open = computed(() => (this.reservation.hasValue() ? this.reservation.value() : null));
  protected readonly fields = computed(() => guestFields(this.open()?.countries ?? [], this.text));
  private readonly filled = this.entries.signal<ReadonlyMap<number, GuestForm>>('guests', new Map());
  /**
   * With 3 persons and an entry for index 1 alone, this gives EMPTY, that form, EMPTY. With no
   * open reservation the list is empty.
   */
  protected readonly fastCheckInForm = computed(() =>
    Array.from({ length: this.open()?.persons ?? 0 }, (_, index) => this.filled().get(index) ?? EMPTY),
  );
  protected readonly states = computed(() => this.fastCheckInForm().map((form) => stateOf(this.fields(), form)));
  protected readonly isValid = computed(() => validateGroupForm(this.states()));
  protected readonly fullName = fullName;

  protected change(index: number, change: GuestForm): void {
    // The Map is copied because a signal notices a new reference, not a change inside the old one.
    // The spread keeps what the change leaves out, so wasCleared stays true when a cleared guest
    // types again.
    this.filled.update((forms) => new Map(forms).set(index, { ...forms.get(index), ...change }));
  }

  protected resetForm(index: number, view: PersonFormComponent): void {
    this.change(index, { values: {}, wasCleared: true });
    view.markAsUntouched();
  }

  protected submitFastCheckInForm(): void {
    const reservation = this.open();
    if (!reservation || !this.isValid()) return;
    // States and forms come from the same list, so index i means the same guest in both. Forms in
    // another state than complete are left out, even though the group as a whole is valid.
    const complete = this.fastCheckInForm().filter((_, i) => this.states()[i] === 'complete');
    const records = guestRecords(complete, reservation.roomAllocation);
    // No submission has begun at this point, so the error is shown without one and nothing is
    // sent.
    if (!records) return this.showError();
    const submission = this.sender.begin();
    this.sender
      .submit(this.bookwize.postOnlineCheckin(reservation.customer, reservation.code, records), {
        submission,
        creates: 'checkIn',
        failed: () => this.showError({ submission }),
        refusal: { when: isBlank },
      })
      .subscribe((reply) => {
        // An answer that arrives can still carry a status other than 0. Returning here, before
        // forget(), leaves the guests' entries as they were.
        if (!isSuccess(reply)) return this.showError({ submission }, messageIn(reply));
        this.entries.forget();
        this.outcomes.tell('BookwizeFastCheckIn.CheckInSubmit', this.text('BookwizeFastCheckIn.SuccessCheckIn'), {
          next: 'home',
          submission,
        });
      });
  }

  private load(customer: string, code: string): Observable<OpenReservation | null> {
    // The code becomes part of a request path, so an unsuitable one is turned away before any call
    // is made.
    if (!isPathSegment(code)) {
      this.showError({ next: 'home' });
      return of(null);
    }
    return forkJoin([this.bookwize.getOnlineCheckin(customer, code), this.countries.getCountries('alpha2')]).pipe(
      map(([reply, countries]) => {
        // The allocation may come as a single number: 2 becomes [2], [2, 3] stays as it is, and a
        // missing one becomes an empty list.
        const { roomGuests, roomAllocation } = reply?.data ?? {};
        const persons = Number(reply?.data?.persons);
        // A missing persons becomes NaN, for which both comparisons are false, so the negated
        // range catches it. Written as persons < 1 || persons > MOST_PERSONS, the test would let
        // NaN through.
        if (!isSuccess(reply) || !(persons >= 1 && persons <= MOST_PERSONS)) this.showError({ next: 'home' }, messageIn(reply));
        else if (roomGuests?.length)
          this.outcomes.tell('BookwizeFastCheckIn.Title', this.text('BookwizeFastCheckIn.AlreadyCheckIn'), { next: 'back' });
        else return { customer, code, persons, roomAllocation: [roomAllocation ?? []].flat(), countries: countriesByName(countries) };
        return null;
      }),
    );
  }

  /**
   * || also replaces an empty reason with the general text, which ?? would not do.
   */
  private showError(options?: OutcomeOptions, reason?: string): void {
    this.outcomes.error(reason || this.text('BookwizeFastCheckIn.ErrorCheckIn'), options);
  }
}
