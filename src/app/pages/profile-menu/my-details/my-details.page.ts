import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { environment } from '../../../../environments/environment';
import { DetailsListComponent } from '../../../components/details-list/details-list.component';
import { ImageHeaderComponent } from '../../../components/image-header/image-header.component';
import { ScreenName } from '../../../models/analytics';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/firebase-analytics.service';

/** What the property knows of the guest. */
@Component({
  selector: 'app-my-details',
  imports: [DetailsListComponent, ImageHeaderComponent, IonContent],
  template: `
    <ion-content>
      <app-image-header [image]="config?.myDetailsImage" [showBackButton]="true"><h1>My Details</h1></app-image-header>
      @if (profile(); as details) {
        <app-details-list [config]="config?.detailsListConfig ?? []" [data]="details" />
      }
    </ion-content>
  `,
  styles: `
    app-details-list {
      display: block;
      padding: var(--app-gap) var(--app-page);
    }
  `,
})
export class MyDetailsPage {
  protected readonly config = environment.hotelEnvironment.config.profile;
  protected readonly profile = toSignal(inject(UserService).profileInfo, { requireSync: true });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.profileDetails);
  }
}
