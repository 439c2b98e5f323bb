/*
 * Gathers who comes to dinner and when, and passes it on to the details page. The profile fills in
 * the name and phone number as long as the guest hasn't touched them, and the reservation type
 * decides whether the phone number and time take part at all. `isValid` joins the form's own
 * checks with the stay and the restaurant. `onDetailsPage` stores the entries in
 * `ReservationsService.data` before it navigates, and saves a changed phone number on the side.
 */
import { Component, computed, effect, inject, input } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { IonPicker } from '@ionic/angular/ion-picker';
import { IonPickerColumn } from '@ionic/angular/ion-picker-column';
import { IonPickerColumnOption } from '@ionic/angular/ion-picker-column-option';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { DatePickerComponent } from '../../../../components/fields/date-picker/date-picker.component';
import { NumberPickerComponent } from '../../../../components/fields/number-picker/number-picker.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../../models/analytics';
import { textOf } from '../../../../models/records';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { UserService } from '../../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { SessionState } from '../../../../services/utils/session/session-state.service';
import { injectToday } from '../../../../services/utils/view/clock';
import { injectForm } from '../../../../services/utils/view/entries';
import { CustomValidator } from '../../../../validators/custom-validator';
import { checkArrivalLimit } from '../arrival-limit';
import { fitsStay, IHOST, MAX_PARTY, onDay } from '../table-booking';

/** Every half hour from 08:00 to 23:30. */
const TIMES = Array.from({ length: 32 }, (_, i) => `${String(8 + Math.floor(i / 2)).padStart(2, '0')}:${i % 2 ? '30' : '00'}`);
/**
 * Each `name` is also the name of the form control that holds the count.
 */
const AGE_GROUPS = [
  { name: 'adults', label: 'ADULTS (13+)' },
  { name: 'children', label: 'CHILDREN (5-12 YEARS OLD)' },
  { name: 'babies', label: 'BABIES (0-4 YEARS OLD)' },
];

/** The first step of reserving a table: who comes, and on which day. */
@Component({
  selector: 'app-restaurants-availability',
  imports: [
    DatePickerComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonInput,
    IonPicker,
    IonPickerColumn,
    IonPickerColumnOption,
    NumberPickerComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './restaurants-availability.page.html',
  styleUrl: '../cuisine.css',
  styles: `
    .row,
    .note {
      font-size: var(--app-small);
    }

    .row + .row {
      margin-top: 4px;
    }
  `,
})
export class RestaurantsAvailabilityPage {
  readonly restaurantId = input<string>();
  readonly reservationType = input<string>();

  private readonly text = injectTexts();
  private readonly knownName = injectUrlText('restaurant');
  protected readonly restaurant = computed(() => this.knownName() ?? this.text('MyBookings.Restaurant'));
  private readonly reservations = inject(ReservationsService);
  private readonly screens = inject(ScreenService);
  private readonly session = inject(SessionState);
  private readonly today = injectToday();
  private readonly users = inject(UserService);

  protected readonly ageGroups = AGE_GROUPS;
  protected readonly maxParty = MAX_PARTY;
  protected readonly times = TIMES;
  /**
   * `requireSync` makes this throw unless `userInfo` emits at once on subscription; in return, the
   * signal has no undefined start value of its own.
   */
  protected readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly isIhost = computed(() => this.reservationType() === IHOST);

  /**
   * Adults start at 0 with a minimum of 1, so the form is invalid until an adult is added;
   * children and babies alone aren't enough.
   */
  protected readonly form = injectForm(() =>
    inject(NonNullableFormBuilder).group({
      bookingName: ['', Validators.required],
      mobile: ['', [Validators.required, CustomValidator.invalidPhone]],
      adults: [0, Validators.min(1)],
      children: 0,
      babies: 0,
      date: ['', Validators.required],
      time: '18:00',
    }),
  );
  /**
   * `valueChanges` emits without the disabled controls, so the raw value is read instead. The
   * initial value covers the time before the first change.
   */
  private readonly value = toSignal(this.form.valueChanges.pipe(map(() => this.form.getRawValue())), {
    initialValue: this.form.getRawValue(),
  });
  /**
   * Babies count as well: two adults, a child and a baby make 4.
   */
  protected readonly guests = computed(() => this.value().adults + this.value().children + this.value().babies);
  /**
   * `form.valid` isn't a signal. The result stays current because `value()` is read in the first
   * operand, and so on each run; placed after a check that can fail, that read could be skipped
   * and the result go stale.
   */
  protected readonly isValid = computed(
    () => fitsStay(this.value().date, this.guest(), this.today()) && this.form.valid && !!this.restaurantId(),
  );

  constructor() {
    const { bookingName, mobile, time } = this.form.controls;
    // Right after a login the profile is still on its way.
    this.users.profileInfo.pipe(takeUntilDestroyed()).subscribe((profile) => {
      // `setValue` from code leaves a control pristine, so a later profile may still replace an
      // earlier one until the guest types. A missing name or surname is dropped without leaving a
      // stray space.
      if (bookingName.pristine) bookingName.setValue([profile?.name, profile?.surname].filter(Boolean).join(' '));
      if (mobile.pristine) mobile.setValue(textOf(profile?.mobile));
    });
    // The reservation type is an input and not yet set in the constructor, so an effect applies it
    // once it arrives and again if it changes.
    effect(() => {
      const action = this.isIhost() ? 'enable' : 'disable';
      // A disabled control counts neither for the form's validity nor in `form.value`. For other
      // types the required phone number therefore doesn't block the form, and neither it nor the
      // time is passed on.
      for (const control of [mobile, time]) control[action]();
    });
    // Needs the constructor's injection context. Without a callback, OK in its message leaves for
    // the home tab.
    checkArrivalLimit();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.restaurantAvailability);
  }

  protected onSelectTime(time: unknown): void {
    this.form.controls.time.setValue(textOf(time));
  }

  protected onDetailsPage(): void {
    // Read from `form.value` and not from the raw value, so `mobile` is undefined while its
    // control is disabled, and the profile is left alone.
    const { date = '', mobile } = this.form.value;
    const [restaurantId = '', restaurant] = [this.restaurantId(), this.restaurant()];
    // Set before the navigation, so that the data is in place when the next screen opens. The
    // entries after the form's spread win over any of the same name.
    this.reservations.data = { source: 'form', ...this.form.value, guests: this.guests(), restaurantId, restaurant, ...onDay(date) };
    // Sent just for a number that was entered, with a guest present, and when it differs from the
    // profile's.
    if (mobile && this.guest() && mobile !== this.users.getProfileInfo()?.mobile) this.updateMobile(mobile);
    void this.screens.openNew('/tabs/home/cuisine/details', {}, { queryParamsHandling: 'merge' });
  }

  /** The booking carries the form's number, so it neither waits for this request nor minds its failure. */
  private updateMobile(mobile: string): void {
    this.users
      .updateUserInfo({ customerId: this.guest()?.customerId, mobile })
      .pipe(this.session.sameLogin())
      .subscribe({
        next: (reply) => {
          // Read again when the reply comes, so that changes made to the profile in the meantime
          // are kept and just the number is replaced. With a status code other than 1 the stored
          // profile keeps its old number, and the next booking with the new one sends it again.
          const profile = this.users.getProfileInfo();
          if (profile && reply?.status?.code === 1) this.users.setProfileInfo({ ...profile, mobile });
        },
        // Without a handler, RxJS would report the failure as an uncaught error.
        error: () => undefined,
      });
  }
}
