import { Component, computed, inject, input } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { addMinutes } from 'date-fns';
import { map } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { choiceList } from '../../../../components/fields/choices';
import { DateFieldComponent } from '../../../../components/fields/date-field/date-field.component';
import { OrderFooterComponent } from '../../../../components/food-order/order-footer/order-footer.component';
import { FailureNoteComponent } from '../../../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import type { NumberOrText } from '../../../../models/number-or-text';
import { recordsOf, textOf } from '../../../../models/records';
import { FacilityReservationService } from '../../../../services/api/facility-reservation.service';
import { dateText, secondText } from '../../../../services/utils/format/days';
import { propertyNow } from '../../../../services/utils/format/property-time';
import { injectMinute } from '../../../../services/utils/view/clock';
import { injectForm } from '../../../../services/utils/view/entries';
import { FOOD_FLOW } from '../../food-order/food-flow';
import { injectPickedTime, injectRefusePassed } from '../../food-order/passed-time';

const { facilityReservation: config = {} } = environment.hotelEnvironment.config;

/** The earliest order time, in minutes from now. */
const LEAD_TIME = 15;

/** The first screen of an order to a table: which table, and what else the property asks. */
@Component({
  selector: 'app-set-order-info',
  imports: [
    DateFieldComponent,
    FailureNoteComponent,
    IonContent,
    IonInput,
    IonSelect,
    IonSelectOption,
    OrderFooterComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './set-order-info.page.html',
  styleUrl: '../../../../components/food-order/order-form.css',
})
export class SetOrderInfoPage {
  readonly facilityId = input.required<string>();

  private readonly flow = inject(FOOD_FLOW);
  private readonly order = inject(FacilityReservationService);
  private readonly refusePassed = injectRefusePassed();

  protected readonly config = config;
  protected readonly choiceList = choiceList;
  protected readonly tableList = rxResource({
    params: this.facilityId,
    stream: ({ params }) => this.order.fetchTables(params).pipe(map((reply) => recordsOf(reply?.tables))),
  });
  protected readonly tables = computed(() =>
    (this.tableList.hasValue() ? this.tableList.value() : []).map(({ tableNumber }) => tableNumber).filter(textOf),
  );

  private readonly now = injectMinute();
  protected readonly min = computed(() => dateText(addMinutes(this.now(), LEAD_TIME), "yyyy-MM-dd'T'HH:mm"));
  /** Empty until the guest picks a time. */
  protected readonly picked = injectPickedTime();

  /** A field that the property doesn't ask for stays null. */
  protected readonly form = injectForm(
    () =>
      new FormGroup({
        selectedTable: new FormControl<NumberOrText | null>(null),
        room: new FormControl<number | null>(null),
        couvert: new FormControl<number | null>(null),
      }),
  );
  private readonly value = toSignal(this.form.valueChanges, { initialValue: this.form.value });
  protected readonly missing = computed(() => {
    const { selectedTable, room, couvert } = this.value();
    if (!textOf(selectedTable)) return 'facilityReservations.tableMissing';
    if (config.showRoomInput && !textOf(room)) return 'dining.selectRoomAlertMessage';
    return config.showCouvertInput && !textOf(couvert) ? 'facilityReservations.couvertMissing' : '';
  });

  constructor() {
    this.order.enter();
  }

  protected onGetMenu(): void {
    if (this.missing()) return;
    if (this.refusePassed(this.picked())) return this.picked.set('');
    const minutesAhead = this.picked() ? undefined : LEAD_TIME;
    const dateTime = secondText(this.picked() || addMinutes(propertyNow(), LEAD_TIME));
    const details = { ...this.form.getRawValue(), dateTime, minutesAhead, facilityId: this.facilityId() };
    this.order.begin(details);
    void this.flow.openMenus(details);
  }
}
