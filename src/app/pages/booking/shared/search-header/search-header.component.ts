/*
 * Sums up dates and parties of a search and, once offers are given, keeps the choice of extras and
 * the total. `chosen` starts from the extras, `setQuantity` changes it, and `totalPrice` follows
 * from it and the offers. The total goes to the parent whenever it changes; the extras go out on
 * the payment event, together with the total once more.
 */
import { Component, computed, DestroyRef, effect, inject, input, linkedSignal, output } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { RichTextComponent } from '../../../../components/content/rich-text/rich-text.component';
import { NumberPickerComponent } from '../../../../components/fields/number-picker/number-picker.component';
import { dateText } from '../../../../services/utils/format/days';
import { EventBusService, Events } from '../../../../services/utils/view/event-bus.service';
import type { BookingRoom, ChosenExtra, Extra, ExtrasPayload, SearchData } from '../../core/models/booking';
import { amountIn, calculateTotalPrice, constructExtrasPayload, extraPrice, minQuantity, slotRate } from '../../core/models/offers';
import { RoomPhotoComponent } from '../room-photo/room-photo.component';

/**
 * Read once when the module loads; without a booking configuration both are undefined.
 */
const { hideTaxNote, taxNotes } = environment.hotelEnvironment.config.booking ?? {};

/** Sums up the search. Given the chosen offers, it also shows their prices, the extras to choose from and the total, below whatever it encloses. */
@Component({
  selector: 'app-search-header',
  imports: [IonCheckbox, NumberPickerComponent, RichTextComponent, RoomPhotoComponent, TranslatePipe],
  templateUrl: './search-header.component.html',
  styleUrls: ['../booking.css', './search-header.component.css'],
})
export class SearchHeaderComponent {
  readonly data = input.required<SearchData>();
  /**
   * Left out where there are no offers yet; the effect in the constructor then emits nothing.
   */
  readonly roomData = input<readonly BookingRoom[]>();
  readonly extras = input<readonly Extra[]>([]);
  readonly setTotalPrice = output<number>();
  readonly setExtras = output<ExtrasPayload>();

  /**
   * Each extra starts at its minimum quantity. A new list of extras starts afresh and discards the
   * quantities set before.
   */
  protected readonly chosen = linkedSignal(() => this.extras().map((extra): ChosenExtra => ({ extra, quantity: minQuantity(extra) })));
  private readonly totalPrice = computed(() => calculateTotalPrice(this.roomData() ?? [], this.chosen()));

  protected readonly currency = computed(() => this.data().hotel?.currency ?? '');
  protected readonly total = computed(() => amountIn(this.currency(), this.totalPrice()));
  /**
   * The hotel's own note comes first, then the general one; `hideTaxNote` overrides both.
   */
  protected readonly taxNote = computed(() =>
    hideTaxNote ? undefined : (taxNotes?.[this.data().hotel?.id ?? ''] ?? 'Booking.BookingStep.Tax'),
  );
  protected readonly stay = computed(() => {
    const { startDate, endDate } = this.data().form;
    return [startDate, endDate].map((day) => dateText(day, 'dd/MM/yyyy')).join(' - ');
  });
  /**
   * The ages become one text with a leading comma, to follow the number of children: ages 4 and 7
   * give ", 4yrs old, 7yrs old", and no children give nothing.
   */
  protected readonly parties = computed(() =>
    this.data().form.rooms.map(({ adults, ages }) => ({
      adults,
      children: ages.length,
      ages: ages.map((age) => `, ${age}yrs old`).join(''),
    })),
  );
  /**
   * Plain functions have to be fields of the class for the template to call them.
   */
  protected readonly amountIn = amountIn;
  protected readonly extraPrice = extraPrice;
  protected readonly minQuantity = minQuantity;
  protected readonly slotRate = slotRate;

  constructor() {
    // Reads both signals, so it runs again on a change of the offers, the extras or a quantity.
    effect(() => {
      if (this.roomData()) this.setTotalPrice.emit(this.totalPrice());
    });
    // The payment step asks just before it hands over, so that what is booked is what stands here.
    const answer = inject(EventBusService).on(Events.BookingPaymentCompleted, () => {
      // Without extras there is no payload to send, and the effect has already reported the total.
      if (!this.extras().length) return;
      this.setExtras.emit(constructExtrasPayload(this.chosen()));
      this.setTotalPrice.emit(this.totalPrice());
    });
    // The event bus outlives this component, so the subscription must be ended by hand.
    inject(DestroyRef).onDestroy(() => answer.unsubscribe());
  }

  protected setQuantity(index: number, quantity: number | null): void {
    // Builds a new list and a new entry, since a signal doesn't notice a change made inside the
    // same array. A cleared field gives null and counts as 0.
    this.chosen.update((all) => all.map((entry, i) => (i === index ? { ...entry, quantity: quantity ?? 0 } : entry)));
  }
}
