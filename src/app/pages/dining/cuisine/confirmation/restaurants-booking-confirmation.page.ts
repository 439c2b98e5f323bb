import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { environment } from '../../../../../environments/environment';
import { DetailsListComponent } from '../../../../components/content/details-list/details-list.component';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { ScreenName } from '../../../../models/analytics';
import { parseJson } from '../../../../models/records';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { UserService } from '../../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { injectNavigationState } from '../../../../services/utils/routing/navigation-state';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { CONFIRMED, summaryOf, type TableBooking } from '../table-booking';

const { cuisine = {} } = environment.hotelEnvironment.config;

/** The last step of reserving a table. */
@Component({
  selector: 'app-restaurants-booking-confirmation',
  imports: [DetailsListComponent, ImageHeaderComponent, IonButton, IonContent, IonFooter],
  template: `
    <ion-content>
      @if (image) {
        <app-image-header [image]="image" [hideLogo]="!!config.hideLogo"><h1>Confirmation</h1></app-image-header>
      }
      <div class="ion-padding" [class.bare]="!image">
        <p class="thanks">{{ thanks }}</p>
        @if (booking(); as booking) {
          <app-details-list [config]="config.confirmationDetails ?? []" [data]="summaryOf(booking)" />
          @if (booking.notes) {
            <h2>Additional Notes</h2>
            <p class="notes">{{ booking.notes }}</p>
          }
        }
      </div>
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" (click)="screens.back('/tabs/home')">OK</ion-button>
    </ion-footer>
  `,
  styleUrl: '../cuisine.css',
  styles: `
    .bare {
      padding-top: var(--app-top);
    }

    .thanks {
      margin: var(--app-gap) 0;
      font-family: var(--app-heading-font);
      font-size: 1.5rem;
      line-height: 1.25;
    }

    .notes {
      margin: 0;
      white-space: pre-line;
      overflow-wrap: anywhere;
    }
  `,
})
export class RestaurantsBookingConfirmationPage {
  protected readonly screens = inject(ScreenService);

  protected readonly config = cuisine;
  protected readonly thanks = CONFIRMED;
  protected readonly summaryOf = summaryOf;
  protected readonly image = cuisine.saveImageForConfirmationPage
    ? inject(ReservationsService).imagePath
    : cuisine.bookingConfirmationImage;

  private readonly record = parseJson<TableBooking>(injectNavigationState().data);
  private readonly guest = toSignal(inject(UserService).userInfo, { requireSync: true });
  /** The browser's history keeps the record, which the next guest must not see. */
  protected readonly booking = computed(() => (this.guest() && this.guest()?.customerId === this.record?.customerId ? this.record : null));

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.restaurantBookingConfirmation);
  }
}
