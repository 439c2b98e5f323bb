import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircleOutline, chevronBack, menu } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { FlowButtonsComponent } from '../../../components/home/flow-buttons/flow-buttons.component';
import { UserService } from '../../../services/api/user.service';
import { PropertyService } from '../../../services/utils/account/property.service';
import { conditionHolds } from '../../../services/utils/account/stay-conditions';
import { FirebaseCloudMessagingService } from '../../../services/utils/push/firebase-cloud-messaging.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { SideMenuService } from '../../../services/utils/view/side-menu.service';
import type { HomeContent } from './home-content';
import type { HomeLook } from './home-look';

const { global, homepage } = environment.hotelEnvironment.config;

/** The icons that a configuration can refer to by name. */
const ICONS: Readonly<Record<string, string>> = { menu, 'alert-circle-outline': alertCircleOutline };

/** The home screen's toolbar: the standard one, or a row of the property's own images. */
@Component({
  selector: 'app-home-header',
  imports: [FlowButtonsComponent, IonButton, IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar, TranslatePipe],
  templateUrl: './home-header.component.html',
  styleUrl: './home-header.component.css',
})
export class HomeHeaderComponent {
  readonly look = input.required<HomeLook>();
  readonly content = input.required<HomeContent>();

  private readonly sideMenu = inject(SideMenuService);
  private readonly properties = inject(PropertyService);
  private readonly screens = inject(ScreenService);
  private readonly users = inject(UserService);

  protected readonly notificationCount = inject(FirebaseCloudMessagingService).notificationCount;
  protected readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });

  protected readonly homepage = homepage;
  protected readonly global = global;
  protected readonly icons = { back: chevronBack };
  protected readonly headerIcon = ICONS[homepage.headerBtn ?? ''];

  protected readonly backToChooser = computed(() => !!global.hasLandingPage && (!this.userInfo() || !!homepage.backButtonAlwaysEnabled));
  /** A toolbar with a back button to the property chooser also gets a menu button. */
  protected readonly headerLeftIcon = computed(
    () => ICONS[homepage.headerLeftBtn ?? (this.backToChooser() && !this.headerIcon ? 'menu' : '')],
  );
  /** Some properties' visitors open the menu only by a swipe, which neither a keyboard nor a screen reader can do. */
  protected readonly needsMenuButton = computed(() => {
    const { burgerMenuImg, customHeaderContainer, headerBtn, leftBurgerMenuImg, showImageHeader } = homepage;
    const hasButton = customHeaderContainer ? leftBurgerMenuImg || burgerMenuImg : !showImageHeader && (headerBtn || this.headerLeftIcon());
    return !global.disableSidebar && !hasButton;
  });
  protected readonly title = computed(
    () => (conditionHolds('loggedInWithStayDates', this.userInfo()) && homepage.loggedInTitle) || this.look().title,
  );
  protected readonly topLogoBox = computed(
    () => homepage.topLogoContainerStyle ?? (this.userInfo() ? homepage.topLogoLoggedInStyle : undefined) ?? homepage.topLogoLoggedOutStyle,
  );

  protected headerButton(): void {
    void this.sideMenu.open();
  }

  protected onNavigateToLogin(): void {
    void this.screens.open('/log-in');
  }

  protected onNavigateToSearchPage(): void {
    void this.screens.open('/tabs/home/search');
  }

  protected onNavigateToBook(): void {
    void this.screens.open('/tabs/home/booking');
  }

  protected goBack(): void {
    this.properties.leave();
  }
}
