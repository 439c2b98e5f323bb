import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { DatePickerComponent } from '../../../components/fields/date-picker/date-picker.component';
import { NumberPickerComponent } from '../../../components/fields/number-picker/number-picker.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { NumberOrText } from '../../../models/number-or-text';
import { recordsOf, requireList, textOf } from '../../../models/records';
import { BookingEngineService } from '../../../services/api/booking-engine.service';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { dayText } from '../../../services/utils/format/days';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { injectToday } from '../../../services/utils/view/clock';
import { Entries } from '../../../services/utils/view/entries';
import type { Engine } from './engines';

/** The first step of booking a spa slot or a tee time: the day, the party and, for the spa, the time of day. */
@Component({
  selector: 'app-booking-engine-availability',
  imports: [
    DatePickerComponent,
    EmptyPagePlaceholderComponent,
    FailureNoteComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonRadio,
    IonRadioGroup,
    NumberPickerComponent,
    PageHeaderComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './booking-engine-availability.page.html',
  styleUrl: '../form.css',
  styles: `
    ion-radio {
      min-height: var(--app-touch);
      margin-inline-end: 16px;
    }

    ion-radio::part(label) {
      margin-inline-start: var(--app-gap);
    }
  `,
})
export class BookingEngineAvailabilityPage {
  readonly engine = input.required<Engine>();
  /** The query may fill the form, within its limits. */
  readonly guests = input<string>();
  readonly date = input<string>();
  readonly idResource = input<string>();

  private readonly api = inject(BookingEngineService);
  private readonly entries = new Entries();
  private readonly screens = inject(ScreenService);
  private readonly stay = inject(UserService).getUserInfo();
  private readonly today = injectToday();

  protected readonly min = dayText(this.stay?.checkin);
  protected readonly max = dayText(this.stay?.checkout);

  protected readonly day = this.entries.keep('day', () =>
    linkedSignal(() => {
      const day = dayText(this.date());
      return day >= dayText(new Date()) && day >= this.min && (!this.max || day <= this.max) ? day : '';
    }),
  );
  protected readonly party = this.entries.keep('party', () =>
    linkedSignal(() => {
      const guests = Number(this.guests());
      return Number.isInteger(guests) && guests > 0 && guests <= this.engine().guestLimit ? guests : 0;
    }),
  );
  protected readonly timePeriods = rxResource({
    params: () => (this.engine().isGolf ? undefined : true),
    stream: () => this.api.fetchTimePeriods().pipe(map((periods) => recordsOf(requireList(periods)))),
  });
  protected readonly timePeriodId = this.entries.signal<NumberOrText | undefined>('period', undefined);
  private readonly timePeriod = computed(() =>
    this.timePeriods.hasValue() ? this.timePeriods.value().find(({ id }) => id === this.timePeriodId()) : undefined,
  );

  protected readonly isComplete = computed(
    () => !!(this.day() >= this.today() && this.party() && (this.engine().isGolf || this.timePeriod())),
  );

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.restaurantAvailability);
  }

  protected onDetailsPage(): void {
    const { isGolf, route } = this.engine();
    const search = { guests: this.party(), selectedDate: this.day() };
    const { id: timePeriod, description: timePeriodName, timeFrom } = this.timePeriod() ?? {};
    if (isGolf) this.api.golfManagerData = { ...search, idResource: textOf(this.idResource()) };
    else this.api.mervenaSpaData = { ...search, date: `${this.day()} ${textOf(timeFrom)}`, timePeriod, timePeriodName };
    void this.screens.open([route, 'details'], {}, { queryParamsHandling: 'merge' });
  }
}
