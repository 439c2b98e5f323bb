import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { ScreenName } from '../../../models/analytics';
import { textOf } from '../../../models/records';
import type { DidorazReservation, ExternalCustomerIds } from '../../../models/restaurants/didoraz-reservation';
import { DinnerReservationsService } from '../../../services/api/dinner-reservations.service';
import { BrowserService } from '../../../services/utils/device/browser.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { capitals } from '../../../services/utils/format/capitals';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { BookingCardComponent } from '../card/booking-card.component';
import { didoraz } from '../providers/restaurants';
import { BookingList } from './booking-list';
import { BookingListComponent } from './booking-list.component';

const { cuisine, global } = environment.hotelEnvironment.config;

/** The path segments by which the reservation site knows the guest. */
const guestSegments = (ids?: ExternalCustomerIds | null): readonly unknown[] | undefined => {
  if (ids?.foreignReservationId) return ['edit-internal', ids.foreignReservationId];
  return ids?.didorazExternal ? ['edit-external', ids.didorazExternal] : undefined;
};

/** The guest's tables at Didoraz. */
@Component({
  selector: 'app-restaurant-reservations',
  imports: [BookingCardComponent, BookingListComponent, IonButton, TranslatePipe],
  template: `
    <app-booking-list [list]="list" [heading]="title() || ('MyBookings.MyBookings' | translate)">
      @for (item of list.items(); track item.id) {
        <app-booking-card [card]="item.card">
          @if (item.card.cancel && canEdit()) {
            <ion-button size="small" fill="outline" (click)="didorazRestaurantReservationEdit(item.entry)">
              {{ 'MyBookings.Edit' | translate }}
            </ion-button>
          }
        </app-booking-card>
      }
    </app-booking-list>
  `,
})
export class RestaurantReservationsPage {
  protected readonly caption = injectUrlText('caption');

  private readonly browser = inject(BrowserService);
  private readonly tables = inject(DinnerReservationsService);

  protected readonly list = new BookingList(didoraz);
  protected readonly title = computed(() => (global.customHeader ? (this.caption() ?? '') : capitals(this.caption() ?? '')));
  private readonly userId = toSignal(
    (didoraz.isOn ? this.tables.getExternalCustomerIds() : EMPTY).pipe(
      map((reply) => guestSegments(reply?.result)),
      catchError(() => EMPTY),
    ),
  );
  protected readonly canEdit = computed(() => !!settings.reservationEdit && !cuisine?.hideEditFromHistory && !!this.userId());

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Restaurants_Reservations_History);
  }

  protected didorazRestaurantReservationEdit({ id, restaurantId }: DidorazReservation): void {
    const segments = [...(this.userId() ?? []), id, restaurantId].map((segment) => encodeURIComponent(textOf(segment)));
    void this.browser.open(settings.reservationEdit + segments.join('/'));
  }
}
