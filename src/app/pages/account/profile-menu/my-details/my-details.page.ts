import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { environment } from '../../../../../environments/environment';
import { DetailsListComponent } from '../../../../components/content/details-list/details-list.component';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { loadable } from '../../../../components/page/load-state/loadable';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../../models/analytics';
import { UserService } from '../../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { LoaderService } from '../../../../services/utils/view/loader.service';

/** Shows the guest's profile. */
@Component({
  selector: 'app-my-details',
  imports: [DetailsListComponent, ImageHeaderComponent, IonContent, LoadStateComponent, SkeletonComponent],
  template: `
    <ion-content>
      <app-image-header [image]="config?.myDetailsImage" [showBackButton]="true"><h1>My Details</h1></app-image-header>
      <app-load-state [resource]="details">
        <app-details-list [config]="config?.detailsListConfig ?? []" [data]="profile()" />
        <app-skeleton slot="loading" shape="row" [count]="5" />
      </app-load-state>
    </ion-content>
  `,
  styles: `
    :host {
      --placeholder-height: 0;
    }

    app-details-list,
    app-skeleton {
      display: grid;
      padding: var(--app-gap) var(--app-side);
    }
  `,
})
export class MyDetailsPage {
  protected readonly config = environment.hotelEnvironment.config.profile;
  private readonly loader = inject(LoaderService);
  private readonly users = inject(UserService);
  protected readonly profile = toSignal(this.users.profileInfo, { requireSync: true });
  /** The profile loads at the end of a login or renewal, so any pending request counts as loading. */
  protected readonly details = loadable({
    value: this.profile,
    isLoading: this.loader.isLoading,
    reload: () => this.users.getProfileAndCurrentGuest(),
  });

  constructor() {
    this.loader.waitWhile(() => !this.profile());
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.profileDetails);
  }
}
