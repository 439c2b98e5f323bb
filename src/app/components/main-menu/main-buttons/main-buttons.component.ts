import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForwardOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import type { SideMenuFunction, SideMenuItem } from '../../../configurations/model';
import type { PageTreeDocument, PageTreeLink } from '../../../models/page-tree';
import { findNode } from '../../../models/page-tree';
import { PassportScanCheckInService } from '../../../services/api/passport-scan-check-in.service';
import { UserService } from '../../../services/api/user.service';
import { chooserRoute } from '../../../services/auth/home.guard';
import { GdprPreferencesService } from '../../../services/utils/account/gdpr-preferences.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { FirebaseCloudMessagingService } from '../../../services/utils/push/firebase-cloud-messaging.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { GlobalService } from '../../../services/utils/session/global.service';
import { SideMenuService } from '../../../services/utils/view/side-menu.service';
import { type MenuRow, menuRows } from './menu-rows';

const { hotelEnvironment } = environment;
const { global, sideBar = {} } = hotelEnvironment.config;

const LIST = '/tabs/home/scroll-view-holder';

/** The entries of the side menu. */
@Component({
  selector: 'app-main-buttons',
  imports: [IonIcon, TranslatePipe],
  templateUrl: './main-buttons.component.html',
  styleUrl: './main-buttons.component.css',
})
export class MainButtonsComponent {
  private readonly alerts = inject(AlertService);
  private readonly checkIn = inject(PassportScanCheckInService);
  private readonly global = inject(GlobalService);
  private readonly links = inject(LinkOpenerService);
  private readonly navigation = inject(NavigationService);
  private readonly preferences = inject(GdprPreferencesService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly sideMenu = inject(SideMenuService);
  private readonly text = injectTexts();
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  readonly document = input<PageTreeDocument>();

  protected readonly sideBar = sideBar;
  protected readonly arrow = chevronForwardOutline;
  protected readonly notificationCount = inject(FirebaseCloudMessagingService).notificationCount;

  private readonly userInfo = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly rows = computed(() => {
    const document = this.document();
    return document ? menuRows(hotelEnvironment.config, hotelEnvironment, document, !!this.userInfo()) : [];
  });
  protected readonly logo = computed(() => {
    const id = this.document()?.globals.hotelId;
    return sideBar.showSideBarImage && this.userInfo() && id ? pictureAddress('logos', `${id}-${id}-${id}.png`) : undefined;
  });

  private readonly functions: Readonly<Record<SideMenuFunction, () => unknown>> = {
    onEditMyGdpr: () => (this.users.isLoggedIn() ? this.preferences.open() : this.links.signIn()),
    onCheckIn: () => this.checkIn.onPassportScanCheckIn(),
    navigateToRootAndLogout: () =>
      this.users.isLoggedIn() ? this.presentAlertMessageForLogout() : this.router.navigateByUrl('/landing', { replaceUrl: true }),
  };

  protected open({ item, link, caption = '', staysOpen }: MenuRow): void {
    if (!staysOpen) this.onCloseMenu();
    if (item) this.onFunctionMap(item);
    if (link) this.closeMenuExtra(link, caption);
  }

  private onFunctionMap(item: SideMenuItem): void {
    if (item.link) void this.screens.open(item.link);
    else if (item.function) void this.functions[item.function]();
  }

  private closeMenuExtra({ id, title, destination }: PageTreeLink, caption: string): void {
    if (destination === 'Service') {
      if (title.toLowerCase() === 'feedback' && id && global.defaultFeedback?.includes(id))
        void this.screens.open('/feedback', { id: '-1' });
      else this.navigation.onFindZelmarAction(id);
    } else if (destination === 'Advert') void this.openAdvert(title, caption);
    else if (destination === 'ScrollView' && this.trees.getTemplate(title)) {
      void this.screens.open(LIST, { data: title, caption, viewType: 'social' });
    } else this.navigation.onFindZelmarAction(title);
  }

  private async openAdvert(title: string, caption: string): Promise<void> {
    if (caption === 'Ask a question') return this.alerts.AlertContactPrompt(this.global.get('appPhone'), this.global.get('appMail'));
    const node = findNode(this.document() ?? null, title);
    if (node?.class === 'Advert') await this.links.open(node.link, 'link');
  }

  private presentAlertMessageForLogout(): Promise<void> {
    return this.alerts.presentAlertConfirm(this.text('MainMenu.Information'), this.text('MainMenu.LogoutInfo'), [
      { text: this.text('Cancel'), role: 'cancel' },
      { text: this.text('OK'), handler: () => this.leave() },
    ]);
  }

  /** Leaves the property and logs out. */
  private leave(): void {
    this.onCloseMenu();
    this.trees.leaveProperty();
    this.users.signOut(sideBar.redirectAfterLogout ?? (global.hasLandingPage ? chooserRoute(global) : '/sign-in'));
  }

  private onCloseMenu(): void {
    void this.sideMenu.close();
  }
}
