/*
 * Lists the hotels of a finished search and leads from one of them to its offers. The rows are
 * derived from the search data, so they follow each change of the input. A click combines that
 * same data with the chosen hotel, submits it and opens the results page once the submission
 * emits.
 */
import { Component, computed, DestroyRef, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowForward } from 'ionicons/icons';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectOpenPage } from '../../core/booking-flow';
import { BookingService } from '../../core/booking.service';
import type { BookingAvailabilityModel, SearchData } from '../../core/models/booking';
import { findMinRoomPrice, nightsOf } from '../../core/models/offers';
import { RoomPhotoComponent } from '../../shared/room-photo/room-photo.component';

/** A row for each hotel, with its starting price per night. */
@Component({
  selector: 'app-hotel-entry',
  imports: [IonButton, IonIcon, RoomPhotoComponent, TranslatePipe],
  template: `
    <ul class="stack">
      @for (row of rows(); track $index) {
        <li class="card">
          <app-room-photo [src]="row.hotel.photo" />
          <div class="name">
            <h3>{{ row.hotel.name }}</h3>
            <p class="muted">{{ row.hotel.region }}</p>
          </div>
          <div class="price">
            @if (row.minRoomPrice !== undefined) {
              <p class="amount">{{ row.hotel.currency }} {{ row.minRoomPrice }}</p>
              <p class="muted">{{ 'Booking.HotelSelect.StartingPrice' | translate }}</p>
            }
            <ion-button size="small" (click)="goToHotelRooms(row.hotel)">
              {{ 'Booking.HotelSelect.Rooms' | translate }}
              <ion-icon slot="end" [icon]="arrow" aria-hidden="true" />
            </ion-button>
          </div>
        </li>
      }
    </ul>
  `,
  styleUrls: ['../../shared/booking.css', './hotel-entry.component.css'],
})
export class HotelEntryComponent {
  readonly data = input.required<SearchData>();

  private readonly booking = inject(BookingService);
  private readonly destroyRef = inject(DestroyRef);
  /**
   * Obtained in a field initializer, where injection is possible, and kept for the later click.
   */
  private readonly openPage = injectOpenPage();
  private readonly sender = inject(SenderService);

  protected readonly arrow = arrowForward;
  /**
   * The nights come from the search form and so are the same for each row: a lowest price of 250
   * for 3 nights shows as 83. A hotel without a usable price gets undefined, which hides the
   * amount but keeps its button. Without `hotels` the list is empty.
   */
  protected readonly rows = computed(() => {
    const { hotels = [], form } = this.data();
    return hotels.map((hotel) => ({ hotel, minRoomPrice: findMinRoomPrice(hotel, nightsOf(form)) }));
  });

  /**
   * The page opens only from the subscription, so not before `submit` has emitted. `destroyRef` is
   * passed explicitly because a click handler runs outside an injection context; if the component
   * is destroyed first, the subscription ends and no page opens.
   */
  protected goToHotelRooms(hotel: BookingAvailabilityModel): void {
    this.sender
      .submit(this.booking.contructRoomData(this.data(), hotel))
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.openPage('search-results'));
  }
}
