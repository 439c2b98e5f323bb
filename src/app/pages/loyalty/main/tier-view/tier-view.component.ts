import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { UserService } from '../../../../services/api/user.service';
import { BrowserService } from '../../../../services/utils/device/browser.service';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { LoaderService } from '../../../../services/utils/view/loader.service';
import { scheme } from '../../scheme';

/** The main page's layout for an outside scheme: the way to the guest's card and benefits, or to joining. */
@Component({
  selector: 'app-tier-view',
  imports: [ImageHeaderComponent, IonButton, TranslatePipe],
  templateUrl: './tier-view.component.html',
  styleUrls: ['../../tier/tier.css', './tier-view.component.css'],
})
export class TierViewComponent {
  readonly showName = input(false);

  private readonly users = inject(UserService);
  protected readonly browser = inject(BrowserService);
  protected readonly screens = inject(ScreenService);

  private readonly guestInfo = toSignal(this.users.currentGuestInfo);
  protected readonly profileInfo = toSignal(this.users.profileInfo);
  protected readonly isMember = computed(() => !!this.guestInfo()?.externalLoyalty?.cardId);
  protected readonly scheme = scheme;
  protected readonly logoStyle = environment.hotelEnvironment.config.profile?.logoStyle;

  constructor() {
    inject(LoaderService).waitWhile(() => !this.guestInfo());
  }
}
