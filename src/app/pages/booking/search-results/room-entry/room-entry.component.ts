/*
 * Shows one offer with its cover photo and prices for one room of the party. It holds no state of
 * its own: photo and prices derive from the inputs, and taps go out through `details` and
 * `choose`.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import type { BookingRoom, HotelSearch } from '../../core/models/booking';
import { amountIn, nightsOf, slotCount, slotPrice } from '../../core/models/offers';
import { coverUrl } from '../../core/models/photos';
import { RoomPhotoComponent } from '../../shared/room-photo/room-photo.component';

/** One offer in the list of results. */
@Component({
  selector: 'app-room-entry',
  imports: [IonButton, RoomPhotoComponent, TranslatePipe],
  templateUrl: './room-entry.component.html',
  styleUrls: ['../../shared/booking.css', './room-entry.component.css'],
})
export class RoomEntryComponent {
  readonly offer = input.required<BookingRoom>();
  readonly search = input.required<HotelSearch>();
  /** The room of the party that the offer is listed for, from 0. */
  readonly roomSlot = input.required<number>();
  readonly selected = input(false);
  /**
   * Both outputs carry no value; the parent knows which offer and slot the entry stands for.
   */
  readonly details = output();
  readonly choose = output();

  protected readonly look = environment.hotelEnvironment.config.booking?.roomEntryStyle;
  protected readonly photo = computed(() => coverUrl(this.offer()));
  protected readonly multiRoom = computed(() => slotCount(this.search()) > 1);
  protected readonly price = computed(() => slotPrice(this.offer(), this.roomSlot()));
  /**
   * The slot's price spread evenly over the stay: 300 for 3 nights gives 100. It relies on
   * `nightsOf` being above 0.
   */
  protected readonly pricePerNight = computed(() => this.price() / nightsOf(this.search().form));

  /**
   * Formats in the hotel's currency without converting.
   */
  protected amount(value: number): string {
    return amountIn(this.search().hotel.currency, value);
  }
}
