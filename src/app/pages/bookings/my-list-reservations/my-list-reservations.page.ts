import { Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { BarMenuComponent } from '../../../components/stay/bar-menu/bar-menu.component';
import { ItineraryComponent } from '../../../components/stay/itinerary/itinerary.component';
import { ScreenName } from '../../../models/analytics';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';

const { global, reservations = {} } = environment.hotelEnvironment.config;

/** The guest's itinerary, by kind and by day. */
@Component({
  selector: 'app-my-list-reservations',
  imports: [BarMenuComponent, ImageHeaderComponent, IonContent, ItineraryComponent, PageHeaderComponent, TranslatePipe],
  template: `
    @let title = 'reservations.reservationListPageTitle' | translate;
    @if (customHeader) {
      <app-page-header [title]="title" />
    }
    <ion-content>
      @if (!customHeader) {
        <app-image-header [image]="config.myActivitiesReservationsPageImage" [showBackButton]="true">
          <h1>{{ title }}</h1>
        </app-image-header>
      }
      @if (config.menuItems) {
        <app-bar-menu [menu]="config.menuItems" />
      }
      <app-itinerary
        key="activities"
        [entityType]="entityType()"
        [nextWeek]="!!config.nextWeekCalendar"
        [demo]="!!config.fetchTestReservations"
        [emptyText]="'reservations.noReservationsTitle' | translate"
        [emptyHint]="'reservations.noReservationsSubtitle' | translate"
      />
    </ion-content>
  `,
  styles: `
    app-image-header {
      margin-bottom: var(--app-gap);
    }
  `,
})
export class MyListReservationsPage {
  readonly type = input<string>();

  protected readonly config = reservations;
  protected readonly customHeader = global.customHeader;
  protected readonly entityType = computed(() => (reservations.menuItems ? [this.type() || 'RESTAURANT'] : []));

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.activitiesReservations);
  }
}
