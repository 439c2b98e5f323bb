import { Component, computed, inject, input } from '@angular/core';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronBack, homeOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { Stopovers } from '../../../services/utils/routing/stopovers.service';

const { global } = environment.hotelEnvironment.config;

/** The page's toolbar: the standard one, or the property's custom one with its own icons. */
@Component({
  selector: 'app-page-header',
  imports: [IonBackButton, IonButton, IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar, TranslatePipe],
  templateUrl: './page-header.component.html',
  styleUrl: './page-header.component.css',
  host: { '[class.overlay]': 'overlay()' },
})
export class PageHeaderComponent {
  readonly title = input('');
  /** Whether to show the custom toolbar; defaults to the set's global switch. */
  readonly custom = input(!!global.customHeader);
  /** Overrides the back button's default action. */
  readonly back = input<() => void>();
  /** The icon of an overridden back button, such as a modal's close icon. */
  readonly backIcon = input(chevronBack);
  /** Whether the custom toolbar ends with a home button; projected content replaces it. */
  readonly home = input(true);
  /** Gives any toolbar a home button, with this action. */
  readonly toHome = input<() => void>();

  /** Shows only the buttons, overlaid on the page's content. */
  readonly overlay = input(false);

  private readonly ionModal = inject(IonModalToken, { optional: true });
  private readonly nav = inject(NavController);
  private readonly outlet = inject(IonRouterOutlet, { optional: true });
  private readonly stopovers = inject(Stopovers);

  protected readonly homeIcon = homeOutline;
  /** An image that fails to load falls back to an icon. */
  protected readonly pictures = {
    back: global.backButtonImage,
    home: global.homeButtonImage,
    homeOverPicture: global.homeButtonTransparentIcon,
  };
  protected readonly ownBack = computed(() => this.back() ?? this.stopovers.back());

  goBack(): void {
    const back = this.ownBack();
    if (back) back();
    // As the standard button does. A step back in the browser's history would reopen a page that that button has just closed.
    else if (this.outlet?.canGoBack()) void this.nav.pop();
    // The app was opened on this page, so there is no history to go back to.
    else void this.nav.navigateBack('/');
  }

  protected goToRoot(): void {
    void this.ionModal?.dismiss();
    const toHome = this.toHome();
    if (toHome) toHome();
    else void this.nav.navigateRoot('/');
  }
}
