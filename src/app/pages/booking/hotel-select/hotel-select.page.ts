/*
 * Shows the current search above its list of hotels, both fed from the one signal that the booking
 * service holds. While that signal has no data, only the page header and an empty content area are
 * rendered.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { backToSearchWithout } from '../core/booking-flow';
import { BookingService } from '../core/booking.service';
import { SearchHeaderComponent } from '../shared/search-header/search-header.component';
import { HotelEntryComponent } from './hotel-entry/hotel-entry.component';

/** The hotels that a SWAP search over all hotels has found. */
@Component({
  selector: 'app-hotel-select',
  imports: [HotelEntryComponent, IonContent, PageHeaderComponent, SearchHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'Booking.SearchResults.Header' | translate" [custom]="false" />
    <ion-content class="ion-padding">
      @if (searchData(); as data) {
        <div class="stack">
          <app-search-header [data]="data" />
          <h2 class="caption">{{ 'Booking.SearchResults.Results' | translate }}</h2>
          <app-hotel-entry [data]="data" />
        </div>
      }
    </ion-content>
  `,
  styleUrl: '../shared/booking.css',
})
export class HotelSelectPage {
  protected readonly searchData = inject(BookingService).searchData;

  constructor() {
    // Takes the signal itself rather than its present value.
    backToSearchWithout(this.searchData);
  }
}
