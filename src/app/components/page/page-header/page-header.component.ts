import { Component, computed, inject, input } from '@angular/core';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronBack, homeOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';

const { global } = environment.hotelEnvironment.config;

/** The bar at the top of a page: the standard toolbar, or the property's own with its pictures. */
@Component({
  selector: 'app-page-header',
  imports: [IonBackButton, IonButton, IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar, TranslatePipe],
  templateUrl: './page-header.component.html',
  styleUrl: './page-header.component.css',
  host: { '[class.overlay]': 'overlay()' },
})
export class PageHeaderComponent {
  readonly title = input('');
  /** Whether the property's own bar shows; by default the set says so for all pages. */
  readonly custom = input(!!global.customHeader);
  /** What the back button does instead of going one step back. */
  readonly back = input<() => void>();
  /** Whether the property's own bar ends with the way home; what stands between the tags takes its place. */
  readonly home = input(true);

  /** Only the buttons show, over the top of the page's content. */
  readonly overlay = input(false);

  private readonly nav = inject(NavController);
  private readonly outlet = inject(IonRouterOutlet, { optional: true });

  protected readonly icons = { back: chevronBack, home: homeOutline };
  /** One that doesn't come leaves its place to an icon. */
  protected readonly pictures = {
    back: global.backButtonImage,
    home: global.homeButtonImage,
    homeOverPicture: global.homeButtonTransparentIcon,
  };
  protected readonly ownBack = computed(() => !!this.back());

  protected goBack(): void {
    const back = this.back();
    if (back) back();
    else if (this.outlet?.canGoBack()) this.nav.back();
    // The app has started here: there is nothing of it to go back to.
    else void this.nav.navigateBack('/');
  }

  protected goToRoot(): void {
    void this.nav.navigateRoot('/');
  }
}
