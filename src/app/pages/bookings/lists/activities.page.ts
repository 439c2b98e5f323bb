import { Component, signal } from '@angular/core';
import { BookingCardComponent } from '../card/booking-card.component';
import { timeSlots } from '../providers/activities';
import { BookingList } from './booking-list';
import { BookingListComponent } from './booking-list.component';

/** The guest's time-slot bookings. One card at a time shows its slots. */
@Component({
  selector: 'app-activities',
  imports: [BookingCardComponent, BookingListComponent],
  template: `
    <app-booking-list [list]="list">
      @for (item of list.items(); track item.id) {
        <app-booking-card [card]="item.card" [expanded]="$index === selectedItem()" (tapped)="onSelectItem($index)" />
      }
    </app-booking-list>
  `,
})
export class ActivitiesPage {
  protected readonly list = new BookingList(timeSlots);
  protected readonly selectedItem = signal<number | null>(null);

  protected onSelectItem(index: number): void {
    this.selectedItem.update((open) => (open === index ? null : index));
  }
}
