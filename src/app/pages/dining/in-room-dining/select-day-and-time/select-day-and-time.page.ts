/*
 * Collects the delivery time and the guest's details, then starts the order and opens the menus.
 * The property's configuration decides which fields are required and whether the guest picks a
 * breakfast range or a free time. Signals built on a clock that ticks by the minute keep the
 * earliest time and the breakfast day current while the screen is open. On submit, the entries are
 * checked first, then the time is settled, then the order begins, and only then do the menus open.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays, addMinutes } from 'date-fns';
import { bedOutline, peopleOutline, personOutline } from 'ionicons/icons';
import { map, timer } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { DateFieldComponent } from '../../../../components/fields/date-field/date-field.component';
import { OrderFooterComponent } from '../../../../components/food-order/order-footer/order-footer.component';
import { backgroundOf } from '../../../../components/food-order/order-look';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../../models/analytics';
import { pictureAddress } from '../../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../../services/utils/dialogs/alert.service';
import { dateText, dayText, minuteText, secondText } from '../../../../services/utils/format/days';
import { propertyNow } from '../../../../services/utils/format/property-time';
import { injectTexts } from '../../../../services/utils/language/texts';
import { roomServiceTimeAhead } from '../../../../services/utils/session/hotel-settings';
import { injectMinute } from '../../../../services/utils/view/clock';
import { injectForm } from '../../../../services/utils/view/entries';
import { FOOD_FLOW } from '../../food-order/food-flow';
import { injectPickedTime, injectRefusePassed } from '../../food-order/passed-time';

/**
 * A property without room service settings gets an empty object, so each option below reads as
 * switched off.
 */
const { global, roomService: config = {} } = environment.hotelEnvironment.config;

/**
 * In milliseconds.
 */
const BANNER_DURATION = 3000;
/** The only caption that a banner hands over; a URL could hold any text. */
const BANNER_CAPTION = 'IN ROOM SERVICES';
/** From this hour on, breakfast is ordered for the next day. */
const BREAKFAST_DEADLINE = 8;
/** Each breakfast range lasts half an hour. */
const SLOT_MINUTES = config.roomDiningBreakfastRanges && 30;

/** The first screen of in-room dining: when to deliver, and to whom. */
@Component({
  selector: 'app-select-day-and-time',
  imports: [
    DateFieldComponent,
    IonContent,
    IonIcon,
    IonInput,
    IonSelect,
    IonSelectOption,
    OrderFooterComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './select-day-and-time.page.html',
  styleUrls: ['../../../../components/food-order/order-form.css', './select-day-and-time.page.css'],
})
export class SelectDayAndTimePage {
  /** What a banner links to. */
  readonly redirect = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly flow = inject(FOOD_FLOW);
  private readonly refusePassed = injectRefusePassed();
  private readonly text = injectTexts();

  protected readonly config = config;
  protected readonly hasCustomHeader = !!global.customHeader;
  protected readonly background = backgroundOf(config);
  protected readonly icons = { bedOutline, peopleOutline, personOutline };
  /**
   * Falsy unless the banner is switched on and has a picture; otherwise the picture's address.
   */
  protected readonly banner = config.showBannerAtStart && config.bannerImage && pictureAddress('room-service', config.bannerImage);
  /**
   * Undefined until the timer fires, then true for good.
   */
  protected readonly isBannerOver = toSignal(timer(BANNER_DURATION).pipe(map(() => true)));

  /** A banner's title for the flow. An input would also take the query parameter of that name, which page-tree nodes pass. */
  protected readonly caption = toSignal(
    inject(ActivatedRoute).paramMap.pipe(map((parameters) => (parameters.get('caption') === BANNER_CAPTION ? BANNER_CAPTION : undefined))),
  );

  private readonly now = injectMinute();
  /**
   * At 07:59 this is today, and from 08:00 on it is tomorrow. It changes by itself when the clock
   * passes the deadline or midnight.
   */
  private readonly nextMorning = computed(() => addDays(this.now(), this.now().getHours() < BREAKFAST_DEADLINE ? 0 : 1));
  protected readonly nextMorningText = computed(() => dateText(this.nextMorning(), 'dd/MM/yyyy'));
  /**
   * The earliest delivery: at 14:10 with 30 minutes of lead time, it is 14:40.
   */
  protected readonly defaultText = computed(() => minuteText(addMinutes(this.now(), roomServiceTimeAhead())));
  /**
   * With a lead time the limit is a day and a time, joined by "T" instead of the space. Without
   * one, the limit is just today.
   */
  protected readonly min = computed(() => (roomServiceTimeAhead() ? this.defaultText().replace(' ', 'T') : dayText(this.now())));
  /** Empty until the guest picks a time. */
  protected readonly picked = injectPickedTime(SLOT_MINUTES);
  /** The time of a breakfast. It must be picked again for another morning. */
  protected readonly timeRange = computed(() => {
    // Before a pick the text is empty, so `time` takes its default and the day matches no morning.
    // A pick of 07:30 for one morning stops counting as soon as `nextMorning` moves on to the next
    // day.
    const [day, time = ''] = this.picked().split(' ');
    return day === dayText(this.nextMorning()) ? time : '';
  });

  /** A field that the property doesn't ask for stays null. */
  protected readonly form = injectForm(
    () =>
      new FormGroup({
        room: new FormControl<string | null>(null),
        numberOfPersonsAsComment: new FormControl<number | null>(null),
        reservationSurnameAsComment: new FormControl<string | null>(null),
      }),
  );

  constructor() {
    this.flow.order.enter();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.In_Room_Dining_Select_Date);
  }

  /**
   * Stores the day with the time, since `timeRange` needs it to notice that the morning has
   * changed.
   */
  protected pickRange(time: string): void {
    this.picked.set(`${dayText(this.nextMorning())} ${time}`);
  }

  /**
   * Each check that fails ends the method before the order begins, so an incomplete form never
   * reaches the menus.
   */
  protected onSelectDateTime(): void {
    this.flow.order.enter();
    const missing = this.missing();
    if (missing) return this.alerts.presentAlertMessage(this.text('dining.DiningselectDateAlertTitle'), this.text(missing));
    // The refusal has already told the guest to choose again; clearing the pick makes the field
    // empty for that.
    if (this.refusePassed(this.picked(), SLOT_MINUTES)) return this.picked.set('');
    // Taken once, so that the comparison and the delivery time below rest on the same moment.
    const now = propertyNow();
    // A breakfast pick already has the form that `pickRange` gave it. A free time is cut to the
    // minute, so that it can be compared with the present minute as text.
    const time = config.roomDiningBreakfastRanges ? this.picked() : minuteText(this.picked());
    // The present minute stands for "now", which follows the clock until the order is sent.
    const isChosen = !!config.roomDiningBreakfastRanges || time > minuteText(now);
    // Undefined marks a fixed time; a number marks an order for "now". At 14:10 with 30 minutes of
    // lead time, a pick of 14:10 isn't later than now, so this is 30 and the delivery time below
    // is 14:40. A pick of 14:45 is kept as it is, and this stays undefined.
    const minutesAhead = isChosen ? undefined : roomServiceTimeAhead();
    const dateTime = isChosen ? time : secondText(addMinutes(now, roomServiceTimeAhead()));
    // Controls that were left alone come through as null. The slot length goes along so that later
    // checks can tell when a breakfast range is over.
    const details = { ...this.form.getRawValue(), dateTime, minutesAhead, slotMinutes: SLOT_MINUTES, caption: this.caption() };
    // Must come before the menus open, because their page fetches by the order's details.
    this.flow.order.begin(details);
    void this.flow.openMenus(details, this.redirect());
  }

  /**
   * Returns the translation key for the first gap, in the order room, surname, number of persons,
   * so the guest hears of one at a time. Fields that the property doesn't ask for are skipped.
   */
  private missing(): string | undefined {
    const { room, reservationSurnameAsComment: surname, numberOfPersonsAsComment: persons } = this.form.getRawValue();
    // A room of nothing but spaces counts as missing, as does such a surname.
    if (config.showRoomInput && !room?.trim()) return 'dining.selectRoomAlertMessage';
    if (config.reservationSurnameAsComment && !surname?.trim()) return 'dining.reservationSurnameAsComment';
    // Only whole numbers from 1 up pass: null, 0 and 1.5 are all turned down.
    if (config.numberOfPersonsAsComment && !(Number.isInteger(persons) && Number(persons) >= 1)) return 'dining.numberOfPersonsAsComment';
    return undefined;
  }
}
