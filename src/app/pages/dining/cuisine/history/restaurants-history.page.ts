/*
 * Shows the guest's restaurant reservations under a header image. The page loads nothing itself:
 * it gives the itinerary component the entity type to list and the texts for an empty list.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { environment } from '../../../../../environments/environment';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { ItineraryComponent } from '../../../../components/stay/itinerary/itinerary.component';
import { ScreenName } from '../../../../models/analytics';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';

/** The guest's tables during the stay, one day at a time. */
@Component({
  selector: 'app-restaurants-history',
  imports: [ImageHeaderComponent, IonContent, ItineraryComponent],
  template: `
    <ion-content>
      <app-image-header [image]="image" [showBackButton]="true">
        <h1>My Dining <br />Reservations</h1>
      </app-image-header>
      <app-itinerary
        key="restaurant"
        [entityType]="['RESTAURANT']"
        emptyText="No reservations yet."
        emptyHint="Browse our restaurants to plan your dining."
      />
    </ion-content>
  `,
  styles: `
    app-image-header {
      margin-bottom: var(--app-gap);
    }
  `,
})
export class RestaurantsHistoryPage {
  /**
   * The `cuisine` part of the configuration is optional; without it the header gets undefined as
   * its image.
   */
  protected readonly image = environment.hotelEnvironment.config.cuisine?.historyPageImage;

  /**
   * Runs once for each instance, so a page that is kept alive and shown again does not repeat this
   * call.
   */
  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.restaurantReservations);
  }
}
