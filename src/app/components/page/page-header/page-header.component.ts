import { Component, computed, inject, input } from '@angular/core';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronBack, homeOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { longestWord } from '../../../services/utils/format/longest-word';
import { ScreenService } from '../../../services/utils/routing/screen.service';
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
  private readonly screens = inject(ScreenService);
  private readonly stopovers = inject(Stopovers);

  protected readonly homeIcon = homeOutline;
  /** An image that fails to load falls back to an icon. */
  protected readonly pictures = {
    back: global.backButtonImage,
    home: global.homeButtonImage,
    homeOverPicture: global.homeButtonTransparentIcon,
  };
  protected readonly longestWord = computed(() => longestWord(this.title()));
  protected readonly ownBack = computed(() => this.back() ?? this.stopovers.back());

  goBack(): void {
    const back = this.back();
    if (back) back();
    else void this.screens.pop();
  }

  protected goToRoot(): void {
    void this.ionModal?.dismiss();
    const toHome = this.toHome();
    if (toHome) toHome();
    else void this.screens.openRoot('/');
  }
}
