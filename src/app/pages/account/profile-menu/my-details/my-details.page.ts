import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { DetailsListComponent } from '../../../../components/content/details-list/details-list.component';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../../models/analytics';
import { UserService } from '../../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { LoaderService } from '../../../../services/utils/view/loader.service';

/** What the property knows of the guest. */
@Component({
  selector: 'app-my-details',
  imports: [
    DetailsListComponent,
    EmptyPagePlaceholderComponent,
    ImageHeaderComponent,
    IonButton,
    IonContent,
    SkeletonComponent,
    TranslatePipe,
  ],
  template: `
    <ion-content>
      <app-image-header [image]="config?.myDetailsImage" [showBackButton]="true"><h1>My Details</h1></app-image-header>
      @if (profile(); as details) {
        <app-details-list [config]="config?.detailsListConfig ?? []" [data]="details" />
      } @else if (isLoading()) {
        <app-skeleton shape="row" [count]="5" />
      } @else {
        <app-empty-page-placeholder [topMsg]="'list.failed' | translate" [bottomMsg]="'list.failedHint' | translate">
          <ion-button (click)="users.getProfileAndCurrentGuest()">{{ 'general.tryAgain' | translate }}</ion-button>
        </app-empty-page-placeholder>
      }
    </ion-content>
  `,
  styles: `
    app-details-list,
    app-skeleton {
      display: grid;
      padding: var(--app-gap) var(--app-side);
    }
  `,
})
export class MyDetailsPage {
  protected readonly config = environment.hotelEnvironment.config.profile;
  protected readonly users = inject(UserService);
  protected readonly profile = toSignal(this.users.profileInfo, { requireSync: true });
  protected readonly isLoading = inject(LoaderService).isLoading;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.profileDetails);
  }
}
