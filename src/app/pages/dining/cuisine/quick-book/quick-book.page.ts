/*
 * Asks for guests, a day and a time, starting from the values in the shared search signal.
 * Submitting stores them as a quick search and closes with true, while `dismiss` closes with false
 * and leaves the signal alone. The restaurant list reads the signal again only after true, so the
 * store has to be written before closing.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { environment } from '../../../../../environments/environment';
import { DatePickerComponent } from '../../../../components/fields/date-picker/date-picker.component';
import { NumberPickerComponent } from '../../../../components/fields/number-picker/number-picker.component';
import { TimePickerComponent } from '../../../../components/fields/time-picker/time-picker.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../../models/analytics';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { UserService } from '../../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { Modal } from '../../../../services/utils/dialogs/modal.service';
import { checkArrivalLimit } from '../arrival-limit';
import { fitsStay, MAX_PARTY } from '../table-booking';

/** The quick finder: asks for a party, a day and a time. Its result is true once it has stored that search. */
@Component({
  selector: 'app-quick-book',
  imports: [
    DatePickerComponent,
    IonButton,
    IonContent,
    IonFooter,
    NumberPickerComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    TimePickerComponent,
  ],
  template: `
    <app-page-header title="AVAILABLE OPTIONS" [back]="dismiss" [home]="false" />
    <ion-content class="ion-padding" [formGroup]="form">
      <div class="row">
        <h2>GUESTS</h2>
        <app-number-picker formControlName="guests" [max]="maxParty" />
      </div>
      <h2>DATE</h2>
      <app-date-picker formControlName="date" [disablePastDates]="true" [min]="guest?.checkin" [max]="guest?.checkout" />
      <h2>TIMES</h2>
      <app-time-picker formControlName="time" aria-label="TIMES" [data]="times" />
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" [disabled]="form.invalid" (click)="onFindRestaurants()">FIND AVAILABLE TIMES</ion-button>
    </ion-footer>
  `,
  styleUrl: '../cuisine.css',
})
export class QuickBookPage extends Modal<boolean> {
  private readonly store = inject(ReservationsService).cuisineFiltersData;

  /**
   * Read once when the dialog is created. Without a guest the date picker gets no stay limits,
   * only the rule against past dates.
   */
  protected readonly guest = inject(UserService).getUserInfo();
  protected readonly maxParty = MAX_PARTY;
  protected readonly times = environment.hotelEnvironment.config.cuisine?.times ?? [];
  /**
   * Fields are set in the order they are written, so this and `guest` must stay above `form`,
   * which uses both.
   */
  private readonly day = this.store()?.date ?? '';
  /**
   * Zero guests fails `min(1)`, so the button stays disabled until a number is picked. A stored
   * day that has passed or lies outside the stay starts out empty: with checkout on 2030-05-04, a
   * stored 2030-05-06 has to be chosen anew.
   */
  protected readonly form = inject(NonNullableFormBuilder).group({
    guests: [this.store()?.guests ?? 0, Validators.min(1)],
    date: [fitsStay(this.day, this.guest) ? this.day : '', Validators.required],
    time: [this.store()?.time ?? '', Validators.required],
  });

  constructor() {
    super();
    // `dismiss` is written further down but already set, as field initialisers run right after
    // `super()`.
    checkArrivalLimit(this.dismiss);
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.quickBook);
  }

  protected readonly dismiss = (): void => void this.close(false);

  protected onFindRestaurants(): void {
    // Builds a new search instead of extending the old one, so ticked tags are dropped. There is
    // no check here: the button is disabled while the form is invalid.
    this.store.set({ ...this.form.getRawValue(), searchType: 'quickSearch' });
    void this.close(true);
  }
}
