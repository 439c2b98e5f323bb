/*
 * Runs the shell around the tab screens: it builds the tab bar from the configuration and the page
 * tree, tracks which tab is selected, and carries out taps. A newly loaded page tree flows through
 * the document signal into the property id, the buttons and the initial selection. A tap first
 * marks its tab and then follows a page-tree link, a path or a named action, in that order of
 * preference. Arriving at home by navigation moves the selection back to the home entry, unless
 * the navigation is marked as passing through.
 */
import { Component, computed, effect, inject, onIdle, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslatePipe } from '@ngx-translate/core';
import { filter } from 'rxjs';
import { environment } from '../../../environments/environment';
import { MainMenuComponent } from '../../components/main-menu/main-menu.component';
import { LoadStateComponent } from '../../components/page/load-state/load-state.component';
import { loadable } from '../../components/page/load-state/loadable';
import type { TabAction } from '../../configurations/model';
import { ScreenName } from '../../models/analytics';
import type { PageTreeLink } from '../../models/page-tree';
import { findNode } from '../../models/page-tree';
import { UserService } from '../../services/api/user.service';
import { PropertyService } from '../../services/utils/account/property.service';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../services/utils/device/firebase-analytics.service';
import { whenLoaded } from '../../services/utils/device/lazy-file';
import { openWindow } from '../../services/utils/device/open-window';
import { longestWord } from '../../services/utils/format/longest-word';
import { injectTexts } from '../../services/utils/language/texts';
import { NavigationService } from '../../services/utils/navigation/navigation.service';
import { LinkOpenerService } from '../../services/utils/outside/link-opener.service';
import { chatMessage, SocialService } from '../../services/utils/outside/social.service';
import { ZelmarService } from '../../services/utils/page-tree/zelmar.service';
import { FirebaseCloudMessagingService } from '../../services/utils/push/firebase-cloud-messaging.service';
import { HOME } from '../../services/utils/routing/page-history.service';
import { IN_PASSING, ScreenService } from '../../services/utils/routing/screen.service';
import { offersProperties, storedHotel } from '../../services/utils/session/stored-hotel';
import { TabBarService } from '../../services/utils/view/tab-bar.service';
import { SideMenuService } from '../../services/utils/view/side-menu.service';
import { showsTabBar, tabEntries, type TabEntry } from './tab-entries';

const { authorizedNavigation, config } = environment.hotelEnvironment;

/** The shell of every screen below /tabs: the router outlet, the side menu and the property's tab bar. */
@Component({
  selector: 'app-tabs',
  imports: [IonButton, IonIcon, IonRouterOutlet, LoadStateComponent, MainMenuComponent, TranslatePipe],
  templateUrl: './tabs.page.html',
  styleUrl: './tabs.page.css',
})
export class TabsPage {
  private readonly links = inject(LinkOpenerService);
  private readonly navigation = inject(NavigationService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly social = inject(SocialService);
  private readonly tabBar = inject(TabBarService);
  private readonly trees = inject(ZelmarService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly properties = inject(PropertyService);
  protected readonly sideMenu = inject(SideMenuService);

  protected readonly tabs = config.tabs;
  protected readonly hasChooser = offersProperties(config);
  /**
   * With the sidebar disabled the menu's code is never requested here; the constant signal lets
   * the template read both cases alike. Otherwise the import is tied to an idle moment, so that it
   * does not compete with the first screen.
   */
  protected readonly hasMenu = config.global.disableSidebar
    ? signal(false)
    : whenLoaded(() => import('../../components/main-menu/main-menu.component'), onIdle());
  /** The content may be missing in one language only. */
  protected readonly canChangeLanguage = !config.global.disableSidebar && !!config.global.availableTranslations?.length;
  protected readonly cssClasses = `${this.tabs.cssClassName ?? ''} ion-color-${this.tabs.tabBarColor ?? 'none'}`;
  protected readonly arrow = `url(${pictureAddress('tabs', 'arrow.png')})`;
  protected readonly notificationCount = inject(FirebaseCloudMessagingService).notificationCount;

  /** Keeps the previous property's tab bar until the next page tree has loaded. */
  protected readonly document = toSignal(this.trees.zelmarConfig.pipe(filter((document) => !!document)));
  /** The page tree's load state; no screen can render without it. */
  protected readonly pageTree = loadable({
    value: this.document,
    // Anything short of a reported failure counts as loading, so a missing document is not taken
    // for an empty one.
    isLoading: () => !this.trees.hasFailed(),
    // The empty handler keeps RxJS from rethrowing the error as an unhandled one; the failure is
    // read from hasFailed instead.
    reload: () => this.trees.load().subscribe({ error: () => undefined }),
  });
  /**
   * Until the first page tree arrives, the stored hotel decides whether the bar is shown and which
   * number is called.
   */
  private readonly propertyId = computed(() => this.document()?.globals.hotelId ?? storedHotel());

  protected readonly isShown = computed(() => showsTabBar(this.tabs, this.propertyId()) && !this.tabBar.isHidden());
  protected readonly tabButton = computed(() => {
    const document = this.document();
    return document ? tabEntries(this.tabs, document) : [];
  });
  /**
   * Holds the code of the selected entry. The effect, a navigation to home and a tap all write it,
   * so the latest of them wins.
   */
  protected readonly selectedMenu = signal<string | undefined>(undefined);

  /**
   * The Record type demands a handler for each TabAction, so a new action does not compile until
   * it is added here. The handlers read the document when tapped, not when the page is created,
   * and so use the current property's data.
   */
  private readonly actions: Readonly<Record<TabAction, () => unknown>> = {
    profileAction: () => (this.users.isLoggedIn() ? this.sideMenu.open() : this.links.signIn()),
    openBooking: () => {
      const { bookingLinkEnabled, booking } = this.document()?.globals ?? {};
      // Not the address that redirects there, which is never on the stack.
      return bookingLinkEnabled ? this.links.open(booking, 'plain') : this.screens.openTab('/tabs/home/booking/booking-search');
    },
    onLoyalty: () => this.screens.openTab('/tabs/home/loyalty'),
    whatsAppAction: () => {
      // A property without a number makes the tap do nothing beyond selecting the tab.
      const number = this.document()?.globals.whatsApp;
      if (number) this.social.whatsAppChat(chatMessage(this.users.getUserInfo() ?? {}), number);
    },
    goToMap: () => this.goToMap(),
    onCall: () => {
      const number = this.tabs.onCallNumber?.[this.propertyId()];
      if (number) openWindow(`tel:${number}`);
    },
  };

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Tabs);
    effect(() => {
      // Runs again whenever the buttons change, such as after a switch of property. Without a home
      // entry the selection is left as it is.
      const home = this.tabButton().find((entry) => entry.homeRoot);
      if (!home) return;
      // The app may have been opened on another tab's route.
      const opened = this.tabButton().findLast(({ path }) => path && this.router.url.startsWith(`/${path}`));
      // Paths are compared as prefixes, so several entries can match: at /tabs/home/loyalty both
      // tabs/home and tabs/home/loyalty do. The last one listed wins, which makes the order of the
      // entries matter. If none matches, home is selected.
      this.selectedMenu.set((opened ?? home).code);
    });
    // A guest who goes back to home stands there, whichever tab was tapped last.
    this.router.events
      .pipe(
        filter((event) => event instanceof NavigationEnd && event.urlAfterRedirects === HOME),
        filter(() => this.router.lastSuccessfulNavigation()?.extras.info !== IN_PASSING),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.selectedMenu.update((code) => this.tabButton().find(({ homeRoot }) => homeRoot)?.code ?? code));
  }

  /** A method, since the texts may come after the tabs. */
  protected letters(): number {
    // Labels of page-tree links are captions to be used as they are, while those of configured
    // entries are translation keys.
    const labels = this.tabButton().map(({ action, label }) => (typeof action === 'object' ? label : this.text(label)));
    return labels.reduce((sum, label) => sum + longestWord(label), 0);
  }

  protected onTabFunction({ code, path, action, label }: TabEntry): void {
    // Entries from the page tree carry no code, so tapping one clears the selection.
    this.selectedMenu.set(code);
    // An object is a page-tree link and a string names a handler in actions. A path takes
    // precedence over a named action, which is then not run.
    if (typeof action === 'object') void this.tabsDestination(action, label);
    else if (path) void this.screens.openTab(`/${path}`);
    else if (action) void this.actions[action]();
  }

  private async tabsDestination({ id, title, destination }: PageTreeLink, caption: string): Promise<void> {
    // Applies to page-tree links only; configured paths and actions do not pass through here.
    if (authorizedNavigation && !this.users.isLoggedIn()) return this.screens.open('/sign-in');
    switch (destination) {
      case 'ScrollView': {
        // The title identifies the content to show, and the caption is the tab's label. A page
        // without a template of its own falls back to the plain ScrollView.
        const viewType = this.trees.getTemplate(title) || 'ScrollView';
        return this.screens.open('/tabs/home/scroll-view-holder', { data: title, viewType, caption });
      }
      case 'FinalView':
        return this.navigation.onFindZelmarAction(title);
      case 'SuperMap':
        return this.goToMap(title);
      // Services are looked up by the link's id, whereas the other destinations use its title.
      case 'Service':
        return this.navigation.onFindZelmarAction(id);
      case 'Advert': {
        // The link's destination alone is not enough: the node has to be an Advert too, since its
        // own link is what gets opened. Otherwise the tap leads nowhere.
        const node = findNode(this.trees.getZelmarConfig(), title);
        return node?.class === 'Advert' ? this.links.open(node.link, 'link') : undefined;
      }
    }
  }

  /**
   * Serves both the goToMap action, which names no map and passes undefined, and SuperMap links,
   * which pass their title.
   */
  private goToMap(superMapId?: string): Promise<void> {
    return this.screens.openTab('/tabs/home/map', { superMapId });
  }
}
