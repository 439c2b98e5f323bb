import { Component, inject } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { IhostReservation } from '../../../models/my-bookings/provider-bookings';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { BookingCardComponent } from '../card/booking-card.component';
import { iHost } from '../providers/restaurants';
import { BookingList } from './booking-list';
import { BookingListComponent } from './booking-list.component';

/** The guest's tables at iHost; in some sets a card opens its details. */
@Component({
  selector: 'app-ihost-reservations',
  imports: [BookingCardComponent, BookingListComponent],
  template: `
    <app-booking-list [list]="list" [contentStyle]="config?.ihostContainerStyle">
      @for (item of list.items(); track item.id) {
        <app-booking-card [card]="item.card" [link]="!!config?.showIhostDetailsPage" (tapped)="onDetails(item.entry)" />
      }
    </app-booking-list>
  `,
})
export class IhostReservationsPage {
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();

  protected readonly config = environment.hotelEnvironment.config.booking;
  protected readonly list = new BookingList(iHost);

  protected onDetails({ reservationDetails, customerDetails }: IhostReservation): void {
    const state = {
      data: JSON.stringify({ ...reservationDetails, ...customerDetails }),
      listConfig: JSON.stringify(this.config?.restaurantDetailsConfig),
      pageTitle: this.text('MyBookings.IHost.Title'),
    };
    void this.screens.openNew('/details', {}, { state });
  }
}
