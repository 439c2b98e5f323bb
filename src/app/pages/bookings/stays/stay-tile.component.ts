/*
 * Turns a booking record into the title and subtitle of a booking card, and passes the card's tap
 * on to the parent.
 */
import { Component, computed, input, output } from '@angular/core';
import type { MyBookingRecord } from '../../../models/my-bookings/my-booking-record';
import { textOf } from '../../../models/records';
import { BookingCardComponent } from '../card/booking-card.component';
import type { Card } from '../card/card';
import { stayDates } from './stay-dates';

/** A room booking: its reference, hotel and days. */
@Component({
  selector: 'app-stay-tile',
  imports: [BookingCardComponent],
  template: `<app-booking-card [card]="card()" [link]="link()" (tapped)="tapped.emit()" />`,
})
export class StayTileComponent {
  readonly booking = input.required<MyBookingRecord>();
  readonly link = input(true);
  readonly tapped = output();

  /**
   * Empty parts are dropped before joining, so a record without a hotel name shows its days alone,
   * with no comma in front.
   */
  protected readonly card = computed((): Card => {
    const booking = this.booking();
    return {
      title: `Ref: ${textOf(booking.pmsReservationId)}`,
      subtitle: [textOf(booking.hotelName), stayDates(booking)].filter(Boolean).join(', '),
    };
  });
}
